/*
 * Holds the complete profile of one dog breed as a single constant, with no functions and no
 * state. The type import is erased on compilation, so this module loads nothing at run time and
 * the shape is checked only by the compiler. Ratings, votes, costs and conditions are plain
 * numbers beside their texts, while the longer texts are Markdown in template literals. Links to
 * other content are bare slugs and question ids, which whoever reads the profile has to look up.
 * Nothing here freezes the object, so code that changes it changes it for every importer.
 */
import type { Breed } from './breed.ts';

/**
 * The annotation lets TypeScript read `[14, 22]` as the tuple of 14 inches and 22 pounds; swapping
 * the two would still compile. Votes are counts, not percentages, and each statement has its own
 * total: `children` has 188 + 12 = 200 votes, so 94 percent yes, but `pets` has only 185.
 * `similar`, `articles` and `questions` are typed as plain strings and numbers, so a misspelled
 * slug or wrong id compiles too. The other three breeds list `beagle` under `similar`, so a new
 * slug has to be carried over there. Mix ids follow the breed id: 12 gives 1201 and 1202.
 */
export const beagle: Breed = {
  id: 12,
  slug: 'beagle',
  name: 'Beagle',
  petType: 'dog',
  group: 'hounds',
  picture: 'beagle',
  outdoors: 'beagle-outdoors',
  expert: 'tomas',
  keywords: ['beagle', 'hound', 'family dog'],
  summary: 'A cheerful nose on four short legs: friendly with everyone, and always hungry.',
  introduction: `A Beagle greets the mail carrier like an old friend and the dustbin like a treasure chest. He’s gentle, sturdy and easy to live with, as long as you accept that **his nose decides where the walk goes**.

He fits people who like being outdoors and can laugh about a stolen sandwich.`,
  origin: 'England',
  otherNames: 'English Beagle',
  appearance: `Compact and strong, with a square build, long round ears and dark eyes that nobody can say no to. The tail stands up and ends in white, so that hunters could see it in tall grass.`,
  colours: [
    { name: 'Brown and white', picture: 'beagle' },
    { name: 'Lemon and white', picture: 'beagle-lemon' },
    { name: 'Red and white', picture: 'beagle-red' },
  ],
  size: {
    text: 'Small enough to be carried, heavy enough to pull you into a hedge.',
    female: [14, 22],
    male: [15, 25],
  },
  costs: {
    text: 'A healthy grown Beagle costs about as much as a gym membership, and gets you out of the house more often.',
    vet: 340,
    grooming: 90,
    emergencies: 0,
    food: 420,
    others: 260,
  },
  characteristics: {
    children: { value: 5, text: 'Patient and robust. Teach children to leave him alone while he eats.' },
    learning: { value: 3, text: 'Clever, but easily called away by a smell. Food brings him back.' },
    exercise: { value: 4, text: 'An hour and a half a day, with plenty of sniffing.' },
    grooming: { value: 2, text: 'A rubber brush once a week, and a look into the ears.' },
    alone: {
      value: 2,
      text: 'Bred for the pack. He learns to be alone slowly, and tells the neighbors until then.',
    },
  },
  mixes: [
    { id: 1201, name: 'Beagle and Golden Retriever mix', other: 'Golden Retriever', picture: 'beagle-lemon' },
    { id: 1202, name: 'Beagle and Border Collie mix', other: 'Border Collie', picture: 'border-collie-red' },
  ],
  temperament: `Sunny, curious and hardly ever in a bad mood. Beagles get along with nearly everybody, other dogs included. With cats they grow up with, it works well; a strange rabbit is another matter.`,
  barking: `He has three voices: a bark, a howl, and a long *baying* when he has found a trail. Much of it can be channeled, none of it switched off. In a thin-walled apartment, start practising early.`,
  votes: {
    children: { yes: 188, no: 12 },
    pets: { yes: 154, no: 31 },
    voice: { yes: 171, no: 22 },
    alone: { yes: 58, no: 117 },
  },
  training: `Keep it short, cheerful and edible. Coming when called is the most important lesson and the hardest: practise it on a long line for a year, and leave the line on wherever there’s game.`,
  exercise:
    'Two good walks a day, and nose games in between. Ten minutes of searching for hidden snacks tire him as much as half an hour of running.',
  energy: { level: 3, text: 'Ready for everything, until the evening' },
  nutrition: `Beagles don’t know when they’ve had enough, and extra weight is their most common health problem. Weigh every meal, use part of it for training, and lock the pantry.`,
  dailyConsumption: 'Two measured meals; your vet works out the amount from his weight',
  preventiveCare: `- Weigh him once a month
- Look into his ears every week: they’re warm, closed and easily infected
- Brush his teeth daily
- Keep up protection against ticks, since he walks where they live`,
  health: `Beagles are healthy dogs on the whole. Watch his weight and his ears, and have his back seen to at once if he cries out when he’s lifted or his hind legs seem weak.`,
  lifeSpan: '12 to 15 years',
  conditions: [
    {
      name: 'Ear infection',
      description: 'Hanging ears let in little air. Red skin, a smell or head-shaking need a vet.',
      risk: 2,
      cost: 180,
    },
    {
      name: 'Overweight',
      description: 'Strains joints, heart and back, and is in your hands.',
      risk: 2,
      cost: 120,
    },
    {
      name: 'Slipped disc',
      description: 'Pain or weakness in the back legs. An emergency when he can’t get up.',
      risk: 1,
      cost: 4200,
    },
    {
      name: 'Epilepsy',
      description: 'Seizures, mostly between one and five years. Usually well controlled with tablets.',
      risk: 0,
      cost: 650,
    },
  ],
  curiosities: `- A Beagle’s nose holds some 220 million scent cells; ours five million.
- Many work at airports: they find an apple in a suitcase, and frighten nobody.
- The white tip of the tail is called a flag.`,
  coat: `Short, dense and made for rain. A rubber brush once a week keeps it shiny; a bath is only needed when he has found something dead.`,
  coatLength: 'Short',
  grooming: 'Once a week',
  shedding: `All year, a little more in spring. The hairs are short and like to settle in car seats.`,
  history: `Small hounds who hunted hares were known in England centuries ago; some were carried in saddlebags. The Beagle of today took shape in the 19th century, for hunters who followed on foot and wanted a dog that they could keep up with.`,
  resources: `Before you choose a puppy, meet his mother, and ask for the results of her eye and hip tests. Many grown Beagles also wait in shelters, and settle in quickly.`,
  names: { female: ['Maple', 'Clover', 'Juno', 'Pepper'], male: ['Biscuit', 'Rufus', 'Otis', 'Hobbit'] },
  similar: ['golden-retriever', 'french-bulldog'],
  articles: ['is-my-dog-too-heavy', 'getting-used-to-being-alone', 'how-to-remove-a-tick'],
  questions: { behavior: [228, 222], nutrition: [223, 224], health: [237] },
};
