import { routes } from '../http.ts';

/** Web analytics and fraud detection: they take every report. What arrived is among the world's received calls. */
export const analytics = routes()
  .post('/', (c) => c.body(null, 204))
  .post('/beacon', (c) => c.body(null, 204));
