/*
 * Describes a second cat breed in the same shape as the Maine Coon, again as plain data that the
 * breeds index collects. Short facts are plain strings, longer texts are Markdown, and ratings
 * pair a number with the sentence that explains it. The two have to agree, because nothing here
 * derives one from the other. The same holds for facts told twice: `coat` and `grooming` both
 * speak of how she's cared for, and `energy` and `exercise` of how lively she is. Whoever edits
 * one of them should read the others too.
 */
import type { Breed } from './breed.ts';

/**
 * A rating says how much, not how good: `grooming` 1 means hardly any work, but `alone` 1 means
 * that she copes badly. The votes agree with the latter, 15 of 183 or about 8 percent yes. Picture
 * keys can't be built from the slug, as `outdoors` holds 'siamese-indoors' here. The entries under
 * `conditions` are short texts of their own without a slug, so editing "Dental disease" here
 * leaves the page of that name among the cat conditions untouched, and the other way round.
 * They're sorted by falling risk: 2, 1, 0. Questions 227, 234 and 235 are shared with the Maine
 * Coon.
 */
export const siamese: Breed = {
  id: 24,
  slug: 'siamese',
  name: 'Siamese',
  petType: 'cat',
  group: 'shorthair',
  picture: 'siamese',
  outdoors: 'siamese-indoors',
  expert: 'amara',
  keywords: ['siamese', 'talkative cat', 'short hair'],
  summary: 'Blue eyes, dark paws, and an opinion on everything.',
  introduction: `If you want a cat who keeps to herself, keep looking. A Siamese tells you about her day, asks about yours, and sleeps under your blanket.

**She shouldn’t live alone.** With a second lively cat and people who answer her, she’s the best company there is.`,
  origin: 'Thailand, once called Siam',
  otherNames: 'Siam',
  appearance: `Slender and elegant, with large ears and almond-shaped eyes of deep blue. Mask, ears, legs and tail are dark, the rest is pale.`,
  colours: [
    { name: 'Seal point', picture: 'siamese' },
    { name: 'Blue point', picture: 'siamese-blue' },
  ],
  size: { text: 'Fine-boned, and stronger than she looks.', female: [9, 8], male: [10, 11] },
  costs: {
    text: 'Her coat costs nothing. Put the money into toys, and into clean teeth.',
    vet: 360,
    grooming: 30,
    emergencies: 0,
    food: 440,
    others: 230,
  },
  characteristics: {
    children: { value: 4, text: 'Joins every game of gentle children.' },
    learning: { value: 5, text: 'Learns tricks, walks on a leash, opens drawers.' },
    exercise: { value: 4, text: 'Wants to play several times a day, preferably with you.' },
    grooming: { value: 1, text: 'A damp hand once a week is all it takes.' },
    alone: { value: 1, text: 'She grieves, loudly.' },
  },
  mixes: [
    {
      id: 2401,
      name: 'Siamese and Domestic Shorthair mix',
      other: 'Domestic Shorthair',
      picture: 'siamese-blue',
    },
  ],
  temperament: `Clever, affectionate and a little jealous. She chooses one person and shares him unwillingly. Boredom turns her into an interior decorator.`,
  barking: `Her voice sounds like a baby’s, and she uses it. If she grows much louder in old age, have her thyroid, blood pressure and hearing checked.`,
  votes: {
    children: { yes: 131, no: 24 },
    pets: { yes: 118, no: 43 },
    voice: { yes: 197, no: 4 },
    alone: { yes: 15, no: 168 },
  },
  training: `Teach her a new trick every month. Five minutes with a clicker do more for her mood than an hour of looking out of the window.`,
  exercise: 'Feather wands, puzzle feeders, shelves up to the ceiling. Secured balconies count double.',
  energy: { level: 3, text: 'Always up to something' },
  nutrition: `Slim by nature, and she should stay so. Several small meals suit her best. Hide some of them, so that she has something to find.`,
  dailyConsumption: 'Three or four small meals, at least half of them wet food',
  preventiveCare: `- Look at her teeth once a month, and have them checked every year
- Keep her warm: there’s little fat under that coat
- Blood tests every year from the age of eight`,
  health: `Many live to a great age. Teeth and airways need attention. **Coughing with a stretched neck may be asthma**; if she breathes with an open mouth, go to a clinic at once.`,
  lifeSpan: '15 to 20 years',
  conditions: [
    {
      name: 'Dental disease',
      description: 'Narrow jaws leave little room for the teeth.',
      risk: 2,
      cost: 780,
    },
    {
      name: 'Asthma',
      description: 'Fits of coughing or wheezing. Inhalers for cats work well.',
      risk: 1,
      cost: 620,
    },
    {
      name: 'Eye disease',
      description: 'Sight fades slowly in some families. She finds her way at home.',
      risk: 0,
      cost: 260,
    },
  ],
  curiosities: `- Her points are dark where the body is cool. Kittens are born white.
- Some squint a little, and see perfectly well.
- In old Siam such cats lived in temples and palaces.`,
  coat: `Short, fine and close to the body. Stroke her with a damp hand or a soft glove; she’ll call it a massage.`,
  coatLength: 'Short',
  grooming: 'Once a week',
  shedding: `Very little.`,
  history: `Thai manuscripts some centuries old show pale cats with dark points. In the 1880s the first pairs traveled to Europe as gifts, and the newspapers couldn’t decide whether they were beautiful or a nightmare.`,
  resources: `Visit kittens at home, and ask whether the parents were tested for inherited eye disease. Consider taking two from one litter.`,
  names: { female: ['Mali', 'Suki', 'Iris', 'Pearl'], male: ['Simon', 'Milo', 'Ravi', 'Indigo'] },
  similar: ['maine-coon'],
  articles: ['carrier-without-tears', 'a-litter-box-your-cat-likes', 'when-cat-meets-dog'],
  questions: { behavior: [232, 234], nutrition: [235], health: [227, 238] },
};
