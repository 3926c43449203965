/*
 * Holds the feeding and weight advice as an array of records that index.ts spreads into the full
 * list. The articles form a tight web: each names at least one other from this list in related,
 * and 'is-my-dog-too-heavy' is named by the other four. They also share content, as the rib test
 * is explained in the weight article and used again in the one on portions to correct the daily
 * amount. A change to a slug or to such a rule therefore seldom stays within one record.
 */
import type { Article } from './article.ts';

/**
 * Figures in the bodies are worked out by hand, so changed inputs need new results. Protein
 * without the water is the label value divided by what remains: 30 / (100 - 10) gives 33 % for dry
 * food, 10 / (100 - 78) gives 45 % for wet. Calories don't grow in step with weight: from 10 to 20
 * lbs they go from 350 to 590, about 1.7 times, so a new row can't be had by doubling another.
 * Treats below a tenth then means under 59 calories at 20 lbs. Pictures may repeat: two records
 * use 'dog-weight'.
 */
export const nutritionArticles: Article[] = [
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
    keywords: ['overweight', 'weight', 'diet', 'exercise'],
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
    id: 620,
    slug: 'healthy-snacks-for-dogs',
    title: 'Healthy snacks your dog will thank you for',
    summary:
      'Carrots, apple without its seeds, plain cooked chicken: many good treats are in your kitchen already. How much is right, and what never belongs in the bowl.',
    picture: 'carrots',
    category: 'Nutrition',
    topic: 'Healthy Weight',
    specialty: 3,
    petTypes: ['dog'],
    keywords: ['treats', 'snacks', 'fruit', 'vegetables'],
    expert: 'amara',
    daysAgo: 33,
    helpful: 214,
    related: [
      '10-common-foods-that-are-toxic-to-dogs-and-cats',
      'is-my-dog-too-heavy',
      'how-much-to-feed-a-dog',
    ],
    questions: [223, 224],
    asked: [
      {
        question: 'How many treats may a dog have in a day?',
        answer: 'All treats together should stay below a tenth of the calories that he eats in a day.',
      },
    ],
    body: `Your dog doesn’t count calories. He counts moments: you, your hand, something that smells good. So make the pieces small. Ten crumbs are ten treats.

## Good things from your kitchen

- **Carrot**, raw to crunch, cooked for small dogs
- **Apple**, washed, without core and seeds
- **Green beans**, steamed and plain: they fill, and hardly count
- **Blueberries**, one at a time
- **Chicken or turkey**, cooked, without skin, bones and salt: the best pay for hard lessons
- **A part of his own food**, taken out of the bowl in the morning

## How much is right

All treats together should stay below a tenth of what he eats in a day. For a dog of 20 pounds that is a few slices of apple, or one small dental chew. What goes into the treat bag comes out of the bowl.

## Never in the bowl

[tip]
**Poisonous for dogs:** grapes and raisins, chocolate, onions and garlic, macadamia nuts, alcohol, and everything with xylitol. If he has eaten any, call a vet or a poison hotline now, even if he seems well.
[endtip]

Cooked bones splinter, and fat from the pan can inflame the pancreas. Throw both away where he can’t get at them.

## When to ask a vet

Ask first if he is ill, takes medicine or is on a diet. And if a new treat is followed by vomiting, soft stools or itching, leave it out. Have him seen if it isn’t over within a day or two.`,
  },
  {
    id: 621,
    slug: 'how-much-to-feed-a-dog',
    title: 'How much should my dog eat?',
    summary: 'A table to begin with, a kitchen scale, and the one test that knows better than both.',
    picture: 'dog-weight',
    category: 'Nutrition',
    topic: 'Healthy Weight',
    specialty: 3,
    petTypes: ['dog'],
    keywords: ['portions', 'how much food', 'feeding', 'calories'],
    expert: 'amara',
    daysAgo: 41,
    helpful: 147,
    related: ['is-my-dog-too-heavy', 'how-to-read-a-food-label', 'healthy-snacks-for-dogs'],
    questions: [221, 223, 224],
    asked: [
      {
        question: 'How often should I feed my dog?',
        answer: 'Grown dogs twice a day, puppies three or four times.',
      },
    ],
    body: `The bag says one thing, his eyes say another. Begin with the numbers, then let his ribs decide.

## A number to begin with

For a healthy, grown, neutered dog who goes for normal walks:

| He should weigh | Calories a day, about |
| --- | --- |
| 10 lbs | 350 |
| 20 lbs | 590 |
| 40 lbs | 980 |
| 60 lbs | 1,330 |
| 80 lbs | 1,660 |

Take the weight that he should have, not the one he has. Calm or old dogs need less, dogs who work or run a lot need more. The label says how many calories are in a cup or a can.

## Weigh it

Two scoops from the same cup can differ by a third. A kitchen scale doesn’t. Divide the day’s food into two meals, and take his treats out of it.

## Let the ribs decide

Every two weeks, run your hands along his sides. You should feel each rib under a thin layer. If you can’t, give a tenth less; if they stand out, a tenth more.

## Puppies and others who need a plan

A puppy eats three or four times a day, from a food made for growing, and his portion changes every few weeks. Ask your vet for a plan for him, for a pregnant dog, and for every dog who is ill.

**A dog who hasn’t eaten for two days, or a puppy who misses two meals, should see a vet.** So should one who suddenly eats much more than before.`,
  },
];
