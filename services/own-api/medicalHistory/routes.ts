import { answer, answerPage, named, signedInRoutes } from '../../http.ts';
import { summarize } from '../pets/summary.ts';
import { noteLine, noteRecord } from './notes.ts';

/** What practices noted about a pet's visits. */
export const signedIn = signedInRoutes();

signedIn.get('/api/pets/:id/medicalhistory', (c) => {
  const { medicalHistory, pets } = c.var.world;
  return answerPage(
    c,
    medicalHistory.ofPet(named(c, pets)).map((note) => noteRecord(c, note)),
  );
});

signedIn.get('/api/medicalhistory/:id', (c) =>
  answer(c, noteRecord(c, named(c, c.var.world.medicalHistory))),
);

summarize('medical_history', (c, pet) =>
  c.var.world.medicalHistory
    .ofPet(pet)
    .slice(0, 3)
    .map((note) => noteLine(c, note)),
);
