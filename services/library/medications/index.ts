/*
 * Joins both lists of medications into one, painkillers first, and passes on the shared texts.
 */
import type { Medication } from './medication.ts';
import { otherMedications } from './others.ts';
import { painMedications } from './pain.ts';

export { disclaimer, manufacturers, sources } from './medication.ts';
export type { Medication };

export const medications: Medication[] = [...painMedications, ...otherMedications];
