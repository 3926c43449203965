import { routes } from '../http.ts';

/** The outside site that runs the wellness plan. */
export const wellnessSite = routes()
  .get('/', (c) => c.html('<h1>Pet Wellness Plan</h1>'))
  .post('/autologin', (c) => c.html('<h1>Your Pet Wellness Plan</h1>'));
