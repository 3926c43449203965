/*
 * Supplies the facts and texts for one companion breed as a typed object literal, without any
 * logic of its own. Each topic pairs prose with small structured values, so a change to one often
 * calls for a look at the other: the compiler checks the numbers' types, but can't tell whether a
 * sentence still agrees with them. Pictures are named by keys of a shared scene type, and may be
 * reused from another breed, as the first mix does. Other breeds, articles and questions are
 * referred to by slug or id only.
 */
import type { Breed } from './breed.ts';

/**
 * The yearly costs are separate parts without a stored total: 620 + 0 + 1400 + 380 + 240 = 2640
 * dollars, so a total has to be computed and follows any edit. `grooming` is an explicit 0 because
 * the type requires every part. The `cost` of a condition is a different figure, an average for
 * that illness, and doesn't belong in this sum. A yes vote agrees with the statement, whether or
 * not it flatters: `voice` has 31 yes and 190 no, so about 14 percent find the breed talkative.
 * Conditions run from high risk to medium; a new one should keep that order.
 */
export const frenchBulldog: Breed = {
  id: 14,
  slug: 'french-bulldog',
  name: 'French Bulldog',
  petType: 'dog',
  group: 'companions',
  picture: 'french-bulldog',
  outdoors: 'french-bulldog-outdoors',
  expert: 'hannah',
  keywords: ['french bulldog', 'small dog', 'short nose'],
  summary: 'A clown with bat ears who wants to be where you are. His short nose needs your care.',
  introduction: `Frenchies are funny, affectionate and content with a small apartment. They also have the most fragile health among popular dogs.

**Listen to him breathe.** Snoring that sounds cute is often a dog who gets too little air. Whoever chooses this breed should know how to tell.`,
  origin: 'France, with English ancestors',
  otherNames: 'Frenchie',
  appearance: `Small and muscular, with upright round ears, a wide chest and hardly any tail. Look for open nostrils and a nose that you can see from the side.`,
  colours: [
    { name: 'Fawn', picture: 'french-bulldog' },
    { name: 'Brindle', picture: 'french-bulldog-brindle' },
    { name: 'Cream', picture: 'french-bulldog-cream' },
  ],
  size: { text: 'Short and surprisingly heavy.', female: [11, 22], male: [12, 26] },
  costs: {
    text: 'The dog is small, his vet bills are not. Take out insurance while he’s a healthy puppy.',
    vet: 620,
    grooming: 0,
    emergencies: 1400,
    food: 380,
    others: 240,
  },
  characteristics: {
    children: { value: 4, text: 'A patient playmate, as long as he can rest when he’s out of breath.' },
    learning: { value: 3, text: 'Understands quickly, and then thinks about it.' },
    exercise: { value: 2, text: 'Several short walks, in the cool hours.' },
    grooming: { value: 2, text: 'An easy coat, but the folds want drying every day.' },
    alone: { value: 1, text: 'Bred for company, and he takes it seriously.' },
  },
  mixes: [
    { id: 1401, name: 'French Bulldog and Beagle mix', other: 'Beagle', picture: 'beagle-red' },
    { id: 1402, name: 'French Bulldog and Poodle mix', other: 'Poodle' },
  ],
  temperament: `Cheerful, devoted and a little stubborn. He makes friends in the elevator, follows you to the bathroom, and sulks when the suitcase comes out.`,
  barking: `Rarely. Instead he grunts, snorts and sighs. A new sound while breathing is a reason to see a vet.`,
  votes: {
    children: { yes: 203, no: 21 },
    pets: { yes: 148, no: 49 },
    voice: { yes: 31, no: 190 },
    alone: { yes: 34, no: 181 },
  },
  training: `Two minutes at a time, with a good reward and a sense of humor. Use a harness: nothing should press on his throat.`,
  exercise:
    'Four short strolls rather than one long march. Above 70 °F he walks in the morning and at night only.',
  energy: { level: 1, text: 'Short bursts, long naps' },
  nutrition: `Every extra pound makes breathing harder, so keep him slim. Small portions from a shallow bowl are easier to eat with a flat face.`,
  dailyConsumption: 'Two or three small, weighed meals',
  preventiveCare: `- Wipe and dry the folds of his face every day
- Have his airways judged by a vet when he’s one year old
- Lift him with both arms: his back is delicate
- No swimming without a life vest; most of them sink`,
  health: `**Go to a clinic at once** if his tongue or gums turn bluish, if he struggles for air, or if he can’t use his hind legs. For many an operation that widens the airways changes their life.`,
  lifeSpan: '9 to 11 years',
  conditions: [
    {
      name: 'Narrow airways',
      description: 'Loud breathing, gagging, no stamina. Worse in heat; an operation often helps.',
      risk: 2,
      cost: 3800,
    },
    {
      name: 'Slipped disc',
      description: 'Back pain or weak hind legs, sometimes from one hour to the next.',
      risk: 2,
      cost: 5600,
    },
    {
      name: 'Inflamed skin folds',
      description: 'Damp folds itch and smell. Keep them clean and dry.',
      risk: 2,
      cost: 160,
    },
    { name: 'Ear infection', description: 'Narrow ear canals get sore easily.', risk: 1, cost: 190 },
  ],
  curiosities: `- Lace makers from England took the first ones along when they moved to France.
- Most can’t swim at all.
- They’re often born by cesarean, because of their big heads.`,
  coat: `Short, smooth and soon wiped clean. What takes time are the folds: a damp cloth, then a dry one.`,
  coatLength: 'Short',
  grooming: 'Brush once a week, folds daily',
  shedding: `A little all year round.`,
  history: `In the 19th century small bulldogs came with English workers to Normandy and Paris. Shopkeepers loved them, artists painted them, and soon they sat in every café. The bat ears were an accident that everybody wanted to keep.`,
  resources: `Choose parents with open nostrils who can run around without wheezing. If a seller says that snoring is normal, keep looking.`,
  names: { female: ['Olive', 'Truffle', 'Coco', 'Margot'], male: ['Gus', 'Pascal', 'Bruno', 'Pickle'] },
  similar: ['beagle'],
  articles: ['when-it-is-too-hot', 'getting-used-to-being-alone', 'is-my-dog-too-heavy'],
  questions: { behavior: [222], nutrition: [224], health: [231, 237] },
};
