/*
 * Describes one cat breed as a constant, with no functions and nothing computed. The breeds index
 * imports the object and puts it into its list, so each reader of that list shares this one
 * instance, and changing a field at runtime would change it for all of them. Numbers such as
 * costs, votes and ratings are stored raw, and sums or percentages are left to whoever reads them.
 * Other records are named by slug or number instead of being imported, which keeps the breed files
 * free of circular imports. The type import below vanishes when the code is compiled.
 */
import type { Breed } from './breed.ts';

/**
 * The slug is also written in the `similar` list of the Siamese, so rename both together. The id
 * of a mix is the breed's id times 100 plus a running number: 22 * 100 + 1 = 2201. Both picture
 * keys occur twice, the silver one under `colours` and `mixes`. Votes need a total per question,
 * as not everybody answered all of them: `children` has 176 + 9 = 185 votes, so 95 percent yes,
 * while `alone` has 88 + 79 = 167. The cost items add up to 1400. Keep list lines in the backtick
 * texts at the left margin, since indentation becomes part of the Markdown.
 */
export const maineCoon: Breed = {
  id: 22,
  slug: 'maine-coon',
  name: 'Maine Coon',
  petType: 'cat',
  group: 'longhair',
  picture: 'maine-coon',
  outdoors: 'maine-coon-outdoors',
  expert: 'hannah',
  keywords: ['maine coon', 'large cat', 'long hair'],
  summary: 'A giant with a small voice: sociable, playful, and dressed for the snow.',
  introduction: `A Maine Coon looks like a little lynx and behaves like a good neighbor. She wants to be in the same room as you, though not necessarily on your lap.

**She needs room and company.** Two of them in a home with a secured balcony are happier than one who waits all day.`,
  origin: 'Maine, on the American east coast',
  otherNames: 'Coon cat',
  appearance: `Long and muscular, with tufted ears, a ruff, snowshoe paws and a tail as long as her body. She grows until she’s four.`,
  colours: [
    { name: 'Brown tabby', picture: 'maine-coon' },
    { name: 'Silver tabby', picture: 'maine-coon-silver' },
  ],
  size: {
    text: 'The largest of the common breeds; males weigh up to twice as much as other cats.',
    female: [12, 12],
    male: [15, 18],
  },
  costs: {
    text: 'Everything has to be a size larger, the litter box, the cat tree and the vet’s bill.',
    vet: 390,
    grooming: 120,
    emergencies: 0,
    food: 610,
    others: 280,
  },
  characteristics: {
    children: { value: 5, text: 'Calm and patient. She leaves when it gets too loud.' },
    learning: { value: 4, text: 'Many fetch, and open doors.' },
    exercise: { value: 3, text: 'Two good rounds of play a day, and something to climb.' },
    grooming: { value: 4, text: 'A wide comb two or three times a week.' },
    alone: { value: 3, text: 'Well, if there’s a second cat.' },
  },
  mixes: [
    {
      id: 2201,
      name: 'Maine Coon and Domestic Shorthair mix',
      other: 'Domestic Shorthair',
      picture: 'maine-coon-silver',
    },
  ],
  temperament: `Friendly to people, cats and sensible dogs. She grows up late and stays playful for life. Water fascinates her: don’t be surprised to find her paw in your glass.`,
  barking: `Instead of meowing she chirps and trills, mostly at birds behind the window and at you, when dinner is late.`,
  votes: {
    children: { yes: 176, no: 9 },
    pets: { yes: 168, no: 17 },
    voice: { yes: 92, no: 81 },
    alone: { yes: 88, no: 79 },
  },
  training: `Use a clicker and small bits of meat. She learns to sit, to fetch, and to step into her carrier, which your vet will love.`,
  exercise: 'Sturdy shelves, a feather on a string, boxes. A tree for ordinary cats tips over under her.',
  energy: { level: 2, text: 'Playful in the morning and at dusk' },
  nutrition: `She needs much animal protein while she grows, which takes years. Wet food helps her to drink enough. Long fur hides extra weight: feel her ribs.`,
  dailyConsumption: 'Three or four small meals, mostly wet food',
  preventiveCare: `- Ultrasound of the heart every one to two years
- Ask breeders for a gene test of both parents
- Check armpits and belly for knots
- Brush her teeth, or have them cleaned by a vet`,
  health: `The heart is her weak spot. **Breathing with an open mouth, or hind legs that suddenly fail and feel cold, are an emergency.** Don’t wait for the morning.`,
  lifeSpan: '11 to 14 years',
  conditions: [
    {
      name: 'Thickened heart muscle',
      description: 'Runs in families and shows late. An ultrasound finds it early.',
      risk: 2,
      cost: 880,
    },
    {
      name: 'Hip dysplasia',
      description: 'She jumps less, or climbs where she used to leap.',
      risk: 1,
      cost: 2400,
    },
    { name: 'Sore gums', description: 'Bad breath, drooling, leaves dry food.', risk: 1, cost: 720 },
  ],
  curiosities: `- The fur between her toes works like snowshoes.
- She uses her tail as a blanket.
- No, her ancestors weren’t raccoons, though people believed it for a long time.`,
  coat: `Silky, longer on belly and legs, and nearly waterproof. Comb from the tips to the skin. Cut out a knot only with a comb between scissors and skin.`,
  coatLength: 'Long',
  grooming: 'Two or three times a week',
  shedding: `Moderate, and heavy in spring. Daily combing then also prevents hairballs.`,
  history: `Ships brought long-haired cats to New England, where they met hardy farm cats and cold winters. The ones with the warmest coats stayed. By the 1860s farmers showed them off at fairs.`,
  resources: `Kittens should stay with their mother for at least twelve weeks. Ask to see both parents and their heart exams.`,
  names: { female: ['Freya', 'Saga', 'Hazel', 'Luna'], male: ['Bjorn', 'Moose', 'Odin', 'Barnaby'] },
  similar: ['siamese'],
  articles: ['a-litter-box-your-cat-likes', 'carrier-without-tears', 'how-to-read-a-food-label'],
  questions: { behavior: [234, 226], nutrition: [235], health: [225, 227] },
};
