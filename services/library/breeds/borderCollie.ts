/*
 * Describes one herding breed as a constant that is built once, when the module is first loaded,
 * and then shared by all importers. The compiler compares it with the common breed type: a missing
 * section, an unknown picture name or a rating outside 1 to 5 stops the type check. The keys of
 * `characteristics` and `votes` come from tables in the imported module, so a key added there must
 * be answered here as well. Relations to other breeds, articles and questions are stored as slugs
 * and ids rather than imports, which keeps the breed modules free of circular dependencies.
 */
import type { Breed } from './breed.ts';

/**
 * A high rating means much of something, not something good: `exercise` at 5 stands for hours
 * every day, and `alone` at 2 lies near the end called “Suffers soon”. The votes use some of the
 * same keys but are separate counts; `alone` has 39 yes among 191, about 20 percent. The second
 * mix has no `picture`, which the type allows, so readers must cope with `undefined` there.
 * `similar` works in one direction only: this breed names `beagle`, but the Beagle's list doesn't
 * name it back. Costs are dollars per year and add up to 350 + 140 + 0 + 520 + 460 = 1470.
 */
export const borderCollie: Breed = {
  id: 13,
  slug: 'border-collie',
  name: 'Border Collie',
  petType: 'dog',
  group: 'herding',
  picture: 'border-collie',
  outdoors: 'border-collie-outdoors',
  expert: 'tomas',
  keywords: ['border collie', 'herding dog', 'dog sports'],
  summary: 'The quickest mind among dogs. Give it work, or it will find some.',
  introduction: `A Border Collie knows that you’re going for a walk before you do. He learns a trick in five minutes, and a bad habit in three.

**He isn’t a dog to have on the side.** With people who enjoy training and the outdoors he’s a partner like no other.`,
  origin: 'The border country of England and Scotland',
  otherNames: 'Working Collie',
  appearance: `Medium-sized, light on his feet, with a low, creeping walk when he concentrates. His stare, the “eye”, is what moves the sheep.`,
  colours: [
    { name: 'Black and white', picture: 'border-collie' },
    { name: 'Red and white', picture: 'border-collie-red' },
    { name: 'Blue-grey and white', picture: 'border-collie-grey' },
  ],
  size: { text: 'An athlete: lean, and heavier than he looks.', female: [19, 38], male: [21, 45] },
  costs: {
    text: 'He eats little for what he does. Courses, toys and fuel for trips to the country add up.',
    vet: 350,
    grooming: 140,
    emergencies: 0,
    food: 520,
    others: 460,
  },
  characteristics: {
    children: { value: 3, text: 'Fine with calm, older children. He may try to herd the running ones.' },
    learning: { value: 5, text: 'Nobody learns faster. Nobody notices your mistakes faster either.' },
    exercise: { value: 5, text: 'Two hours and more, and a task for his head every day.' },
    grooming: { value: 3, text: 'A good brush twice a week.' },
    alone: { value: 2, text: 'Only when he’s tired and content.' },
  },
  mixes: [
    {
      id: 1301,
      name: 'Border Collie and Australian Shepherd mix',
      other: 'Australian Shepherd',
      picture: 'border-collie-grey',
    },
    { id: 1302, name: 'Border Collie and Labrador mix', other: 'Labrador Retriever' },
  ],
  temperament: `Sensitive, serious about his work and devoted to one or two people. Loud places tire him. What he needs most is something that few expect: **learning to do nothing**.`,
  barking: `Some bark while they work, many at bikes and joggers. It’s herding with the voice. Reward him for looking at you instead.`,
  votes: {
    children: { yes: 96, no: 74 },
    pets: { yes: 121, no: 58 },
    voice: { yes: 97, no: 88 },
    alone: { yes: 39, no: 152 },
  },
  training: `Short, exact and friendly. End while he wants more. From the first week teach him to settle on a blanket, for he won’t find the off switch by himself.`,
  exercise:
    'Hiking, agility, nose work or sheep. Endless ball throwing makes him fit and restless; better let him think.',
  energy: { level: 3, text: 'More than you have' },
  nutrition: `On busy days he needs clearly more than on quiet ones. Feed him after work, not before, and wait an hour until the next run.`,
  dailyConsumption: 'Two meals, adjusted to the work of the week',
  preventiveCare: `- A gene test tells which medicines he can’t take; ask your vet
- Check paws and claws after long runs
- Warm him up before sports
- Have his eyes examined every other year`,
  health: `Strong and hardy. Some carry a gene that makes certain medicines dangerous, worming tablets among them, so **tell every vet his breed**. A seizure that lasts longer than five minutes is an emergency.`,
  lifeSpan: '12 to 15 years',
  conditions: [
    {
      name: 'Sensitivity to some medicines',
      description: 'A change in one gene lets them into the brain. A simple test tells.',
      risk: 1,
      cost: 90,
    },
    {
      name: 'Epilepsy',
      description: 'Seizures, often from two years on. Most dogs live well with tablets.',
      risk: 1,
      cost: 700,
    },
    {
      name: 'Hip dysplasia',
      description: 'Stiffness after rest. Ask for the parents’ results.',
      risk: 1,
      cost: 3600,
    },
    {
      name: 'Eye disease of collies',
      description: 'Inborn and mostly mild; puppies can be tested at seven weeks.',
      risk: 0,
      cost: 240,
    },
  ],
  curiosities: `- One Border Collie learned the names of more than a thousand toys.
- Shepherds guide them by whistle, from half a mile away.
- Their stare alone can stop a ram.`,
  coat: `Two kinds: smooth, or rough with a mane. Both dry quickly and drop mud by themselves. Brush out the undercoat before it mats behind the ears.`,
  coatLength: 'Short to medium',
  grooming: 'Twice a week',
  shedding: `Moderate, with two strong weeks in spring and in fall.`,
  history: `For centuries farmers on the hills between England and Scotland kept the dogs who worked best, whatever they looked like. Nearly all of today’s Border Collies go back to a quiet, gifted dog who was born there in 1893.`,
  resources: `If sheep are far away, look for a club that does agility or nose work, and visit it before you bring home a puppy.`,
  names: { female: ['Fern', 'Skye', 'Wren', 'Isla'], male: ['Flint', 'Ridge', 'Angus', 'Jasper'] },
  similar: ['golden-retriever', 'beagle'],
  articles: ['how-to-remove-a-tick', 'getting-used-to-being-alone', 'brushing-a-dogs-teeth'],
  questions: { behavior: [228], nutrition: [235], health: [227, 236] },
};
