/** A question about the pet's body, which owners answer by looking and touching. */
interface BodyQuestion {
  question: string;
  description: string;
  /** Three answers in this order: too thin, ideal, too heavy. The result page shows the assessment of the chosen answer. */
  answers: [answer: string, assessment: string][];
}

const ofDogs: BodyQuestion[] = [
  {
    question: 'Can you feel your dog’s ribs?',
    description: 'Lay both palms on the chest, thumbs along the back, and stroke gently.',
    answers: [
      ['Yes, and I can see them, too', 'The ribs stand out: there is hardly any fat over them.'],
      ['Yes, each one, under a thin layer', 'The ribs are easy to feel under a thin layer.'],
      ['Barely, I have to press', 'The ribs hide under a thick layer.'],
    ],
  },
  {
    question: 'Does your dog have a waist?',
    description: 'Let your dog stand, and look down on the back. Long fur? Smooth it down with your hands.',
    answers: [
      ['A very narrow one, like an hourglass', 'The waist is very narrow, seen from above.'],
      ['Yes, a gentle curve behind the ribs', 'There is a gentle waist behind the ribs.'],
      ['No, the back is straight or round', 'There is no waist, seen from above.'],
    ],
  },
  {
    question: 'How does the belly line run?',
    description: 'Kneel down beside your dog and look at the line from the chest to the hind legs.',
    answers: [
      ['It rises steeply', 'The belly is drawn up steeply.'],
      ['It rises a little', 'The belly rises gently towards the hind legs.'],
      ['It runs level or hangs down', 'The belly runs level or hangs down.'],
    ],
  },
];

const ofCats: BodyQuestion[] = [
  {
    question: 'Can you feel your cat’s ribs?',
    description: 'Stroke along both sides of the chest with flat fingers, best while your cat is standing.',
    answers: ofDogs[0]!.answers,
  },
  {
    question: 'Does your cat have a waist?',
    description: 'Look down on your standing cat. Long fur? Smooth it down with your hands.',
    answers: ofDogs[1]!.answers,
  },
  {
    question: 'How does the belly line run?',
    description:
      'Look from the side. A small loose flap of skin that swings is normal in cats; a firm, full one is fat.',
    answers: ofDogs[2]!.answers,
  },
];

/** Returns the questions about dogs and cats as the app receives them. `videos` is the start of the videos' addresses. */
export function questionsFor(videos: string): object[] {
  const types = [
    { pet_type: 2, firstId: 1, list: ofDogs },
    { pet_type: 1, firstId: 10, list: ofCats },
  ];
  return types.flatMap(({ pet_type, firstId, list }) =>
    list.map(({ question, description, answers }, index) => ({
      pet_type,
      question,
      description,
      video_link: `${videos}/${pet_type}/${index + 1}`,
      hwt_answers: answers.map(([answer, assessment], position) => ({
        id: firstId + 3 * index + position,
        answer,
        assessment,
      })),
    })),
  );
}
