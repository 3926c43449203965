import { draw } from '../../seeds/drawings.ts';
import { people } from '../../seeds/people.ts';
import type { Uploads } from '../../uploads/state.ts';
import type { NewPet } from './state.ts';

/** Emma's two: a beagle who eats everything, and a cat who watches him do it. */
export const seeds = (uploads: Uploads): NewPet[] => [
  {
    id: 301,
    owner: people.emma.id,
    name: 'Biscuit',
    bio: 'Found half a sandwich behind the sofa in 2021 and has checked there every day since.\nAfraid of the vacuum cleaner and of nothing else.',
    vet_data_id: 7301,
    birthday: '2019-05-14',
    type: 2,
    breed: 12,
    gender: 0,
    neutered: 1,
    weight: 24,
    picture: draw(uploads, 'biscuit'),
    photos: [
      { id: 901, picture: draw(uploads, 'biscuit-at-the-beach') },
      { id: 902, picture: draw(uploads, 'biscuit-and-olive') },
    ],
  },
  {
    id: 302,
    owner: people.emma.id,
    name: 'Olive',
    bio: 'Runs the household from the window sill.',
    birthday: '2021-08-02',
    type: 1,
    breed: 21,
    gender: 1,
    neutered: 1,
    weight: 9,
    picture: draw(uploads, 'olive'),
    photos: [{ id: 903, picture: draw(uploads, 'olive-at-the-window') }],
  },
];
