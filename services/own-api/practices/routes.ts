import { answer, signedInRoutes } from '../../http.ts';

/** Veterinary practices. */
export const signedIn = signedInRoutes();

signedIn.get('/api/users/me/practices/match', (c) =>
  answer(c, c.var.world.practices.matching(c.var.account)),
);
