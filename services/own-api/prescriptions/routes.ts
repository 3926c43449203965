import { answer, field } from '../../http.ts';
import { noteRoutes, ofOwnPet } from '../medicalHistory/notes.ts';

/** The prescriptions of pets, and the owners' requests for refills. */
export const signedIn = noteRoutes('prescriptions', 'prescription', ({ prescriptions }) => prescriptions);

signedIn.post('/api/prescription/:id/refill', (c) => {
  ofOwnPet(c, c.var.world.prescriptions).refills.push(field(c, 'note'));
  return answer(c, {});
});
