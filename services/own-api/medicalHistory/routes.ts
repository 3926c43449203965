import { noteRoutes } from './notes.ts';

/** What practices noted about a pet's visits. */
export const signedIn = noteRoutes(
  'medical_history',
  'medicalhistory',
  ({ medicalHistory }) => medicalHistory,
);
