import { found, named, refuse, type SignedInCall } from '../../http.ts';
import type { Records } from '../../records.ts';
import type { Pet } from './state.ts';

/**
 * Whether the caller may see a pet's health records: its owner, and every expert, because experts meet pets in
 * questions and consultations.
 */
export const maySeeHealth = ({ var: { account } }: SignedInCall, pet: Pet): boolean =>
  pet.owner === account.id || account.kind === 'stylers';

/** Returns the pet whose id is in the path. Refuses callers who may not see its health records. */
export const patient = (c: SignedInCall): Pet => checked(c, named(c, c.var.world.pets));

/** Returns the record whose id is in the path. Refuses callers who may not see the health records of its pet. */
export function ofPatient<T extends { id: number; pet: number }>(c: SignedInCall, records: Records<T>): T {
  const record = named(c, records);
  checked(c, found(c.var.world.pets.find(record.pet)));
  return record;
}

const checked = (c: SignedInCall, pet: Pet): Pet =>
  maySeeHealth(c, pet) ? pet : refuse(403, 'This pet belongs to someone else.');
