import { draw } from '../../seeds/drawings.ts';
import { people } from '../../seeds/people.ts';
import { drawScene } from '../../uploads/scenes.ts';
import type { Uploads } from '../../uploads/state.ts';
import type { NewPet } from './state.ts';

/** The pets that exist at the start: first two without a wellness plan, then those whose owners have one. */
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
  {
    id: 311,
    owner: people.nina.id,
    name: 'Maple',
    birthday: '2017-10-03',
    type: 2,
    breed: 15,
    gender: 1,
    neutered: 1,
    weight: 62,
    picture: drawScene(uploads, 'golden-retriever-dark'),
  },
  {
    id: 312,
    owner: people.nina.id,
    name: 'Figaro',
    birthday: '2022-03-21',
    type: 1,
    breed: 21,
    gender: 0,
    neutered: 1,
    weight: 11,
    picture: drawScene(uploads, 'cat-nap'),
  },
  {
    id: 313,
    owner: people.omar.id,
    name: 'Pepper',
    birthday: '2023-06-30',
    type: 2,
    breed: 17,
    gender: 1,
    weight: 38,
    picture: drawScene(uploads, 'bath-day'),
  },
];
