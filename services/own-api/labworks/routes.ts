import { answer, answerPage, named, signedInRoutes } from '../../http.ts';
import { noteLine, noteRecord } from '../medicalHistory/notes.ts';
import { summarize } from '../pets/summary.ts';

/** What laboratories found out for a practice. */
export const signedIn = signedInRoutes();

signedIn.get('/api/pets/:id/labworks', (c) => {
  const { labworks, pets } = c.var.world;
  return answerPage(
    c,
    labworks.ofPet(named(c, pets)).map((report) => noteRecord(c, report)),
  );
});

signedIn.get('/api/labwork/:id', (c) => answer(c, noteRecord(c, named(c, c.var.world.labworks))));

summarize('labworks', (c, pet) =>
  c.var.world.labworks
    .ofPet(pet)
    .slice(0, 3)
    .map((report) => noteLine(c, report)),
);
