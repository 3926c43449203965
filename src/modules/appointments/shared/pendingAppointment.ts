/** The choices for an appointment that isn't booked or requested yet. Each step adds its own. */
export interface PendingAppointment {
  location?: { id: number; name: string };
  /** The id of the pet, from the address of the first step. */
  pet?: string | number;
  service?: { id: number; name: string; description: string };
  partner?: { id: number; full_name: string };
  /** A date and time in ISO format, in UTC. */
  datetime?: string;
  /** The id of the vet. Undefined if the owner accepts any vet of the practice. */
  expert?: number;
  contact?: { phone: string; address?: string };
}

const key = 'pendingappointment';

/**
 * Returns the pending appointment. This tab's copy has priority, because another tab may book an appointment for
 * another pet at the same time.
 */
export function readPendingAppointment(): PendingAppointment {
  return JSON.parse(sessionStorage.getItem(key) || localStorage.getItem(key) || '{}');
}

/**
 * Returns whether the pending appointment is for this pet. Owners may have begun to book for another pet, and then gone
 * back to a step of the first booking.
 */
export const isPendingFor = (pet?: string | number): boolean =>
  String(readPendingAppointment().pet ?? '') === String(pet ?? '');

/** Replaces the pending appointment. Choices of another booking don't get into this one. */
export function storePendingAppointment(record: PendingAppointment): void {
  for (const storage of [sessionStorage, localStorage]) storage.setItem(key, JSON.stringify(record));
}

/** Adds the choices of a step to the pending appointment. */
export const extendPendingAppointment = (fields: PendingAppointment): void =>
  storePendingAppointment({ ...readPendingAppointment(), ...fields });

export function dropPendingAppointment(): void {
  // This tab keeps an empty object. Otherwise `readPendingAppointment` could return the pending appointment of another
  // tab.
  sessionStorage.setItem(key, '{}');
  localStorage.removeItem(key);
}
