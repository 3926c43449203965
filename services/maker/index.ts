import { readFile } from 'node:fs/promises';
import { routes } from '../http.ts';

/**
 * The web site of Hollenby, the company behind Brindlo.
 * It serves `shared-session.html`, which keeps the ad session.
 */
export const maker = routes().get('/shared-session', async (c) =>
  c.html(await readFile(`${import.meta.dirname}/../../shared-session.html`, 'utf8')),
);
