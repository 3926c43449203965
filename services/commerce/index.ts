import { routes } from '../http.ts';
import { memberships } from './memberships.ts';

/** The e-commerce API: bare JSON, and the token in a header. */
export const commerce = routes().route('/', memberships);
