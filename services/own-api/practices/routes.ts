import { answer, signedInRoutes } from '../../http.ts';

/** Veterinary practices. */
export const practices = signedInRoutes();

practices.get('/api/users/me/practices/match', (c) =>
  answer(c, c.var.world.practices.matching(c.var.account)),
);
