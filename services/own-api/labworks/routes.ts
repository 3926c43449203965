import { noteRoutes } from '../medicalHistory/notes.ts';

/** The laboratory reports about pets. */
export const signedIn = noteRoutes('labworks', 'labwork', ({ labworks }) => labworks);
