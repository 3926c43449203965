import { answer, routes, signedIn } from '../http.ts';

/** Veterinary practices. */
export const practices = routes();

practices.get('/api/users/me/practices/match', (c) => answer(c, c.var.world.practices.matching(signedIn(c))));
