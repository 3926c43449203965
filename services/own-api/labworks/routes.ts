import { noteRoutes } from '../medicalHistory/notes.ts';

/** What laboratories found out for a practice. */
export const signedIn = noteRoutes('labworks', 'labwork', ({ labworks }) => labworks);
