import { type Call, found } from '../../http.ts';
import { Records } from '../../records.ts';
import { petRecord } from '../pets/routes.ts';
import type { Pet } from '../pets/state.ts';

/** What every record says that a practice wrote about a pet. */
export interface Note {
  id: number;
  pet: number;
  practice: number;
  expert_name: string;
}

/** The records of all pets of one kind, newest first. */
export class PetNotes<T extends Pick<Note, 'id' | 'pet'>> extends Records<T> {
  ofPet(pet: Pick<Pet, 'id'>): T[] {
    return this.list.filter((note) => note.pet === pet.id);
  }
}

/** A note as a pet's lists and summary show it. */
export const noteLine = (c: Call, note: Note) => ({
  ...note,
  pet: undefined,
  practice: found(c.var.world.practices.find(note.practice)),
});

/** A note as its own page shows it. */
export const noteRecord = (c: Call, note: Note) => ({
  ...noteLine(c, note),
  pet: petRecord(c, found(c.var.world.pets.find(note.pet))),
});
