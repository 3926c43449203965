import { newId, Records } from '../../records.ts';
import { draw } from '../../seeds/drawings.ts';
import type { Members } from '../../world.ts';
import type { Photo } from '../photos.ts';
import { seeds } from './seeds.ts';

declare module '../../world.ts' {
  interface World {
    pets: Pets;
  }
}

export const members: Members = {
  pets: ({ uploads }) => {
    const pets = new Pets(draw(uploads, 'insurer'));
    for (const pet of seeds(uploads)) pets.add(pet);
    return pets;
  },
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
  /** The id of one of the breeds in `reference.ts`, or null. */
  breed: number | null;
  /** The name of a breed that isn't in `reference.ts`, as the owner typed it. */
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
  /** The pet's number at a practice that sends its records to Brindlo. Null if there is no such practice. */
  vet_data_id: number | null;
  pet_conditions: MedicalEntry[];
  allergies: MedicalEntry[];
  medications: MedicalEntry[];
}

/** A condition, an allergy or a medication. `dirty` is true when the owner typed it and didn't choose it from the list. */
export interface MedicalEntry {
  id: number;
  name: string;
  dirty?: boolean;
}

export type NewPet = Partial<Pet> & Pick<Pet, 'owner' | 'name' | 'type'>;

export class Pets extends Records<Pet> {
  /** `insurerPicture` is the id of a logo in `world.uploads`. All insurers share this logo. */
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
      vet_data_id: null,
      pet_conditions: [],
      allergies: [],
      medications: [],
      ...pet,
    });
  }

  ofOwner(owner: number): Pet[] {
    return this.list.filter((pet) => pet.owner === owner);
  }
}
