/*
 * Holds hand-written prevention articles for dogs and cats as one array of plain data, built once
 * when the module loads. The entries share the category 'Treatments & Prevention' and differ in
 * topic, specialty and text. They point to one another, and to articles outside this array, by
 * slug through related, while questions refers by number. Long text sits in template literals that
 * carry their own light markup: ## headings, ** for bold, table rows with pipes, and blocks from
 * [tip] or [lighttip] to [endtip]. One article spreads its text over slides; the others keep
 * everything in body.
 */
import type { Article } from './article.ts';

/**
 * A slug works as a key: 'how-to-remove-a-tick' stands in the related list of the other three
 * entries, so renaming it means changing those lists too. The body of that article ends by
 * announcing the next pages, so it needs its slides to make sense. Lines inside the backticks
 * start at the left edge because any indentation would become part of the string, and blank lines
 * there are content as well. Keep each [tip] paired with an [endtip]. daysAgo is an age, not a
 * date, and the entries follow ascending id (604, 613, 617, 625), not age: 2, 55, 44, 36.
 */
export const preventionArticles: Article[] = [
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
    id: 617,
    slug: 'worms-without-horror',
    title: 'Worms, without the horror',
    summary: 'Nearly every pet has them at some time. How often to treat depends on how he lives.',
    picture: 'deworming',
    category: 'Treatments & Prevention',
    topic: 'Worms',
    specialty: 2,
    petTypes: ['dog', 'cat'],
    keywords: ['worms', 'parasites', 'kitten'],
    expert: 'amara',
    daysAgo: 44,
    helpful: 109,
    related: ['vaccines-explained', 'how-to-remove-a-tick'],
    questions: [239, 227],
    asked: [
      {
        question: 'Can people catch worms from pets?',
        answer: 'Yes, some of them. Wash your hands, and keep children’s sandboxes covered.',
      },
    ],
    body: `Most worms can’t be seen from outside. Your pet looks fine, and still passes on eggs. That’s why vets treat by plan, or test a stool sample.

## How often?

| Your pet | Usual plan |
| --- | --- |
| Puppies and kittens | every two weeks at first, as your vet says |
| Cats who hunt | every month to three months |
| Dogs who meet other dogs | every three months, or a test |
| Cats who stay inside | once or twice a year, or a test |

[tip]
**One tablet doesn’t fit all.** The wrong amount, or a product for another animal, can be dangerous. Herding dogs don’t tolerate some of them.
[endtip]

## When to call a vet

Call soon if you see worms, or grains like rice under the tail. Call the same day if a young animal has a round belly and diarrhea, or if he’s weak and has pale gums.`,
  },
  {
    id: 625,
    slug: 'getting-rid-of-fleas',
    title: 'Fleas: how to get rid of them for good',
    summary:
      'For every flea on your pet, many more wait in the carpet. So treat both, and keep at it for three months.',
    picture: 'combing',
    category: 'Treatments & Prevention',
    topic: 'Fleas & Ticks',
    specialty: 6,
    petTypes: ['dog', 'cat'],
    keywords: ['fleas', 'parasites', 'itching'],
    expert: 'hannah',
    daysAgo: 36,
    helpful: 172,
    related: ['when-spring-itches', 'how-to-remove-a-tick', 'worms-without-horror'],
    questions: [227],
    asked: [
      {
        question: 'Can I use my dog’s flea product on my cat?',
        answer: 'No. Permethrin, which is in many products for dogs, can kill a cat.',
      },
    ],
    body: `[tip]
**Never use a dog’s flea product on a cat.** Many hold permethrin, which can kill her. If she has had some on her coat and drools, trembles or staggers, drive to an emergency clinic now.
[endtip]

## Is it a flea?

Comb your pet over a damp white tissue, above all near the tail. Dark grains that turn red are what fleas leave behind. If you find them, all your pets have fleas, whether they scratch or not.

## Treat every pet

Ask your vet for a product that suits the species, the weight and the age of each one. Puppies, kittens, and pets who are pregnant or ill need a special one. Note the date of the next dose.

## Treat your home

- Vacuum carpets, sofas and the car every day for two weeks, and empty the vacuum outside
- Wash blankets and beds at 140 °F
- Go on with the treatment for at least three months: young fleas sleep in their cocoons for weeks

## When to see a vet

Make an appointment if the skin is sore or wet, or if the fleas come back in spite of the treatment. **A puppy or kitten with many fleas can lose dangerously much blood:** if the gums are pale or he is weak, go the same day.`,
  },
];
