/*
 * Holds the library's health advice as plain data: an array of article records that is built once,
 * when the module loads, with no functions of its own. index.ts spreads it into the full list
 * directly after the news. Each record pairs short fields such as category, topic and keywords
 * with a long body of marked-up text. Records point to one another by slug in related, and the
 * target may sit in another list: the tooth-brushing article names the food label article from
 * nutrition.ts. The import brings in a type alone, so it leaves nothing behind at run time.
 */
import type { Article } from './article.ts';

/**
 * Other records refer to a slug, so renaming one means changing each related list that holds it:
 * 'when-it-is-too-hot' also stands in news.ts, nutrition.ts and popular.ts. Bodies are template
 * literals, which keep spaces and line breaks, so indenting the text would put those spaces into
 * the string; a backtick inside would have to be escaped. Both [tip] and [lighttip] are closed by
 * [endtip]. Some advice stands in asked and again in body, as with xylitol in the first record, so
 * edit the two together. Question numbers may recur: 231 is in two records here.
 */
export const healthArticles: Article[] = [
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
    id: 615,
    slug: 'when-spring-itches',
    title: 'When spring itches: allergies in dogs and cats',
    summary: 'They seldom sneeze. They lick, scratch and shake their ears, and always in the same months.',
    picture: 'spring-itch',
    category: 'Health',
    topic: 'Allergies',
    specialty: 6,
    petTypes: ['dog', 'cat'],
    keywords: ['allergy', 'itching', 'skin'],
    expert: 'hannah',
    daysAgo: 9,
    helpful: 165,
    related: ['how-to-remove-a-tick', 'bath-day-without-drama'],
    questions: [237, 227],
    asked: [
      {
        question: 'How do I know that my dog has an allergy?',
        answer:
          'He licks his paws, scratches his ears and belly, and it comes back every year or never stops.',
      },
    ],
    body: `People with hay fever sneeze. Dogs and cats itch: their allergy sits in the skin.

## Three usual suspects

| | When | Where |
| --- | --- | --- |
| Fleas | any time | back, base of the tail |
| Pollen, mites, mold | certain months, or always | paws, ears, belly |
| Food | always | ears, belly, often soft stools too |

Fleas come first, since a single bite is enough. Treat every pet in the house before you look further.

## What you can do today

- Wipe paws and belly with a damp cloth after walks
- Wash his blanket hot, once a week
- Note on which days he scratches

[tip]
**No tablets from your own cabinet.** Some allergy medicines for people hold additives that are poisonous for pets.
[endtip]

## When to call a vet

Within a few days if he scratches himself sore, loses fur or smells. At once if his face swells up or he struggles for air.`,
  },
  {
    id: 616,
    slug: 'a-shiny-coat',
    title: 'What a coat tells you',
    summary: 'Dull, greasy or thin: fur shows how a pet is doing, often before anything else does.',
    picture: 'combing',
    category: 'Health',
    topic: 'Skin & Coat',
    specialty: 6,
    petTypes: ['dog', 'cat'],
    keywords: ['coat', 'skin', 'brushing'],
    expert: 'tomas',
    daysAgo: 33,
    helpful: 78,
    related: ['bath-day-without-drama', 'when-spring-itches'],
    questions: [231, 237],
    asked: [
      {
        question: 'Why is my cat’s coat dull?',
        answer: 'She may have stopped grooming because of pain, age or illness. Have her examined.',
      },
    ],
    body: `Five minutes with a brush are a health check in disguise. Go from head to tail, look at the skin, and feel for lumps.

## What you may find

- **Dandruff:** dry air, poor food, or mites
- **Greasy strands on a cat:** she no longer reaches them, often because it hurts
- **Bald patches:** too much licking, a fungus, or hormones
- **Black crumbs:** fleas have been there

[lighttip]
**The right tool:** a rubber brush for short coats, a wide comb for long ones. If you hear it scrape, you’re too rough.
[endtip]

## When to call a vet

Have it seen this week if fur falls out in patches, if the skin is red or wet, or if a lump grows. Round, bald spots may be a fungus that people can catch: wash your hands, and call.`,
  },
];
