import { type Clock, DAY } from '../../clock.ts';
import type { Members } from '../../world.ts';
import { PetNotes } from '../medicalHistory/notes.ts';

declare module '../../world.ts' {
  interface World {
    appointments: Appointments;
  }
}

export interface Appointment {
  id: number;
  pet: number;
  /** In seconds since 1970. */
  date: number;
  /** The kind of visit, such as "Check-up". */
  type: string;
  status: string;
  notes: string;
  reason: string;
  /** The vet whom the pet will see, or the room, such as "Treatment room 2". */
  resource_name: string;
  practice: number;
  /** The id of the reminder for this appointment. Past appointments have none. */
  reminder: number | null;
}

/** All appointments. `ofPet` returns those of one pet, the latest date first. */
class Appointments extends PetNotes<Appointment> {
  override ofPet(pet: { id: number }): Appointment[] {
    return super.ofPet(pet).sort((one, other) => other.date - one.date);
  }
}

export const members: Members = { appointments: ({ clock }) => new Appointments(seeds(clock)) };

/** Returns 10:30 a.m. on the day that is `days` from now, in seconds since 1970. Negative `days` are in the past. */
function inDays(clock: Clock, days: number): number {
  return Math.floor(new Date(clock.ago(-days * DAY)).setHours(10, 30, 0, 0) / 1000);
}

const seeds = (clock: Clock): Appointment[] => [
  {
    id: 481,
    pet: 301,
    date: inDays(clock, 9),
    type: 'Dental cleaning',
    status: 'Confirmed',
    notes: 'No food after 8 pm the evening before. Water is fine.\nPlease bring his own blanket.',
    reason: 'Tartar on the back teeth, and breath that clears the sofa.',
    resource_name: 'Dr. Hannah Lindqvist',
    practice: 501,
    reminder: 463,
  },
  {
    id: 482,
    pet: 301,
    date: inDays(clock, -64),
    type: 'Check-up',
    status: 'Completed',
    notes: '',
    reason: '',
    resource_name: 'Dr. Marcus Bell',
    practice: 501,
    reminder: null,
  },
  {
    id: 483,
    pet: 301,
    date: inDays(clock, -210),
    type: 'Nail trim',
    status: 'Completed',
    notes: 'He took it like a hero, for three treats a paw.',
    reason: '',
    resource_name: 'Treatment room 2',
    practice: 501,
    reminder: null,
  },
];
