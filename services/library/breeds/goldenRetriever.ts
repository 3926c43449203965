/*
 * Defines the profile of one sporting breed as pure data: identity and pictures first, then looks,
 * costs, character, care, health and links to related content. Property order has no effect on
 * type checking, but the order inside the arrays is kept for whoever iterates over them. The type
 * import leaves no trace at run time, so values that come in from elsewhere, such as JSON, would
 * get no check from it. Slugs and question ids tie the profile to records defined elsewhere, and
 * several of them are shared with other breeds, so renaming or renumbering one affects more than
 * this profile.
 */
import type { Breed } from './breed.ts';

/**
 * Lists such as `preventiveCare` and `curiosities` are template literals because they need real
 * line breaks: each Markdown item has to start on its own line. Their lines begin at the left
 * margin since indentation would become part of the text, and a backtick or `${` in the prose
 * would need escaping. The first colour uses the same picture as the breed itself, so the two
 * should change together. Question 237 also appears under the Beagle and the French Bulldog, and
 * 235 under the Border Collie. In `size`, `[24, 70]` means 24 inches and 70 pounds, the weight
 * that the training text also mentions.
 */
export const goldenRetriever: Breed = {
  id: 15,
  slug: 'golden-retriever',
  name: 'Golden Retriever',
  petType: 'dog',
  group: 'sporting',
  picture: 'golden-retriever',
  outdoors: 'golden-retriever-outdoors',
  expert: 'hannah',
  keywords: ['golden retriever', 'family dog', 'water'],
  summary: 'Soft-hearted, wet more often than dry, and happiest with something in his mouth.',
  introduction: `A Golden brings you a shoe when you come home, and means it as a present. He’s kind, calm indoors and easy to teach.

**He needs people around him.** In a family with time for long walks he’s close to perfect; in an empty house he’s lost.`,
  origin: 'Scotland',
  otherNames: 'Golden',
  appearance: `Strong and well balanced, with a broad head and friendly dark eyes. The coat is water-repellent, straight or wavy, with feathers on legs, chest and tail.`,
  colours: [
    { name: 'Golden', picture: 'golden-retriever' },
    { name: 'Light golden', picture: 'golden-retriever-pale' },
    { name: 'Dark golden', picture: 'golden-retriever-dark' },
  ],
  size: { text: 'A large dog who thinks that he fits on your lap.', female: [22, 60], male: [24, 70] },
  costs: {
    text: 'Large dogs eat more, and their medicines are measured by weight. Plan a reserve for joints and skin.',
    vet: 420,
    grooming: 310,
    emergencies: 0,
    food: 780,
    others: 290,
  },
  characteristics: {
    children: { value: 5, text: 'Tireless and gentle. Small children only need to be safe from his tail.' },
    learning: { value: 5, text: 'Learns fast and gladly, also new things at ten years of age.' },
    exercise: { value: 4, text: 'Two hours a day, some of it in water if he may choose.' },
    grooming: { value: 4, text: 'A thorough brush several times a week, daily in spring and fall.' },
    alone: { value: 2, text: 'Half a working day at most, after a long time of practice.' },
  },
  mixes: [
    { id: 1501, name: 'Golden Retriever and Poodle mix', other: 'Poodle', picture: 'golden-retriever-pale' },
    { id: 1502, name: 'Golden Retriever and Beagle mix', other: 'Beagle', picture: 'beagle-lemon' },
  ],
  temperament: `Open, patient and without malice. Goldens like strangers, so don’t expect a guard. Harsh words hurt them for hours; a calm “no” is enough.`,
  barking: `Seldom, and then mostly for joy. A Golden who barks a lot is bored or left alone too much.`,
  votes: {
    children: { yes: 264, no: 5 },
    pets: { yes: 241, no: 14 },
    voice: { yes: 42, no: 176 },
    alone: { yes: 73, no: 138 },
  },
  training: `He loves to carry things: use it. Let him fetch by name, hold, and give back. Practise polite greetings early, since seventy pounds of joy can knock over a grandmother.`,
  exercise:
    'Swimming is ideal, as it spares his joints. While he’s growing, no long runs, and no stairs by the dozen.',
  energy: { level: 3, text: 'Lively outside, calm inside' },
  nutrition: `Puppies of large breeds have to grow slowly, so choose a food made for them. Grown Goldens gain weight easily, above all after neutering.`,
  dailyConsumption: 'Two meals, with a rest after each; the amount depends on weight and work',
  preventiveCare: `- Have hips and elbows checked in the first two years
- Stroke him all over once a month, and show every new lump to a vet
- Dry ears and coat after swimming
- Keep him slim: it’s the best thing for his joints`,
  health: `The breed has more tumors than others, and treatment works best early. Go to a vet with any lump that grows, and at once if he collapses, has pale gums or a suddenly round belly.`,
  lifeSpan: '10 to 12 years',
  conditions: [
    {
      name: 'Hip dysplasia',
      description:
        'The joint doesn’t fit well. He’s stiff after resting, or hops like a rabbit when he runs.',
      risk: 2,
      cost: 3900,
    },
    {
      name: 'Skin allergy',
      description: 'Itching paws, ears and belly, often from spring on.',
      risk: 2,
      cost: 540,
    },
    {
      name: 'Tumors',
      description: 'Have every lump looked at. Many are harmless; a vet can tell.',
      risk: 2,
      cost: 5200,
    },
    {
      name: 'Underactive thyroid',
      description: 'Tired, heavier, thin fur. Well treated with tablets.',
      risk: 1,
      cost: 380,
    },
  ],
  curiosities: `- Retrievers carry so softly that many can bring you a raw egg in one piece.
- Their coat gets a shade darker until they’re about three.
- They’re among the most common guide dogs.`,
  coat: `A dense undercoat below long, water-repellent hair. Brush down to the skin, above all behind the ears and on the “trousers”, where knots begin. Never shave it.`,
  coatLength: 'Medium to long',
  grooming: 'Three times a week',
  shedding: `A lot, and twice a year much more. A vacuum cleaner for pet hair isn’t a luxury.`,
  history: `In the 1860s a Scottish landowner looked for a dog who would bring birds out of cold rivers. He crossed a yellow retriever with water spaniels, and wrote down every litter. That’s why we know so well where the Golden comes from.`,
  resources: `Ask breeders for hip, elbow, heart and eye tests of both parents, in writing. A good breeder asks you at least as many questions.`,
  names: { female: ['Honey', 'Willow', 'Tilda', 'Amber'], male: ['Barley', 'Finn', 'Moss', 'Sunny'] },
  similar: ['border-collie', 'beagle'],
  articles: ['is-my-dog-too-heavy', 'bath-day-without-drama', 'when-it-is-too-hot'],
  questions: { behavior: [222], nutrition: [224, 235], health: [231, 237] },
};
