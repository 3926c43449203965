import type { Article } from './article.ts';

/** The articles that the result page of the weight calculator recommends. */
export const weightArticles: Article[] = [
  {
    id: 698,
    slug: '8-pet-obesity-facts-you-should-know',
    title: '8 Pet Obesity Facts You Should Know',
    summary: 'Extra pounds come quietly. Eight facts that help you to notice them, and to do something.',
    picture: 'dog-weight',
    category: 'Nutrition',
    topic: 'Healthy Weight',
    specialty: 2,
    petTypes: ['dog', 'cat'],
    keywords: ['weight', 'diet', 'exercise'],
    expert: 'amara',
    daysAgo: 210,
    helpful: 269,
    related: ['is-my-dog-too-heavy', '5-ways-changing-your-pet-s-diet-can-improve-his-health'],
    questions: [223],
    asked: [],
    body: `1. **It’s common.** Vets find extra weight in about every second grown dog and cat they see.
2. **Owners miss it.** Who sees a pet every day doesn’t notice a slow change. Your hands on the ribs tell more than your eyes.
3. **Joints pay first.** Every pound too much presses on hips, knees and elbows with each step.
4. **Cats risk diabetes.** A heavy cat gets it far more often than a slim one.
5. **Neutering lowers the need.** Afterwards most pets need about a quarter less food, and few bowls are changed.
6. **Treats count.** They should make up no more than a tenth of the day’s calories.
7. **Fast diets harm.** A cat that suddenly stops eating can get a dangerous liver disease within days.
8. **It can be undone.** One to two percent of the body weight a week is a good pace for a dog, half of that for a cat.

## When to call a vet

Before you start a diet, and whenever your pet gains or loses weight though nothing has changed: an illness may be behind it.`,
  },
  {
    id: 699,
    slug: '5-ways-changing-your-pet-s-diet-can-improve-his-health',
    title: '5 Ways Changing Your Pet’s Diet Can Improve its Health',
    summary: 'The right food in the right amount does more than fill a belly.',
    picture: 'reading-labels',
    category: 'Nutrition',
    topic: 'Healthy Weight',
    specialty: 3,
    petTypes: ['dog', 'cat'],
    keywords: ['food', 'diet', 'weight'],
    expert: 'amara',
    daysAgo: 190,
    helpful: 374,
    related: ['how-to-read-a-food-label', '8-pet-obesity-facts-you-should-know'],
    questions: [235],
    asked: [],
    body: `1. **A lighter step.** Measured meals bring the weight down, and with it the load on the joints.
2. **A calmer belly.** A food that suits your pet means firm stools and less gas. Change it over a week, a little more of the new one each day.
3. **A better coat.** Enough protein and the right fats show in skin and fur after six to eight weeks.
4. **Healthier kidneys and bladder.** Wet food brings water along, which helps cats above all.
5. **More energy for the day.** Two or three small meals keep a pet more even than one large one.

## When to ask a vet

With a sick, pregnant or very young pet, don’t change the food on your own. And when your pet refuses a new food for a day, go back to the old one and ask.`,
  },
];
