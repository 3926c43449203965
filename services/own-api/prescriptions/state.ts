import { DAY } from '../../clock.ts';
import type { Members } from '../../world.ts';
import { type Note, PetNotes } from '../medicalHistory/notes.ts';

declare module '../../world.ts' {
  interface World {
    prescriptions: PetNotes<Prescription>;
  }
}

export interface Prescription extends Note {
  /** In seconds since 1970. */
  issued_date: number;
  description: string;
  instructions: string;
  /** The notes that owners wrote in their refill requests. */
  refills: string[];
}

const byHannah = { pet: 301, practice: 501, expert_name: 'Dr. Hannah Lindqvist' };

export const members: Members = {
  prescriptions: ({ clock }) => {
    const daysAgo = (days: number) => clock.secondsAgo(days * DAY);
    return new PetNotes<Prescription>([
      {
        ...byHannah,
        id: 441,
        refills: [],
        issued_date: daysAgo(64),
        description: 'Flea and tick tablets for dogs of 22 to 44 lbs, 6 pieces',
        instructions:
          'One tablet a month, with food.\nBest on the same day of every month.\nKeep the rest dry.',
      },
      {
        ...byHannah,
        id: 442,
        refills: [],
        issued_date: daysAgo(190),
        description: 'Ear drops, 10 ml',
        instructions: 'Five drops into the left ear, morning and evening, for ten days.',
      },
    ]);
  },
};
