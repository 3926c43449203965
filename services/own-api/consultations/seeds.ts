import { people } from '../../seeds/people.ts';

const { emma, daniel, hannah } = people;

/** The consultations that exist at the start, the oldest first. `said` has the messages that follow the description. */
export const consultations = [
  {
    id: 405,
    owner: emma.id,
    status: 8,
    title: 'Can Olive fly with us?',
    description: 'We fly to Denver in June. Is that too much for a cat who hates her carrier?',
    hoursAgo: 24 * 75,
    said: [],
  },
  {
    id: 402,
    owner: emma.id,
    expert: hannah.id,
    status: 9,
    rate: 5,
    title: 'Olive scratches her ears',
    description: 'She has been scratching both ears since the weekend, and there is something dark inside.',
    hoursAgo: 24 * 40,
    said: [
      {
        by: hannah.id,
        msg: 'Dark crumbs in both ears are most often mites. Your vet can tell with one look, and a few drops end it.',
      },
      { by: emma.id, msg: 'It was mites. She is purring again, thank you!' },
    ],
  },
  {
    id: 403,
    owner: emma.id,
    expert: hannah.id,
    status: 7,
    title: 'Biscuit limps after the park',
    description: 'He ran with other dogs for an hour, and now he puts less weight on his left back leg.',
    hoursAgo: 24 * 6,
    said: [
      { by: hannah.id, msg: 'Does he let you touch the paw? Please look between his toes first.' },
      { by: emma.id, msg: 'There was a thorn! It is out, and he walks normally again.' },
      { by: hannah.id, msg: 'Well done. Rinse it with lukewarm water, and keep him from licking it today.' },
    ],
  },
  {
    id: 401,
    owner: emma.id,
    expert: hannah.id,
    status: 3,
    title: 'Biscuit ate a grape',
    description: 'He found one grape under the table about an hour ago. He seems fine. Do I need to worry?',
    hoursAgo: 2,
    said: [
      { by: hannah.id, msg: 'Hi Emma! Good that you ask at once. How much does Biscuit weigh?' },
      { by: emma.id, msg: '24 pounds. It was a small one.' },
      { by: hannah.id, msg: 'Has he thrown up, or does he drink more than usual?' },
    ],
  },
  {
    id: -1,
    owner: daniel.id,
    demo: true,
    status: 9,
    rate: 5,
    title: 'This is how it works',
    description: 'My puppy has hiccups after every meal. Is that bad?',
    hoursAgo: 1.5,
    said: [
      { by: hannah.id, msg: 'Not at all! Most puppies have them when they eat fast. How old is she?' },
      { by: daniel.id, msg: 'Ten weeks.' },
      { by: hannah.id, msg: 'Then give her smaller meals, and a slow bowl. She will outgrow it.' },
    ],
  },
  {
    id: 404,
    owner: daniel.id,
    status: 2,
    title: 'My neighbor’s dog sneezes',
    description:
      'I watch her this week, and she has sneezed since this morning. She eats and plays as always.',
    hoursAgo: 1,
    said: [],
  },
];
