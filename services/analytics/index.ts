import { routes } from '../http.ts';

/** Web analytics and fraud detection. Both accept every report; tests find the reports in `world.received`. */
export const analytics = routes()
  .post('/', (c) => c.body(null, 204))
  .post('/beacon', (c) => c.body(null, 204));
