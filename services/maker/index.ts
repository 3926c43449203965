import { readFile } from 'node:fs/promises';
import { routes } from '../http.ts';

/** The maker's web site. Its shared-session page does what the one beside the host page does. */
export const maker = routes().get('/shared-session', async (c) =>
  c.html(await readFile(`${import.meta.dirname}/../../shared-session.html`, 'utf8')),
);
