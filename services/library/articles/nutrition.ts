import type { Article } from './article.ts';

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
];
