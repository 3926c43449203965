import { routes } from '../http.ts';
import type { LogRecord } from './state.ts';

/** The log-collection service. */
export const logs = routes();

logs.post('/', (c) => {
  c.var.world.logs.push(...(c.var.call.body.records as LogRecord[]));
  return c.body(null, 204);
});
