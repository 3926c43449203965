import { found, named, refuse, type SignedInCall } from '../../http.ts';
import type { Records } from '../../records.ts';
import type { Pet } from './state.ts';

/** What is written about a pet's health is for its owner, and for experts: they meet pets in questions and consultations. */
export const mayTreat = ({ var: { account } }: SignedInCall, pet: Pet): boolean =>
  pet.owner === account.id || account.kind === 'stylers';

/** The pet whose number is in the path, for those who may know how it is. */
export const patient = (c: SignedInCall): Pet => checked(c, named(c, c.var.world.pets));

/** The record whose number is in the path, when it is about such a pet. */
export function ofPatient<T extends { id: number; pet: number }>(c: SignedInCall, records: Records<T>): T {
  const record = named(c, records);
  checked(c, found(c.var.world.pets.find(record.pet)));
  return record;
}

const checked = (c: SignedInCall, pet: Pet): Pet =>
  mayTreat(c, pet) ? pet : refuse(403, 'This pet belongs to someone else.');
