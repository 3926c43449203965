import {
  answer,
  answerPage,
  type Call,
  found,
  named,
  refuse,
  type SignedInCall,
  signedInRoutes,
} from '../../http.ts';
import { Records } from '../../records.ts';
import type { World } from '../../world.ts';
import { ofPatient, patient } from '../pets/patients.ts';
import { petRecord } from '../pets/routes.ts';
import type { Pet } from '../pets/state.ts';
import { summarize } from '../pets/summary.ts';

/** The data that all records of a practice about a pet have in common. */
export interface Note {
  id: number;
  pet: number;
  practice: number;
  expert_name: string;
}

type Filed = Pick<Note, 'id' | 'pet' | 'practice'>;

/** All records of one kind, such as prescriptions, of all pets. */
export class PetNotes<T extends Pick<Note, 'id' | 'pet'>> extends Records<T> {
  ofPet(pet: Pick<Pet, 'id'>): T[] {
    return this.list.filter((note) => note.pet === pet.id);
  }
}

/** Returns a note for the health summary of its pet. */
export const noteLine = (c: Call, note: Filed) => ({
  ...note,
  pet: undefined,
  practice: found(c.var.world.practices.find(note.practice)),
});

/** Returns a note with its pet, for lists and for the page about the note. */
export const noteRecord = (c: Call, note: Filed) => ({
  ...noteLine(c, note),
  pet: petRecord(c, found(c.var.world.pets.find(note.pet))),
});

/** Returns the record whose id is in the path. Refuses callers who don't own the pet. */
export function ofOwnPet<T extends Pick<Note, 'id' | 'pet'>>(c: SignedInCall, notes: PetNotes<T>): T {
  const note = named(c, notes);
  const owner = c.var.world.pets.find(note.pet)?.owner;
  return owner === c.var.account.id ? note : refuse(403, 'This pet belongs to someone else.');
}

/**
 * Creates the routes for one kind of note: all notes about a pet, and a single note. Also adds the latest three notes
 * to the health summary of the pet.
 */
export function noteRoutes(
  kind: Parameters<typeof summarize>[0],
  single: string,
  notesIn: (world: World) => PetNotes<Note>,
) {
  const signedIn = signedInRoutes();
  signedIn.get(`/api/pets/:id/${kind.replace('_', '')}`, (c) => {
    const notes = notesIn(c.var.world).ofPet(patient(c));
    return answerPage(
      c,
      notes.map((note) => noteRecord(c, note)),
    );
  });
  signedIn.get(`/api/${single}/:id`, (c) => answer(c, noteRecord(c, ofPatient(c, notesIn(c.var.world)))));
  summarize(kind, (c, pet) =>
    notesIn(c.var.world)
      .ofPet(pet)
      .slice(0, 3)
      .map((note) => noteLine(c, note)),
  );
  return signedIn;
}
