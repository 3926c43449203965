/*
 * Supplies the articles about everyday care as a literal array of the same shape as the one in
 * behavior.ts, so code that reads one can read the other. Articles link across the two by slug:
 * `your-puppys-first-night` names `getting-used-to-being-alone`, which names it back. Unlike
 * there, `specialty` varies within the one category (5, 2 or 6), so it can't be worked out from
 * `category` and has to be set for each entry. Texts come in two forms: mostly the whole article
 * is in `body`, while the carrier article keeps a short introduction there and puts its steps into
 * `slides`.
 */
import type { Article } from './article.ts';

/**
 * Readers of this array must allow for some edge cases. `slides` is left out except in
 * `carrier-without-tears`, so it is `undefined` elsewhere and needs a check before looping;
 * showing only `body` there would drop all four steps. `asked` is required, hence the explicit
 * `[]` in the last entry, which yields no questions. A body may open with a heading or a `[tip]`
 * block, so take teasers from `summary`, not from its first line. `[lighttip]` is closed by
 * `[endtip]` too. The table of sleeping hours needs a renderer with the table extension, as core
 * Markdown has none. Question ids may recur: 229 is in two entries.
 */
export const careArticles: Article[] = [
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
  {
    id: 624,
    slug: '7-common-mistakes-dog-owners-make',
    title: '7 Common Mistakes Dog Owners Make',
    summary: 'Nearly everybody makes them, out of love or haste. All seven are easy to put right.',
    picture: 'golden-retriever-outdoors',
    category: 'Care',
    topic: 'New Pets',
    specialty: 2,
    petTypes: ['dog'],
    keywords: ['everyday life', 'training', 'prevention'],
    expert: 'hannah',
    daysAgo: 90,
    helpful: 1676,
    related: ['top-10-dog-questions-answered', 'how-much-to-feed-a-dog', 'brushing-a-dogs-teeth'],
    questions: [223, 229, 239],
    asked: [
      {
        question: 'May I give my dog a painkiller made for people?',
        answer: 'No. Ibuprofen and others can kill a dog, even one tablet. Ask a vet what he may have.',
      },
    ],
    body: `## 1. Medicine from the bathroom shelf

[tip]
**Never give a painkiller made for people.** A single tablet of ibuprofen can harm a small dog badly. If he has had one, call a vet or a poison hotline now.
[endtip]

## 2. Waiting to see if it passes

Dogs hide pain. One who has stopped eating, limps or isn’t himself for more than a day or two should be seen. If he struggles for air, collapses or has a swollen belly, go at once.

## 3. Feeding by eye

A scoop is a guess. Weigh his food, and take the treats out of it. More than half of all dogs carry too much, and their joints pay for it.

## 4. Forgetting his teeth

Most dogs have sore gums by the age of three. Brushing takes two minutes a day, and begins with a finger and a little patience.

## 5. Scolding afterwards

He can’t connect your anger with the shoe he chewed an hour ago. He only learns that you are sometimes dangerous when you come home. Reward what you like, and put the shoes away.

## 6. Long walks for the legs, nothing for the head

Ten minutes of searching for hidden food tire a dog as much as a long walk. Let him sniff. It’s his newspaper.

## 7. Protection only in summer

Fleas live in warm homes all winter, and ticks wake up on the first mild day. Ask your vet what he needs where you live, and write the next dose into your calendar.`,
  },
  {
    id: 626,
    slug: 'good-answers-for-good-pets',
    title: 'Good answers for the people of good pets',
    summary:
      'Who writes here, how you find what you need in a minute, and when you should call instead of reading.',
    picture: 'cat-and-dog',
    category: 'Care',
    topic: 'New Pets',
    specialty: 2,
    petTypes: ['dog', 'cat'],
    keywords: ['first aid', 'everyday life'],
    expert: 'hannah',
    daysAgo: 150,
    helpful: 112,
    related: [
      'top-10-warning-signs-that-require-a-veterinary-visit',
      'top-10-dog-questions-answered',
      'top-10-cat-questions-answered',
    ],
    questions: [225, 229, 234],
    asked: [],
    body: `[tip]
**Don’t read, call.** If your pet struggles for air, collapses, has a seizure, can’t pass urine or may have eaten poison, call the nearest emergency clinic now.
[endtip]

For everything else, there is time for a good answer.

## Who writes here

Vets, trainers and people who work with pets every day. A vet reads each text before you do. Partners who support a page have no say in it.

## How to find it

- **Search as you’d tell a friend.** “My dog is limping” works as well as “lameness”.
- **Wondering about food?** “Can I give my pet…?” answers with yes or no first.
- **A new breed in your life?** The breed pages tell about character, costs and health.

## Still not sure?

Ask. Our experts answer owners’ questions, and nobody here will laugh at yours. Write how old your pet is, since when it has been like this, and whether he eats and drinks. A photo in daylight helps.`,
  },
];
