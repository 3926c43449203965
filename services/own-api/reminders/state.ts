import { type Clock, DAY } from '../../clock.ts';
import type { Members } from '../../world.ts';
import { PetNotes } from '../medicalHistory/notes.ts';

declare module '../../world.ts' {
  interface World {
    reminders: Reminders;
  }
}

export interface Reminder {
  id: number;
  pet: number;
  /** The id of one of the `reminderTypes`. */
  type: number;
  description: string;
  notes: string;
  /** In seconds since 1970. */
  date_due: number;
  /** 0 once, 1 daily, 2 weekly, 3 monthly, 4 yearly. */
  how_often: number;
  /** 1 if the owner gets the reminder, 0 if it is switched off. */
  enabled: 0 | 1;
  /** The id of the practice that added the reminder. Null if the owner added it. */
  practice: number | null;
}

/** All reminders. `ofPet` returns those of one pet, the earliest due date first. */
class Reminders extends PetNotes<Reminder> {
  override ofPet(pet: { id: number }): Reminder[] {
    return super.ofPet(pet).sort((one, other) => one.date_due - other.date_due);
  }
}

export const members: Members = { reminders: ({ clock }) => new Reminders(seeds(clock)) };

const seeds = (clock: Clock): Reminder[] => [
  {
    id: 461,
    pet: 301,
    type: 53,
    description: 'Flea and tick tablet',
    notes: 'With breakfast, or he spits it out.\nThe box is in the top drawer.',
    date_due: inDays(clock, 4),
    how_often: 3,
    enabled: 1,
    practice: null,
  },
  {
    id: 462,
    pet: 301,
    type: 51,
    description: 'Yearly boosters',
    notes: '',
    date_due: inDays(clock, 301),
    how_often: 4,
    enabled: 1,
    practice: 501,
  },
  {
    id: 463,
    pet: 301,
    type: 54,
    description: 'Dental cleaning',
    notes: '',
    date_due: inDays(clock, 8),
    how_often: 0,
    enabled: 1,
    practice: 501,
  },
];

/** Returns 9 a.m. on the day that is `days` from now, in seconds since 1970. */
function inDays(clock: Clock, days: number): number {
  return Math.floor(new Date(clock.ago(-days * DAY)).setHours(9, 0, 0, 0) / 1000);
}
