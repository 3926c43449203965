import { answer, routes } from '../http.ts';

/** What the API says to apps of this build: nothing, until a test or an operator asks for an update. */
export interface AppUpdate {
  update: 'none' | 'recommended' | 'required';
  /** May hold markup. */
  msg: string;
}

export const version = routes().get('/api/version/:version/check', (c) => answer(c, c.var.world.appUpdate));
