import { newId, Records } from '../../records.ts';
import { draw } from '../../seeds/drawings.ts';
import { people } from '../../seeds/people.ts';
import type { Members, World } from '../../world.ts';
import type { Photo } from '../photos.ts';

declare module '../../world.ts' {
  interface World {
    pets: Pets;
  }
}

export const members: Members = {
  pets: createPets,
};

export interface Pet {
  id: number;
  /** The account that the pet belongs to. */
  owner: number;
  name: string;
  bio: string;
  /** "YYYY-MM-DD", or empty. */
  birthday: string;
  type: number;
  /** One of its type's breeds, or what the owner calls it. */
  breed: number | null;
  custom_breed: string;
  /** 0 male, 1 female. */
  gender: 0 | 1 | null;
  neutered: 0 | 1 | null;
  /** In pounds. */
  weight: number | null;
  picture: number | null;
  insurance: number | null;
  insurance_policy_number: string;
  photos: Photo[];
}

type NewPet = Partial<Pet> & Pick<Pet, 'owner' | 'name' | 'type'>;

export class Pets extends Records<Pet> {
  /** `insurerPicture` is the insurers' logo among the uploads. */
  constructor(readonly insurerPicture: number) {
    super();
  }

  override add(pet: NewPet): Pet {
    return super.add({
      id: newId(),
      bio: '',
      birthday: '',
      breed: null,
      custom_breed: '',
      gender: null,
      neutered: null,
      weight: null,
      picture: null,
      insurance: null,
      insurance_policy_number: '',
      photos: [],
      ...pet,
    });
  }

  ofOwner(owner: number): Pet[] {
    return this.list.filter((pet) => pet.owner === owner);
  }
}

/** Emma's two: a beagle who eats everything, and a cat who watches him do it. */
export function createPets({ uploads }: World): Pets {
  const pets = new Pets(draw(uploads, 'insurer'));
  pets.add({
    id: 301,
    owner: people.emma.id,
    name: 'Biscuit',
    bio: 'Found half a sandwich behind the sofa in 2021 and has checked there every day since.\nAfraid of the vacuum cleaner and of nothing else.',
    birthday: '2019-05-14',
    type: 1,
    breed: 12,
    gender: 0,
    neutered: 1,
    weight: 24,
    picture: draw(uploads, 'biscuit'),
    photos: [
      { id: 901, picture: draw(uploads, 'biscuit-at-the-beach') },
      { id: 902, picture: draw(uploads, 'biscuit-and-olive') },
    ],
  });
  pets.add({
    id: 302,
    owner: people.emma.id,
    name: 'Olive',
    bio: 'Runs the household from the window sill.',
    birthday: '2021-08-02',
    type: 2,
    breed: 21,
    gender: 1,
    neutered: 1,
    weight: 9,
    picture: draw(uploads, 'olive'),
    photos: [{ id: 903, picture: draw(uploads, 'olive-at-the-window') }],
  });
  return pets;
}
