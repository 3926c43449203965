import { readFile } from 'node:fs/promises';
import { routes } from '../http.ts';

/**
 * The web site of Hollenby, the company behind Brindlo.
 * It serves `shared-session.html`, which gives the browser an id for the reports about ads.
 */
export const maker = routes().get('/shared-session', async (c) =>
  c.html(await readFile(`${import.meta.dirname}/../../shared-session.html`, 'utf8')),
);
