import type { SceneName } from './pictures/scenes.ts';
import type { Expert } from './questions.ts';

export interface Article {
  id: number;
  slug: string;
  title: string;
  summary: string;
  /** Markdown, as the editors write it. */
  body: string;
  picture: SceneName;
  /** Where it is filed: names of a category and one of its topics. */
  category: string;
  topic: string;
  /** Number of a specialty. */
  specialty: number;
  petTypes: string[];
  keywords: string[];
  expert: Expert;
  daysAgo: number;
  helpful: number;
  /** Slugs of articles, numbers of questions. */
  related: string[];
  questions: number[];
  /** Short answers for search engines. */
  asked: { question: string; answer: string }[];
  /** Read one after another, where the article is told in steps. */
  slides?: { title: string; text: string; picture: SceneName; caption: string }[];
}

export const articles: Article[] = [
  {
    id: 601,
    slug: 'your-puppys-first-night',
    title: 'Your puppy’s first night at home',
    summary:
      'Yesterday there were brothers and sisters to sleep on. Tonight there is you. How to make it easy for both.',
    picture: 'puppy-first-night',
    category: 'Care',
    topic: 'New Pets',
    specialty: 5,
    petTypes: ['dog'],
    keywords: ['puppy', 'sleep', 'new pet'],
    expert: 'tomas',
    daysAgo: 4,
    helpful: 214,
    related: ['getting-used-to-being-alone', 'vaccines-explained', 'when-cat-meets-dog'],
    questions: [221, 222],
    asked: [
      {
        question: 'Should I let my puppy cry at night?',
        answer:
          'No. A puppy who cries on the first nights is lonely or has to go out. Comfort him quietly, take him out, and put him back to bed.',
      },
    ],
    body: `The first night is rarely a quiet one, and that is fine. Your puppy has lost every smell he knew. He isn’t testing you; he wants to know that somebody is there.

## Before it gets dark

Put his bed where you sleep. A box beside your own bed is ideal: he hears you breathe, and you hear him stir. Lay a blanket from his first home into it, if you have one.

- Feed him three hours before bedtime, and leave the water until one hour before.
- Play in the early evening, then let the house grow calm.
- Take him out last thing, to the same spot, and praise him softly when he goes.

[tip]
**Close the small doors.** Puppies chew what they find at night. Put cables, shoes, medicines and plants out of reach before you turn off the light.
[endtip]

## When he wakes up

Most puppies need to go out once or twice a night. Carry him, say little, keep the lights low. Then back to bed: no games, no snacks. He learns that nights are for sleeping.

If he cries right after he has been outside, let your hand hang down to him. Many fall asleep against a finger.

## How long it takes

| Age | Sleeps through for |
| --- | --- |
| 8 weeks | 2 to 3 hours |
| 3 months | 3 to 4 hours |
| 4 months | 5 to 6 hours |
| 6 months | the whole night, mostly |

After a week or two you can move the bed a little farther each night, if you would like him to sleep elsewhere.

## When to call a vet

A tired puppy is normal, a limp one isn’t. Call the same day if he won’t eat or drink, vomits more than once, has watery or bloody stools, or can’t be woken up properly. Small puppies lose strength within hours.`,
  },
  {
    id: 602,
    slug: 'is-my-dog-too-heavy',
    title: 'Is my dog too heavy? Ask your hands, not the scale',
    summary:
      'Two dogs of the same weight can be fat and thin. A test that takes half a minute tells you more.',
    picture: 'dog-weight',
    category: 'Nutrition',
    topic: 'Healthy Weight',
    specialty: 3,
    petTypes: ['dog'],
    keywords: ['weight', 'diet', 'exercise'],
    expert: 'amara',
    daysAgo: 11,
    helpful: 342,
    related: ['feeding-an-old-dog', 'how-to-read-a-food-label', 'when-it-is-too-hot'],
    questions: [223, 224],
    asked: [
      {
        question: 'How can I tell that my dog is overweight?',
        answer: 'You can’t feel his ribs without pressing, and he has no waist when you look from above.',
      },
    ],
    body: `Extra weight comes slowly, so the people who see a dog every day notice it last. It wears out his joints, warms him up in summer, and takes away time that you could have together.

## The test

1. **Ribs.** Lay your palms on his chest. You should feel each rib, as you feel the bones on the back of your hand.
2. **Waist.** Look down on him. Behind the ribs he should get narrower.
3. **Belly.** Look from the side. The line should rise towards the hind legs.

| What you find | What it means |
| --- | --- |
| Ribs, spine and hips stand out | too thin: see a vet |
| Ribs under a thin layer, a clear waist | just right |
| Ribs only when you press | a little too heavy |
| No ribs, no waist, a hanging belly | much too heavy: plan it with a vet |

## Small steps that work

Weigh the food instead of filling a cup: two people rarely fill the same one. Count what falls from the table. Take his treats out of the daily meal, not on top of it.

[lighttip]
**A cube of cheese** is to a small dog what a whole hamburger is to you. Carrot, cucumber or a few bits of his own food please him just as much.
[endtip]

Add ten minutes to a walk before you add a second walk. Sniffing counts: it tires a dog more than trotting along.

## When to call a vet

Call before you start a diet if your dog is old, ill or still growing. Have him examined if he gains weight though he eats little, or if he loses weight without a reason. Both can be the first sign of an illness.`,
  },
  {
    id: 603,
    slug: 'a-litter-box-your-cat-likes',
    title: 'A litter box that your cat likes',
    summary:
      'Cats who go beside the box are not angry with you. They are telling you something about the box, or about their health.',
    picture: 'cat-litter-box',
    category: 'Behavior & Training',
    topic: 'House Training',
    specialty: 5,
    petTypes: ['cat'],
    keywords: ['litter box', 'house training', 'urine'],
    expert: 'hannah',
    daysAgo: 17,
    helpful: 268,
    related: ['carrier-without-tears', 'when-cat-meets-dog'],
    questions: [225, 226],
    asked: [
      {
        question: 'How many litter boxes does a cat need?',
        answer: 'One for each cat and one more, in different places.',
      },
    ],
    body: `If your cat has stopped using her box, please rule out pain first. A sore bladder makes the box the place where it hurts, and cats avoid such places.

[tip]
**This can’t wait:** a cat who strains and passes only drops, or nothing at all, may have a blocked bladder. That is life-threatening within a day, above all for males. Go to a vet now, at night too.
[endtip]

## What most cats want

- **Room.** The box should be half as long again as the cat.
- **Quiet.** Not beside the washing machine, and not beside the food.
- **A way out.** Nobody likes to be cornered there, least of all with a dog in the house.
- **Fine litter without perfume**, as deep as your finger is long.
- **A clean start.** Scoop twice a day; wash it with hot water once a week.

## One more than you think

Count your cats and add one. Two boxes side by side are one box to a cat, so put them into different rooms.

## If it has happened elsewhere

Clean the spot with an enzyme cleaner, not with anything that smells of ammonia. Don’t scold her: fear makes it worse. Put a box where she went, and once she uses it, move it a hand’s width a day to where you’d like to have it.

## When to call a vet

Besides the emergency above, have her seen within a day or two if there is blood in the urine, if she goes much more often, cries in the box, or licks herself all the time.`,
  },
  {
    id: 604,
    slug: 'how-to-remove-a-tick',
    title: 'How to remove a tick, step by step',
    summary: 'No oil, no flame, no panic. All you need is a steady hand and a pair of fine tweezers.',
    picture: 'tick-season',
    category: 'Treatments & Prevention',
    topic: 'Fleas & Ticks',
    specialty: 6,
    petTypes: ['dog', 'cat'],
    keywords: ['ticks', 'parasites', 'first aid'],
    expert: 'hannah',
    daysAgo: 2,
    helpful: 187,
    related: ['vaccines-explained', 'bath-day-without-drama'],
    questions: [227],
    asked: [
      {
        question: 'What if the head of the tick stays in the skin?',
        answer:
          'Leave it. The skin pushes it out within days. Have it seen if the spot swells, weeps or hurts.',
      },
    ],
    body: `Ticks wait in tall grass and climb onto whoever walks by. The sooner one comes off, the less it can pass on. So look your pet over after every walk, from spring until the first frost.

On the next pages you see how it’s done.`,
    slides: [
      {
        title: 'Find it',
        text: `Stroke slowly against the fur. Ticks like thin, warm skin: **ears, neck, armpits, groin and between the toes**. A tick feels like a small, firm pea.`,
        picture: 'cat-and-dog',
        caption: 'Make it part of the evening cuddle.',
      },
      {
        title: 'Hold it close to the skin',
        text: `Part the fur and take the tick with fine tweezers or a tick hook, as near to the skin as you can. Don’t squeeze its body, and don’t use oil, glue or heat: they make it empty itself into the wound.`,
        picture: 'tick-season',
        caption: 'The closer to the skin, the better.',
      },
      {
        title: 'Pull slowly and straight',
        text: `One steady pull, without a jerk. It may take a few seconds until it lets go. Then clean the spot with water and mild soap, and your hands as well.

[lighttip]
Write the date into your pet’s reminders. If he falls ill in the next weeks, your vet will ask for it.
[endtip]`,
        picture: 'vet-visit',
        caption: 'If it won’t come out, a vet has it off in a minute.',
      },
      {
        title: 'Watch the spot',
        text: `A small bump for a few days is normal. Call a vet if, in the next weeks, your pet

- has a fever or no appetite,
- limps, now on this leg and now on that,
- is very tired, or has pale gums or dark urine.

Ask your vet which protection against ticks suits your pet. **Never use a dog’s product on a cat:** some are deadly for cats.`,
        picture: 'border-collie-outdoors',
        caption: 'Protection works best before the season starts.',
      },
    ],
  },
  {
    id: 605,
    slug: 'getting-used-to-being-alone',
    title: 'Getting used to being alone',
    summary: 'Being left is the hardest lesson of a dog’s life. Teach it in seconds, not in hours.',
    picture: 'home-alone',
    category: 'Behavior & Training',
    topic: 'Anxiety',
    specialty: 5,
    petTypes: ['dog'],
    keywords: ['separation', 'anxiety', 'training'],
    expert: 'tomas',
    daysAgo: 23,
    helpful: 301,
    related: ['your-puppys-first-night', 'when-cat-meets-dog'],
    questions: [222, 228],
    asked: [
      {
        question: 'How long can a dog stay alone?',
        answer:
          'A grown dog who has learned it, four to five hours. Puppies only as long as they can hold their bladder.',
      },
    ],
    body: `Dogs don’t chew the door out of spite. Those who do it in the first half hour are afraid. The good news: being alone can be learned at any age.

[video=youtube](https://www.youtube.com/watch?v=brindlo-605)

## Start with nothing at all

Put on your shoes, take them off again. Pick up your keys, make tea. Do it until he stops looking up.

## Then add seconds

1. Step out, close the door, come back in. Say nothing.
2. When he stays relaxed five times in a row, stay away for ten seconds, then thirty, then a minute.
3. Mix long and short. If it only ever gets harder, he starts to worry.

If he whines, the step was too big. Go back to the last one that was easy.

[tip:right]
**Film him.** A phone on the shelf shows whether he sleeps or paces. Neighbors only hear the loud ones.
[endtip]

## Make it worth his while

A walk before, a stuffed chew toy during, a calm hello after. Leave the radio on if he’s used to it.

## When to ask for help

Call a vet or a trainer early if he howls from the first minute, wets the floor, drools, or hurts himself at doors. Real panic doesn’t pass by practising harder. Your vet can check for pain, and there are medicines that make learning possible again.`,
  },
  {
    id: 606,
    slug: 'brushing-a-dogs-teeth',
    title: 'Brushing a dog’s teeth, for beginners',
    summary:
      'Two weeks of practice, then one minute a day. His breath will thank you, and so will his heart.',
    picture: 'dental-care',
    category: 'Health',
    topic: 'Dental Care',
    specialty: 4,
    petTypes: ['dog'],
    keywords: ['teeth', 'dental care', 'bad breath'],
    expert: 'hannah',
    daysAgo: 29,
    helpful: 156,
    related: ['bath-day-without-drama', 'how-to-read-a-food-label'],
    questions: [229],
    asked: [
      {
        question: 'Can I use my own toothpaste for my dog?',
        answer:
          'No. Toothpaste for people often holds fluoride, and sometimes xylitol, which is poisonous for dogs.',
      },
    ],
    body: `By the age of three most dogs have sore gums. They rarely show it: a dog in pain still eats. A brush is the best thing you can do about it at home.

## Two weeks to a good habit

| Days | What you do |
| --- | --- |
| 1 to 3 | Let him lick dog toothpaste from your finger |
| 4 to 6 | Lift his lip and touch one front tooth |
| 7 to 9 | Rub along the outside of the teeth with your finger |
| 10 to 12 | The same with a soft brush, for five seconds |
| from 13 | Small circles where tooth meets gum, up to a minute |

Only the outer sides matter: his tongue cleans the inner ones. Stop while he still likes it.

[tip]
**Never toothpaste for people.** Xylitol, a sweetener in some of them, can kill a dog. If he has swallowed some, call a vet at once.
[endtip]

## What about chews?

They help, they don’t replace the brush. The rule of thumb: if you wouldn’t want it knocked against your knee, it’s too hard for his teeth. So no antlers, no bones.

## When to call a vet

Brown crusts don’t come off with a brush. Have his mouth checked if it smells bad, if the gums bleed, if he chews on one side or drops his food, and go the same day if his face is swollen.`,
  },
  {
    id: 607,
    slug: 'feeding-an-old-dog',
    title: 'Feeding an old dog',
    summary: 'Less energy, more protein, softer pieces: what changes in the bowl when the muzzle turns grey.',
    picture: 'senior-dog',
    category: 'Nutrition',
    topic: 'Senior Diets',
    specialty: 7,
    petTypes: ['dog'],
    keywords: ['senior dog', 'diet', 'protein'],
    expert: 'amara',
    daysAgo: 36,
    helpful: 129,
    related: ['is-my-dog-too-heavy', 'how-to-read-a-food-label'],
    questions: [224, 230],
    asked: [
      {
        question: 'When is a dog a senior?',
        answer: 'Small dogs from about ten years, large dogs from about seven.',
      },
    ],
    body: `Old dogs sleep more, so they need fewer calories. They also lose muscle, so they need good protein, and often more of it than before. That’s why simply giving less of everything is a poor plan.

## What to look for

- A named meat or fish as the first ingredient
- Fewer calories per cup than his old food
- Fatty acids from fish, which are kind to stiff joints

Change over in a week: a quarter of the new food for two days, then half, then three quarters.

## When he leaves his bowl

Warm the food to the temperature of your hand, add a spoon of water, raise the bowl to his chest. Three small meals are easier than one big one.

[lighttip]
**Keep a diary for a week.** What he ate, drank and weighed helps a vet more than any guess.
[endtip]

## When to call a vet

Please don’t put a lost appetite down to age. Have him seen if he hasn’t eaten for a day, drinks much more than before, loses weight, or chews with his head tilted. If he has a kidney, liver or heart disease, let a vet choose the food.`,
  },
  {
    id: 608,
    slug: 'when-it-is-too-hot',
    title: 'When it’s too hot for a dog',
    summary: 'Dogs can’t sweat. How to recognize heatstroke in time, and what to do on the way to the vet.',
    picture: 'summer-heat',
    category: 'Health',
    topic: 'Emergencies',
    specialty: 2,
    petTypes: ['dog'],
    keywords: ['heatstroke', 'summer', 'first aid'],
    expert: 'hannah',
    daysAgo: 7,
    helpful: 412,
    related: ['is-my-dog-too-heavy', 'how-to-remove-a-tick'],
    questions: [231],
    asked: [
      {
        question: 'What are the first signs of heatstroke in dogs?',
        answer:
          'Heavy panting that doesn’t stop in the shade, thick drool, very red gums and an unsteady walk.',
      },
    ],
    body: `[tip]
**Your dog staggers, vomits or collapses in the heat?** Bring him into the shade, pour cool water over him, fan him, and drive to the nearest clinic. Call while somebody else drives.
[endtip]

A dog gets rid of heat by panting, and hardly in any other way. On a humid day that soon isn’t enough. Old, heavy and short-nosed dogs are the first to suffer.

## Read the signs

| You see | What to do |
| --- | --- |
| Panting, looks for shade | Rest, shade, water. Go home later. |
| Panting without a break, thick drool, red gums | Cool him now and call a vet |
| Staggering, vomiting, pale gums, collapse | Cool him and go to a clinic at once |

## Cool him the right way

Use cool water from the tap, as much as you have, and moving air. Don’t wrap him in wet towels: they keep the heat in. Let him drink if he wants to, but never pour water into his mouth.

See a vet even if he recovers. Damage inside can show a day later.

## Better: don’t let it come to that

- Walk early and late. If the pavement is too hot for your hand, it’s too hot for his feet.
- **Never leave him in the car**, not for five minutes and not with the window open.
- Take water along, and skip the ball games.`,
  },
  {
    id: 609,
    slug: 'carrier-without-tears',
    title: 'Into the carrier without tears',
    summary: 'A week in which the most hated box of the house becomes a place to sleep.',
    picture: 'cat-carrier',
    category: 'Care',
    topic: 'Traveling',
    specialty: 5,
    petTypes: ['cat'],
    keywords: ['carrier', 'travel', 'vet visit'],
    expert: 'tomas',
    daysAgo: 14,
    helpful: 198,
    related: ['a-litter-box-your-cat-likes', 'when-cat-meets-dog'],
    questions: [232],
    asked: [
      {
        question: 'Which carrier is best for a cat?',
        answer:
          'A firm one whose top comes off, so that she can stay in the lower half while the vet examines her.',
      },
    ],
    body: `Most cats meet their carrier once a year, and it always ends at the vet’s. No wonder they vanish under the bed. Give yourselves a week, and take one step a day or two.`,
    slides: [
      {
        title: 'Let it become furniture',
        text: `Take off the door and the top. Put the lower half where she likes to sit, with a blanket that smells of her. Then do nothing. She’ll inspect it when you aren’t looking.`,
        picture: 'siamese-indoors',
        caption: 'Curiosity does the work.',
      },
      {
        title: 'Good things happen there',
        text: `Drop a treat into it when you walk by. Feed her next to it, then at its edge, then inside. If she hesitates, move the bowl back a little.`,
        picture: 'reading-labels',
        caption: 'Dinner is served a little closer every day.',
      },
      {
        title: 'Put on the roof, then the door',
        text: `Once she naps in it, add the top. A day later the door, open. Then close it for a second, treat, open. Count to five, to twenty, to a minute.`,
        picture: 'cat-nap',
        caption: 'Whoever sleeps there isn’t afraid.',
      },
      {
        title: 'The trip itself',
        text: `Cover the carrier with a light cloth, hold it from below with both arms, and fasten it in the car. No food for a few hours before if she gets carsick; water is fine.

If she pants, drools or panics on every trip, **ask your vet beforehand**. There are medicines for the day that take away the fear. Never give her any meant for people.`,
        picture: 'cat-carrier',
        caption: 'Carried like a cake, not like a suitcase.',
      },
    ],
  },
  {
    id: 610,
    slug: 'a-corner-for-two-rabbits',
    title: 'A corner for two rabbits',
    summary: 'Rabbits need each other, a lot of hay, and more room than any cage has.',
    picture: 'rabbit-corner',
    category: 'Care',
    topic: 'New Pets',
    specialty: 2,
    petTypes: ['small-animal'],
    keywords: ['rabbit', 'hay', 'housing'],
    expert: 'amara',
    daysAgo: 42,
    helpful: 87,
    related: ['bath-day-without-drama'],
    questions: [233],
    asked: [
      {
        question: 'Can a rabbit live alone?',
        answer:
          'Rabbits live in groups. A friendly pair, both neutered, is the least; people can’t replace a second rabbit.',
      },
    ],
    body: `A rabbit takes three hops, stands up to look around, and hops back. Where he can’t do that, he gets bored, stiff and ill. A fenced corner of a room beats every cage.

## What belongs in it

- **Room** of at least 30 square feet for two, day and night
- **Hay**, always fresh, as much as they want: it wears down their teeth, which never stop growing
- **A hiding place with two doors**, so that nobody is trapped
- A litter tray under the hay rack: they like to do both at once
- A rug, since smooth floors hurt their feet

[lighttip]
**On the menu:** hay first, then a handful of leafy greens. Carrots are sweets. Bread and grain mixes make them ill.
[endtip]

## Picking them up

Most rabbits don’t want to be lifted; in nature only a hawk does that. Sit on the floor and let them come. If you must, hold chest and hind legs at once.

## When to call a vet

**A rabbit who hasn’t eaten or left droppings for half a day is an emergency.** His gut stops, and that can kill him within a day. Drool, a tilted head or loud breathing can’t wait either.`,
  },
  {
    id: 611,
    slug: 'when-cat-meets-dog',
    title: 'When cat meets dog',
    summary: 'Love at first sight is rare. Peace after three weeks isn’t, if the cat sets the pace.',
    picture: 'cat-and-dog',
    category: 'Behavior & Training',
    topic: 'Socializing',
    specialty: 5,
    petTypes: ['cat', 'dog'],
    keywords: ['socializing', 'cat', 'dog'],
    expert: 'tomas',
    daysAgo: 20,
    helpful: 233,
    related: ['a-litter-box-your-cat-likes', 'getting-used-to-being-alone'],
    questions: [234, 228],
    asked: [
      {
        question: 'How long do a cat and a dog need to get used to each other?',
        answer: 'Two to four weeks as a rule, some pairs a few months. The cat decides.',
      },
    ],
    body: `A wagging tail means joy to a dog and anger to a cat. They speak two languages, and you are the interpreter.

## Week one: only smells

Give the newcomer a room of his own. Swap their blankets every day, and feed both on either side of the closed door. When nobody growls at the door any more, go on.

## Week two: see, but don’t touch

Open the door a gap, or put up a baby gate. Keep the dog on a loose leash and reward him for every look away from the cat. Two minutes are plenty.

## Week three: one room

[tip]
**The cat needs a way up.** A shelf, a windowsill or a cat tree, before the dog comes in. Cats who can leave don’t have to fight.
[endtip]

Let the dog drag his leash, so that you can step on it. Stay in the room. Until you’ve seen many boring evenings, separate them whenever you go out.

## It isn’t working if

- the dog stares, stiffens or chases and can’t be called off,
- the cat stops eating, hides all day, or uses the floor instead of her box.

Then go back a week, and ask a trainer to have a look. A scratch near an eye or a bite that went through the skin belongs to a vet the same day, even if it looks small.`,
  },
  {
    id: 612,
    slug: 'how-to-read-a-food-label',
    title: 'How to read a pet food label',
    summary: 'The front of the bag is advertising. Turn it around: four lines tell you nearly everything.',
    picture: 'reading-labels',
    category: 'Nutrition',
    topic: 'Puppies & Kittens',
    specialty: 3,
    petTypes: ['dog', 'cat'],
    keywords: ['food', 'ingredients', 'protein'],
    expert: 'amara',
    daysAgo: 48,
    helpful: 176,
    related: ['is-my-dog-too-heavy', 'feeding-an-old-dog'],
    questions: [235, 223],
    asked: [
      {
        question: 'What does “complete” mean on pet food?',
        answer: 'That your pet needs nothing else. “Complementary” food is a treat or an extra.',
      },
    ],
    body: `Words such as *natural*, *premium* and *ancestral* sound good and promise nothing. What counts stands on the back, in small print.

## Four lines to look for

1. **Complete or complementary.** Only complete food can be the daily meal.
2. **For whom.** Growth, adult, or all life stages. Puppies and kittens need the first or the last; large puppies need a food made for large puppies.
3. **The first three ingredients.** They are listed by weight. A named animal, such as chicken or salmon, is better than “meat and derivatives”.
4. **Calories.** They differ by half from bag to bag. So does the right amount.

## Dry and wet, compared fairly

Wet food is mostly water, so its numbers look small. Take the water out first:

| | Dry food | Wet food |
| --- | --- | --- |
| Protein on the label | 30 % | 10 % |
| Water | 10 % | 78 % |
| Protein without the water | 33 % | 45 % |

[lighttip]
**Grain isn’t a bad thing.** Few pets are allergic to it. Ask your vet before you choose a food without grain: some have been linked to heart disease in dogs.
[endtip]

## When to ask a vet

Itching, soft stools or vomiting for more than two weeks deserve a look before you try the fifth bag. And with a sick pet, don’t change the food on your own.`,
  },
  {
    id: 613,
    slug: 'vaccines-explained',
    title: 'Vaccines, explained without the jargon',
    summary: 'Which ones every dog and cat should have, when they are due, and what is normal the day after.',
    picture: 'vet-visit',
    category: 'Treatments & Prevention',
    topic: 'Vaccines',
    specialty: 2,
    petTypes: ['dog', 'cat'],
    keywords: ['vaccination', 'puppy', 'kitten'],
    expert: 'hannah',
    daysAgo: 55,
    helpful: 143,
    related: ['your-puppys-first-night', 'how-to-remove-a-tick'],
    questions: [236, 221],
    asked: [
      {
        question: 'Is my pet tired after a vaccination?',
        answer: 'Often, for a day. Swelling of the face, hives or trouble breathing are an emergency.',
      },
    ],
    body: `A vaccine shows the body a harmless picture of a germ, so that it knows the real one later. Young animals need several, since what they got from their mother fades at a time that nobody can see.

## What nearly every pet should have

| | Dogs | Cats |
| --- | --- | --- |
| First series | from 6 to 8 weeks, until 16 weeks or later | from 6 to 8 weeks, until 16 weeks or later |
| Core diseases | distemper, parvo, hepatitis, rabies | panleukopenia, cat flu, rabies |
| Booster | after a year, then as your vet plans | after a year, then as your vet plans |

Others depend on your life: kennel cough for dogs who meet many dogs, leukemia for cats who go out.

## The day after

A tired pet and a sore spot are normal for a day or two.

[tip]
**Call at once** if the face swells, hives appear, your pet vomits again and again or struggles for air. It’s rare, it starts within minutes or hours, and it can be treated well.
[endtip]

## Before you go

Tell your vet if your pet is ill, pregnant, or has ever reacted badly. And put the next date into your reminders while you’re still at the front desk.`,
  },
  {
    id: 614,
    slug: 'bath-day-without-drama',
    title: 'Bath day without drama',
    summary: 'How often a dog really needs a bath, and how both of you can stay nearly dry.',
    picture: 'bath-day',
    category: 'Care',
    topic: 'Grooming',
    specialty: 6,
    petTypes: ['dog'],
    keywords: ['bath', 'grooming', 'skin'],
    expert: 'tomas',
    daysAgo: 61,
    helpful: 94,
    related: ['brushing-a-dogs-teeth', 'how-to-remove-a-tick'],
    questions: [237],
    asked: [
      {
        question: 'How often should I bathe my dog?',
        answer:
          'When he is dirty or smells: for most dogs every one to three months. Itchy skin may need its own plan.',
      },
    ],
    body: `Most dogs need a bath when they have found something to roll in, and otherwise every few months. Too much soap dries out the skin.

## Set the scene

- Brush him first. Knots turn into felt when they get wet.
- Lay a towel into the tub, so that he doesn’t slip. Slipping is what scares most dogs.
- Smear a little peanut butter on the wall, *without xylitol*. Licking calms him.

## Then it goes quickly

1. Lukewarm water, from the shoulders to the tail. The head comes last, with a damp cloth.
2. Dog shampoo, thinned with water. Ours is too sour for his skin.
3. Rinse until it no longer foams, then rinse once more.
4. Press the water out with a towel, and let him shake. You’ll be glad of the old shirt.

[lighttip]
**Keep water out of his ears.** A wet ear is where infections begin. Dry the outside with a soft cloth.
[endtip]

## When to call a vet

Have his skin looked at if he scratches a lot, loses fur in patches, has pimples or crusts, or smells again two days after a bath.`,
  },
];
