import { refusals, routes } from '../http.ts';
import { cart } from './cart.ts';
import { memberships } from './memberships.ts';

/** The e-commerce API: bare JSON, and the token in a header. */
export const commerce = routes().route('/', memberships).route('/', cart);

commerce.onError(
  refusals(({ errors }) => {
    if (typeof errors === 'string') return { detail: errors };
    return Object.fromEntries(Object.entries(errors).map(([field, message]) => [field, [message]]));
  }),
);
