import { routes } from '../http.ts';

/** The separate web site on which owners manage their wellness plan. */
export const wellnessSite = routes()
  .get('/', (c) => c.html('<h1>Pet Wellness Plan</h1>'))
  .post('/autologin', (c) => c.html('<h1>Your Pet Wellness Plan</h1>'));
