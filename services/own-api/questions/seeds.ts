import type { SceneName } from '../../library/pictures/scenes.ts';
import { questions as library } from '../../library/questions.ts';
import { people } from '../../seeds/people.ts';
import type { NewAnswer, Question } from './state.ts';

/** A question that exists at the start, with its answers. */
interface Seed extends Partial<Pick<Question, 'owner' | 'specialty' | 'keywords' | 'pet' | 'petType'>> {
  id: number;
  question: string;
  daysAgo: number;
  answers: NewAnswer[];
  photos?: SeedPhoto[];
}

interface SeedPhoto {
  id: number;
  scene: SceneName;
  /** 1 for a photo of the owner, 3 for a picture that the editors chose. */
  visibility: 1 | 3;
}

interface Answered {
  id: number;
  question: string;
  specialty: number;
  keywords: string[];
  daysAgo: number;
  /** The id of the pet that the question is about, if it is one of the pets that exist at the start. */
  pet?: number;
  expert: number;
  answer: string;
  helpful: number;
  petType?: string;
  photos?: SeedPhoto[];
}

const { amara, tomas, hannah } = people;

/** Questions with exactly one answer. */
const answeredQuestions: Answered[] = [
  {
    id: 201,
    question: 'How do I know if my dog weighs too much?',
    specialty: 3,
    keywords: ['weight'],
    daysAgo: 12,
    pet: 301,
    expert: amara.id,
    answer:
      'Run your hands along the ribs. You should feel each one under a thin layer, as on the back of your hand, and see a waist from above.\n\nIf you have to press to find them, he is carrying too much. Cut the meals by a tenth, count the treats, and weigh him every two weeks. If nothing changes in two months, ask your vet to check his thyroid.',
    helpful: 64,
  },
  {
    id: 202,
    question: 'My puppy eats his stool. Is that dangerous, and how can I stop it?',
    specialty: 5,
    keywords: ['puppy'],
    daysAgo: 20,
    expert: tomas.id,
    answer:
      'It is common and mostly harmless in puppies. Clean up right away, trade it for a treat, and bring a sample to your vet if it goes on for weeks.\n\nDon’t scold him: many puppies then hurry to hide the evidence.',
    helpful: 41,
  },
  {
    id: 203,
    question: 'How much protein should my cat’s food have?',
    specialty: 3,
    keywords: ['protein'],
    daysAgo: 33,
    pet: 302,
    expert: amara.id,
    answer:
      'Cats live on meat. For a healthy adult look for at least 30 percent protein in dry food, with a named meat as the first ingredient.\n\nWith kidney disease the right amount is different, so ask your vet before you change anything.',
    helpful: 53,
  },
  {
    id: 204,
    question: 'My dog ate a piece of chocolate. What should I do now?',
    specialty: 2,
    keywords: ['chocolate', 'poisoning'],
    daysAgo: 3,
    expert: hannah.id,
    answer:
      'Call your vet or a poison hotline right away, and have his weight, the kind of chocolate and the amount ready. Dark chocolate is far more dangerous than milk chocolate.\n\nDon’t make him vomit unless they tell you to. Shaking, a racing heart or restlessness mean: go to the nearest clinic now.',
    helpful: 187,
  },
  {
    id: 205,
    question: 'My cat has been sneezing for three days. Does she need a vet?',
    specialty: 2,
    keywords: ['sneezing', 'cat flu'],
    daysAgo: 6,
    expert: hannah.id,
    answer:
      'If she eats, drinks and plays as always, you can watch her for a few more days. Wipe her nose with a damp cloth, and run a hot shower to give her some steam.\n\nHave her seen if she stops eating for a day, breathes through her mouth, or if what comes from her nose turns yellow or green.',
    helpful: 72,
  },
  {
    id: 206,
    question: 'Why does my dog scratch his ears all the time?',
    specialty: 6,
    keywords: ['ears', 'itching'],
    daysAgo: 9,
    photos: [{ id: 951, scene: 'ear-infection', visibility: 3 }],
    pet: 301,
    expert: hannah.id,
    answer:
      'Lift the ear and look. Red skin, dark crumbs or a strong smell point to an infection or mites, and both need drops from your vet.\n\nPlease don’t clean with cotton swabs: they push everything deeper. If the ear looks healthy and it happens every spring, an allergy is likely.',
    helpful: 95,
  },
  {
    id: 207,
    question: 'My new rescue hides under the bed. Should I take her out?',
    specialty: 5,
    keywords: ['rescue', 'fear'],
    daysAgo: 15,
    expert: tomas.id,
    answer:
      'No, let it be her place. Put water and food nearby, sit on the floor with a book, and let her decide when to come out.\n\nMost animals need about three days to calm down, three weeks to learn your days, and three months to feel at home.',
    helpful: 118,
  },
  {
    id: 208,
    question: 'How can I get my dog used to being alone?',
    specialty: 5,
    keywords: ['separation'],
    daysAgo: 27,
    expert: tomas.id,
    answer:
      'Start with seconds, not hours. Step out, come back before he worries, and make it boring. Add a minute only when the last one was easy.\n\nA chew toy that he gets only then helps a lot. If he howls or breaks things from the first minute, ask for help early: that is fear, not spite.',
    helpful: 83,
  },
  {
    id: 209,
    question: 'Can my guinea pig eat tomatoes?',
    specialty: 3,
    keywords: ['guinea pig', 'vegetables'],
    daysAgo: 40,
    expert: amara.id,
    answer:
      'Yes, a small slice of the ripe red fruit, once or twice a week. Leaves and stems are poisonous, so take them off first.\n\nHay stays the main meal, and a little bell pepper every day covers the vitamin C.',
    helpful: 29,
  },
  {
    id: 210,
    question: 'My 13-year-old dog is restless at night. Is it just his age?',
    specialty: 7,
    keywords: ['senior dog', 'sleep'],
    daysAgo: 18,
    expert: hannah.id,
    answer:
      'Often there is more behind it: pain, a full bladder, poor hearing, or a mind that mixes up day and night. All of them can be eased.\n\nNote for a week when he wakes and what he does then, and take the notes to your vet. A night light and a last short walk help many old dogs.',
    helpful: 104,
  },
  {
    id: 211,
    question: 'How do I brush the teeth of a cat who hates it?',
    specialty: 4,
    keywords: ['teeth'],
    daysAgo: 24,
    expert: hannah.id,
    answer:
      'Forget the brush for now. Let her lick cat toothpaste from your finger for a week, then touch one tooth, then two. Stop while she still likes it.\n\nNever use toothpaste for people. Bad breath or chewing on one side only means that her teeth need a vet first.',
    helpful: 47,
  },
  {
    id: 212,
    question: 'My old cat drinks much more than she used to. Should I worry?',
    specialty: 7,
    keywords: ['senior cat', 'thirst'],
    daysAgo: 5,
    expert: amara.id,
    answer:
      'It is worth a visit this week. In older cats more thirst is often the first sign of kidney disease, diabetes or an overactive thyroid, and all three are treated best when found early.\n\nBring a fresh urine sample if you can, and never take the water away.',
    helpful: 91,
  },
];

const otherQuestions: Seed[] = [
  {
    id: 250,
    question: 'We moved, and Olive stays under the bed. How long should I leave her alone?',
    specialty: 5,
    keywords: ['moving', 'hiding', 'stress'],
    daysAgo: 7,
    pet: 302,
    photos: [
      { id: 952, scene: 'cat-carrier', visibility: 1 },
      { id: 953, scene: 'cat-nap', visibility: 1 },
    ],
    answers: [
      {
        expert: tomas.id,
        helpful: 58,
        editorial: 1,
        answer: `Leave her the bed, and make one room hers. Most cats come out within **three to five days** when nobody pulls them out.

- Put food, water and her box in that room, far from each other
- Sit on the floor in the evening, read aloud, and don't look for her
- Open the door to the next room only when she asks for it

A blanket that smells of the old home helps more than a new toy.`,
      },
      {
        expert: hannah.id,
        helpful: 31,
        answer:
          'I agree with Tomás, with one limit: a cat who eats nothing for a whole day has to be seen by a vet, also when the move explains it.\n\nCount what is missing in her bowl in the morning. That tells you more than what you see of her.',
      },
    ],
  },
  {
    id: 251,
    question: 'My dog coughs after every walk, but never at home. Is it the leash?',
    specialty: 2,
    keywords: ['cough', 'leash'],
    daysAgo: 1,
    pet: 301,
    photos: [{ id: 954, scene: 'kennel-cough', visibility: 1 }],
    answers: [],
  },
  {
    id: 252,
    question: 'I would like to adopt a cat, but I work until six. Is that fair to her?',
    specialty: 5,
    keywords: ['adoption'],
    daysAgo: 0.1,
    owner: people.daniel.id,
    petType: 'cat',
    answers: [],
  },
];

const withAnswer = ({ expert, answer, helpful, ...asked }: Answered): Seed => ({
  ...asked,
  answers: [{ expert, answer, helpful }],
});

/** All questions that exist at the start. */
export const seeds: Seed[] = [
  ...answeredQuestions.map(withAnswer),
  ...library.map((question) => withAnswer({ ...question, expert: people[question.expert].id })),
  ...otherQuestions,
];

/** The experts' titles and short biographies, by the id of their account. */
export const bylines: Record<number, { title: string; short_bio: string }> = {
  [amara.id]: {
    title: 'Veterinarian',
    short_bio: 'Plans meals for pets who love food too much, and for those who have stopped eating.',
  },
  [tomas.id]: {
    title: 'Dog trainer',
    short_bio: 'Has lived with rescue dogs all his life, and learned from every one of them.',
  },
  [hannah.id]: {
    title: 'Veterinarian',
    short_bio: 'Small-animal vet at Riverside Animal Clinic. Cares about teeth, weight and worried owners.',
  },
};
