import type { Members } from '../../world.ts';
import { type Note, PetNotes } from './notes.ts';
import { seeds } from './seeds.ts';

declare module '../../world.ts' {
  interface World {
    medicalHistory: PetNotes<Visit>;
  }
}

export const members: Members = {
  medicalHistory: ({ clock }) => new PetNotes(seeds(clock)),
};

export interface Visit extends Note {
  /** In seconds since 1970. */
  history_date: number;
  type: string;
  short_description: string;
  details: string;
  comments: string;
}
