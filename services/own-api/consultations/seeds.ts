import { people } from '../../seeds/people.ts';

const { emma, hannah } = people;

/** What owners and experts have written to each other, the oldest first. */
export const consultations = [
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
    id: 401,
    owner: emma.id,
    expert: hannah.id,
    status: 3,
    title: 'Biscuit ate a grape',
    description: 'He found one grape under the table about an hour ago. He seems fine. Do I need to worry?',
    hoursAgo: 2,
    said: [
      { by: hannah.id, msg: 'Hi Emma! Good that you ask at once. How much does Biscuit weigh?' },
      { by: emma.id, msg: '31 kilos. It was a small one.' },
      { by: hannah.id, msg: 'Has he thrown up, or does he drink more than usual?' },
    ],
  },
];
