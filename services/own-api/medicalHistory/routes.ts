import { noteRoutes } from './notes.ts';

/** The medical history: what practices wrote about a pet's visits. */
export const signedIn = noteRoutes(
  'medical_history',
  'medicalhistory',
  ({ medicalHistory }) => medicalHistory,
);
