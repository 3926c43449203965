import { routes } from '../http.ts';

/** Web analytics: takes every hit. What arrived is among the world's received calls. */
export const analytics = routes().post('/', (c) => c.body(null, 204));
