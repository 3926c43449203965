/*
 * Defines the shape of a page that answers whether a pet may eat a certain food, and holds all
 * these pages in one array. A page leads from the quick verdict to the details: title and
 * subtitle, an urgent notice where there is one, the long answer, then questions and links. Links
 * are slugs or numbers that a reader has to look up in other lists; nothing in this code checks
 * that the target exists. The verdict has no field of its own and lives only in the texts.
 * Everything is constant data, with no state and no order of calls to observe.
 */
import type { SceneName } from './pictures/scenes.ts';
import type { Expert } from './questions.ts';

/**
 * Optional fields are left out when they don't apply, while the lists without a question mark must
 * be present even if empty. So a reader has to test `readFirst` and `moreQuestions` before using
 * them, but can loop over `related`, `articles` and `conditions` right away.
 */
export interface CanIGive {
  /**
   * Has to be unique across dogs and cats together, because `related` names a page by its slug
   * alone. That's why chocolate has two: 'chocolate' for dogs and 'chocolate-for-cats'. After a
   * rename, search the `related` lists for the old value.
   */
  slug: string;
  /**
   * One page is for one kind of animal, so a food that matters to both gets two entries. The texts
   * depend on this value: they say "he" for a dog and "she" for a cat, so it can't be switched
   * without rewriting them.
   */
  petType: 'dog' | 'cat';
  /**
   * Written out in full, with animal and food, rather than put together from other fields. Foods
   * differ in grammar ("apples", but "peanut butter"), and the slug wouldn't yield a readable
   * name.
   */
  title: string;
  /**
   * Gives the verdict in its first words: "Yes", "Better not" or "No, never". The bold start of
   * `answer` repeats it, and so do the short answers in `asked`. If advice changes, change all of
   * them, or the page contradicts itself.
   */
  subtitle: string;
  /**
   * Kept apart from the slug because the two often differ: 'apples' shows 'apple', 'eggs' shows
   * 'egg', and both chocolate pages share 'chocolate'. Replacing that scene therefore changes two
   * pages.
   */
  picture: SceneName;
  /**
   * A key that stands for the person, not a name to display. The breed and condition records use
   * the same keys.
   */
  expert: Expert;
  /**
   * Lower-case words, including some that the title lacks: 'raisins' for grapes, 'cocoa' for
   * chocolate, 'xylitol' for peanut butter.
   */
  keywords: string[];
  /** In Markdown, like `readFirst`. */
  answer: string;
  /**
   * A warning for people who may have no time for the whole answer. The pages with a "No, never"
   * have one, which starts with what to do if the animal has just eaten some. Peanut butter has
   * one although its verdict is yes, since the danger depends on the label. Milk, a mere "Better
   * not", goes without.
   */
  readFirst?: string;
  /**
   * Numbers of questions, from the same series that breeds and conditions refer to: 235 stands
   * here under eggs, and under nutrition in both cat breeds. Removing a question means searching
   * all these files for its number.
   */
  questions: number[];
  /** More questions, which the page shows under this title. */
  moreQuestions?: { title: string; questions: number[] };
  /** Slugs of other "Can I give" pages, of articles, and of conditions. */
  related: string[];
  /**
   * Slugs of articles. One article may serve many pages: 'how-to-read-a-food-label' is listed
   * under eggs, pumpkin, milk and tuna, and under a cat condition too.
   */
  articles: string[];
  /**
   * Slugs from the condition lists for dogs and cats, each of the page's own pet type: apples and
   * carrots lead to 'arthritis', milk and tuna to 'chronic-kidney-disease'. Where no condition
   * fits, the list is empty, as for grapes, so a reader should expect to show nothing.
   */
  conditions: string[];
  /** Questions with short answers, for search engines. */
  asked: { question: string; answer: string }[];
}

/**
 * Dogs come first, then cats, though each entry names its pet type and a reader needn't rely on
 * the order. Links in `related` stay within one pet type and run one way: chocolate names grapes,
 * but grapes doesn't name chocolate, so a link back has to be added by hand. In the answers, "## "
 * must stand at the start of a line to become a heading. The texts use curly apostrophes, because
 * a straight one would end a string in single quotes. Only grapes has `moreQuestions`: 238 is
 * shown first, then 230 and 235 under their own title.
 */
export const canIGive: CanIGive[] = [
  {
    slug: 'apples',
    petType: 'dog',
    title: 'Can I give my dog apples?',
    subtitle: 'Yes, in slices and without the core',
    picture: 'apple',
    expert: 'amara',
    keywords: ['apple', 'fruit', 'treats'],
    answer: `**Yes.** Apples are crisp, light and full of fiber. Most dogs love them.

- Wash the apple, and cut out core and seeds
- Cut it into slices that fit his mouth
- Keep all treats together below a tenth of what he eats in a day

Seeds hold a little cyanide. One or two swallowed by accident do no harm; a whole core can get stuck in a small dog.

## When to call a vet

If he has eaten a core and gags, vomits or won’t eat, have him seen today.`,
    questions: [223],
    related: ['carrots', 'pumpkin', 'grapes'],
    articles: ['is-my-dog-too-heavy'],
    conditions: ['arthritis'],
    asked: [{ question: 'Can dogs eat apples?', answer: 'Yes, without core and seeds, in small slices.' }],
  },
  {
    slug: 'carrots',
    petType: 'dog',
    title: 'Can I give my dog carrots?',
    subtitle: 'Yes, raw or cooked',
    picture: 'carrots',
    expert: 'amara',
    keywords: ['carrot', 'vegetables', 'treats'],
    answer: `**Yes.** A carrot is the best treat for a dog who should lose weight: something to crunch, and hardly any calories.

Raw, it keeps him busy; cooked and mashed, it’s easier to digest. For small dogs and for those who gulp, cut it lengthwise, as round slices can get stuck.

A frozen carrot soothes the gums of a teething puppy. Stay with him while he chews.`,
    questions: [223, 224],
    related: ['apples', 'pumpkin'],
    articles: ['is-my-dog-too-heavy'],
    conditions: ['arthritis'],
    asked: [{ question: 'Are carrots good for dogs?', answer: 'Yes, they’re a light treat, raw or cooked.' }],
  },
  {
    slug: 'grapes',
    petType: 'dog',
    title: 'Can I give my dog grapes?',
    subtitle: 'No, never: not one, and no raisins either',
    picture: 'grapes',
    expert: 'hannah',
    keywords: ['grapes', 'raisins', 'poisoning'],
    readFirst:
      '**Has he just eaten some? Call a vet or a poison hotline now.** Don’t wait for signs, and don’t make him vomit on your own.',
    answer: `**No.** Grapes, raisins, currants and sultanas can make a dog’s kidneys fail. Some dogs stay well after a handful, others fall gravely ill from a few. Nobody can tell beforehand.

## What you may see

Vomiting within a day, then tiredness, no appetite, much or very little urine. By then the kidneys are already damaged.

## What to tell the vet

How much he weighs, how many he ate, and when. In the first hours a vet can still get them out.

Remember cake, granola and trail mix: there are raisins in them.`,
    questions: [238],
    moreQuestions: { title: 'More about food and illness', questions: [230, 235] },
    related: ['apples', 'peanut-butter'],
    articles: ['when-it-is-too-hot'],
    conditions: [],
    asked: [
      {
        question: 'Are grapes poisonous for dogs?',
        answer: 'Yes. Even a few can damage the kidneys. Call a vet at once.',
      },
    ],
  },
  {
    slug: 'chocolate',
    petType: 'dog',
    title: 'Can I give my dog chocolate?',
    subtitle: 'No, never: it’s poisonous for dogs',
    picture: 'chocolate',
    expert: 'hannah',
    keywords: ['chocolate', 'cocoa', 'poisoning'],
    readFirst:
      '**Has he just eaten some? Call a vet or a poison hotline now.** Have his weight, the wrapping and the amount ready. Don’t make him vomit on your own.',
    answer: `**No.** Cocoa holds theobromine, which dogs break down very slowly. It upsets the stomach, then the heart and the nerves.

- **Baking chocolate and cocoa powder** are the worst: a square can put a small dog in danger
- **Dark chocolate** comes next, then **milk chocolate**
- **White chocolate** has hardly any cocoa, but its fat can inflame the pancreas

Think of what else is in it: raisins, nuts and xylitol are poisons of their own.

## What you may see

Vomiting, thirst, restlessness and a fast heartbeat, mostly within two to twelve hours, then trembling and seizures. Don’t wait for any of it: in the first hours a vet can still get the chocolate out.

## When it’s an emergency

Drive to a clinic at once if he trembles, staggers, collapses or has a seizure. Call on the way.`,
    questions: [239],
    related: ['grapes', 'peanut-butter', 'apples'],
    articles: ['10-common-foods-that-are-toxic-to-dogs-and-cats', 'ate-something-poisonous'],
    conditions: [],
    asked: [
      {
        question: 'My dog ate chocolate. What should I do?',
        answer:
          'Call a vet or a poison hotline at once, even if he seems well. Say what he weighs and how much he ate.',
      },
    ],
  },
  {
    slug: 'peanut-butter',
    petType: 'dog',
    title: 'Can I give my dog peanut butter?',
    subtitle: 'Yes, a little, and never with xylitol',
    picture: 'peanut-butter',
    expert: 'amara',
    keywords: ['peanut butter', 'xylitol', 'treats'],
    readFirst: '**Read the label first.** If it lists xylitol or birch sugar, it’s poisonous for dogs.',
    answer: `**Yes, as a small treat.** Choose one made of peanuts and nothing else, without salt and sugar.

It’s great for hiding tablets, and for keeping him busy while you brush him. But it’s also rich: a spoonful is a meal to a small dog.

Dogs who have had an inflamed pancreas shouldn’t get any.

## When it’s an emergency

Xylitol makes the blood sugar crash within half an hour. **If he ate some, call a vet at once,** and drive to a clinic if he’s weak, staggers or shakes.`,
    questions: [239],
    related: ['apples', 'eggs', 'grapes'],
    articles: ['bath-day-without-drama', 'brushing-a-dogs-teeth'],
    conditions: [],
    asked: [
      {
        question: 'Which peanut butter is safe for dogs?',
        answer: 'One without xylitol, salt and sugar, in small amounts.',
      },
    ],
  },
  {
    slug: 'eggs',
    petType: 'dog',
    title: 'Can I give my dog eggs?',
    subtitle: 'Yes, cooked and plain',
    picture: 'egg',
    expert: 'amara',
    keywords: ['egg', 'protein'],
    answer: `**Yes.** A boiled or scrambled egg, without salt, butter and spices, is good protein. One now and then is plenty for a medium-sized dog, half a one for a small dog.

Raw eggs can carry salmonella, which makes people ill as well. Better cook them.

Start with a bite. If he itches or has soft stools afterwards, leave it.`,
    questions: [235],
    related: ['peanut-butter', 'pumpkin'],
    articles: ['how-to-read-a-food-label'],
    conditions: [],
    asked: [
      { question: 'Can dogs eat raw eggs?', answer: 'Better not: they can carry salmonella. Cook them.' },
    ],
  },
  {
    slug: 'pumpkin',
    petType: 'dog',
    title: 'Can I give my dog pumpkin?',
    subtitle: 'Yes, cooked and without spices',
    picture: 'pumpkin',
    expert: 'hannah',
    keywords: ['pumpkin', 'digestion'],
    answer: `**Yes.** Cooked, plain pumpkin is gentle and rich in fiber. A spoonful can help with soft stools, and with hard ones too.

From a can, take pure pumpkin. Pie filling is sweetened and spiced, and nutmeg is poisonous for dogs. Stem, leaves and skin go into the trash.

## When to call a vet

Diarrhea that lasts longer than two days, or comes with blood, vomiting or tiredness, needs more than a vegetable. With a puppy, call the same day.`,
    questions: [221],
    related: ['carrots', 'apples'],
    articles: ['how-to-read-a-food-label'],
    conditions: [],
    asked: [
      {
        question: 'Is pumpkin good for a dog’s stomach?',
        answer: 'Plain cooked pumpkin can help with mild trouble. See a vet if it lasts.',
      },
    ],
  },
  {
    slug: 'milk',
    petType: 'cat',
    title: 'Can I give my cat milk?',
    subtitle: 'Better not, though she’ll disagree',
    picture: 'milk',
    expert: 'amara',
    keywords: ['milk', 'digestion'],
    answer: `**Better not.** Most grown cats can’t digest the sugar in milk. They love it, and have a sore belly and soft stools a few hours later.

A lick from your cereal bowl does no harm. Special cat milk has little sugar, but many calories: it’s a treat, not a drink.

Water is what she needs. Many cats drink more from a wide bowl away from their food, or from a fountain.

## And kittens?

An orphaned kitten needs kitten formula, never cow’s milk, and a vet’s advice today. They lose strength within hours.`,
    questions: [225],
    related: ['tuna'],
    articles: ['how-to-read-a-food-label'],
    conditions: ['chronic-kidney-disease'],
    asked: [
      { question: 'Why is milk bad for cats?', answer: 'Most can’t digest its sugar and get diarrhea.' },
    ],
  },
  {
    slug: 'chocolate-for-cats',
    petType: 'cat',
    title: 'Can I give my cat chocolate?',
    subtitle: 'No, never: it’s poisonous for cats',
    picture: 'chocolate',
    expert: 'hannah',
    keywords: ['chocolate', 'cocoa', 'poisoning'],
    readFirst:
      '**Has she just eaten some? Call a vet or a poison hotline now.** Have her weight, the wrapping and the amount ready. Don’t make her vomit on your own.',
    answer: `**No.** Chocolate is as poisonous for cats as it is for dogs, and a cat is small: little is enough.

Cats can’t taste sweet things, so most leave a bar alone. What tempts them is the cream in ice cream, cake or cocoa. The darker the chocolate, the worse.

## What you may see

Vomiting, restlessness, fast breathing and a fast heartbeat within a few hours, then trembling and seizures. Don’t wait for any of it.

## When it’s an emergency

Drive to a clinic at once if she trembles, staggers, collapses or has a seizure. Call on the way.`,
    questions: [238],
    related: ['milk', 'tuna'],
    articles: ['10-common-foods-that-are-toxic-to-dogs-and-cats', 'ate-something-poisonous'],
    conditions: [],
    asked: [
      {
        question: 'My cat ate chocolate. What should I do?',
        answer: 'Call a vet or a poison hotline at once, even if she seems well.',
      },
    ],
  },
  {
    slug: 'tuna',
    petType: 'cat',
    title: 'Can I give my cat tuna?',
    subtitle: 'Yes, a little, now and then',
    picture: 'tuna',
    expert: 'hannah',
    keywords: ['tuna', 'fish', 'treats'],
    answer: `**Yes, as a treat.** Take tuna in water, without salt, and give her a teaspoon once a week at most.

Tuna for people isn’t a meal: it lacks what a cat needs, and holds some mercury. Cats who get it every day also begin to refuse everything else.

A spoon of its water over her food is a fine trick for a cat who drinks too little.

## When to call a vet

**A cat who hasn’t eaten for a day needs a vet,** even if she’d still take tuna. Her liver suffers from fasting.`,
    questions: [226],
    related: ['milk'],
    articles: ['how-to-read-a-food-label', 'a-litter-box-your-cat-likes'],
    conditions: ['urinary-trouble', 'chronic-kidney-disease'],
    asked: [
      {
        question: 'Can cats eat canned tuna?',
        answer: 'A little, in water and without salt, once a week at most.',
      },
    ],
  },
];
