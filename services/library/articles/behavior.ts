/*
 * Supplies the articles about behavior as one literal array, built once when the module loads;
 * nothing is computed or fetched. Entries refer to each other by slug, not by object reference, so
 * an article can point forward, to itself in a loop of links, or into another array: the litter
 * box article names `carrier-without-tears` from care.ts, which names it back. Such links needn't
 * be mutual, since `what-cats-tell-us` lists the litter box article but isn't listed there. All
 * five share one category and specialty, and `topic` tells them apart. The import is for types
 * only and is gone at run time.
 */
import type { Article } from './article.ts';

/**
 * The annotation makes the compiler report a left-out required field or a misspelled key, but
 * `related` is only `string[]`: after a slug is renamed, old links still compile, so search both
 * arrays for it. Bodies are template literals, so line breaks and leading spaces belong to the
 * text. Keep them flush left, because Markdown turns a paragraph indented by four spaces into
 * code, and escape any backtick or `${`. Markers such as `[tip]`, `[tip:right]` and `[endtip]`
 * aren't standard Markdown; whatever renders a body has to handle them. Entries run by id, not by
 * age: `daysAgo` goes 17, 23, 20, 29, 37.
 */
export const behaviorArticles: Article[] = [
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
    id: 622,
    slug: 'what-cats-tell-us',
    title: 'Why cats knead, stare and hide: a small dictionary',
    summary:
      'Cats say a lot without a sound. Learn to tell a contented cat from a worried one, and when a new habit is a reason to call your vet.',
    picture: 'cat-nap',
    category: 'Behavior & Training',
    topic: 'Anxiety',
    specialty: 5,
    petTypes: ['cat'],
    keywords: ['body language', 'purring', 'kneading'],
    expert: 'hannah',
    daysAgo: 29,
    helpful: 178,
    related: ['top-10-cat-questions-answered', 'a-litter-box-your-cat-likes', 'hiding'],
    questions: [232, 234],
    asked: [
      {
        question: 'What does it mean when a cat blinks slowly?',
        answer: 'That she feels safe with you. Blink back, slowly, and look away.',
      },
    ],
    body: `A cat rarely says anything twice. But she says it with her whole body, and you can learn to read it.

## “All is well”

- **Kneading.** Kittens do it while they drink. On your lap it means that she feels as safe as then.
- **A slow blink.** Trust. Blink back, and look away.
- **The tail straight up**, with a little hook at its end: hello, I’m glad it’s you.
- **Rubbing her cheek on you.** You smell of her now. You belong together.
- **Her belly in the sun.** She feels safe. It isn’t an invitation to touch it.

## “Leave me alone”

- **Staring without a blink.** Between cats this is a threat. Don’t stare back.
- **A tail that whips**, or skin that ripples along her back: that’s enough petting.
- **Ears turned back, a body made small.** She is afraid. Give her a way out.
- **A tail like a bottle brush.** She has had a fright. Wait until it is thin again.

## Two words with two meanings

**Purring** mostly means that she’s content. But cats also purr when they are in pain.

**Hiding** can be a nap, or a visitor she doesn’t like. A cat who hides all day is telling you something.

## When a new habit belongs to a vet

[tip]
**Now, at night too:** she goes to her box again and again and passes nothing, or she breathes with her mouth open.
[endtip]

Have her seen within a day if she doesn’t eat, hides and lets nobody touch her, or no longer jumps where she always did. Cats change their habits for a reason, and often it hurts.`,
  },
  {
    id: 623,
    slug: 'when-a-puppy-bites',
    title: 'My puppy bites hands and feet',
    summary: 'It’s play, not malice, and it ends. How you teach soft teeth without a loud word.',
    picture: 'beagle-outdoors',
    category: 'Behavior & Training',
    topic: 'Socializing',
    specialty: 5,
    petTypes: ['dog'],
    keywords: ['puppy', 'biting', 'nipping', 'teething'],
    expert: 'tomas',
    daysAgo: 37,
    helpful: 163,
    related: ['your-puppys-first-night', 'getting-used-to-being-alone'],
    questions: [221, 222],
    asked: [
      {
        question: 'When do puppies stop biting?',
        answer:
          'Mostly when they have their grown-up teeth, at about six months, if nobody makes a game of it.',
      },
    ],
    body: `Puppies explore the world with their teeth, and they have 28 of them, thin as needles. Biting is how they play with each other. He has to learn that people are made of softer stuff.

## What helps

1. **Stop the game.** When teeth touch skin, stand still, say nothing and look away for a few seconds. Then go on playing.
2. **Offer something better.** Have a toy in reach wherever you play, and move the toy, not your fingers.
3. **Leave, if he’s wild.** Step over a baby gate for half a minute. He learns that biting makes friends disappear.
4. **Put him to bed.** A puppy sleeps up to 20 hours a day. Who bites most in the evening is often just tired.
5. **Cool his gums.** Between four and six months his teeth change. A damp cloth from the freezer feels good. Stay with him while he chews.

## What doesn’t

Don’t hold his mouth shut, hit or shout. He would learn to fear hands, and dogs who are afraid bite in earnest.

## When to ask for help

Ask a trainer soon if he growls and stiffens over food or toys, or if he bites and doesn’t let go. Ask a vet if a gentle puppy suddenly bites when you touch him: it may hurt. **Wash every bite that breaks the skin with soap and water, and show it to a doctor.** Never leave a small child and a puppy alone together.`,
  },
];
