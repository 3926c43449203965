import type { Members } from '../../world.ts';
import { type Note, PetNotes } from '../medicalHistory/notes.ts';
import { seeds } from './seeds.ts';

declare module '../../world.ts' {
  interface World {
    labworks: PetNotes<LabReport>;
  }
}

export const members: Members = {
  labworks: ({ clock }) => new PetNotes(seeds(clock)),
};

export interface LabReport extends Note {
  /** In seconds since 1970. */
  date: number;
  description: string;
  status: string;
  /** The number of the report at the practice. */
  vet_data_id: string;
  lab_test_results: LabResult[];
}

export interface LabResult {
  test_name: string;
  reference_range: string;
  result: string;
  unit_of_measure: string;
  /** "H" high, "L" low, "P" positive, otherwise empty. */
  indicator: string;
  reference_low: string;
  reference_high: string;
  comments: string;
}
