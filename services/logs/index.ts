import { routes } from '../http.ts';

/** What the app reports of itself. */
export interface LogRecord {
  type: 'Exception' | 'Log';
  category: string;
  [member: string]: unknown;
}

/** The log-collection service. */
export const logs = routes();

logs.post('/', (c) => {
  c.var.world.logs.push(...(c.var.call.body.records as LogRecord[]));
  return c.body(null, 204);
});
