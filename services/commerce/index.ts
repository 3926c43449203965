import { serveFeatures } from '../features.ts';
import { plainRefusals } from '../http.ts';

/** The e-commerce API: the catalogue, carts, orders, saved cards, memberships and bookings. */
export const commerce = await serveFeatures(import.meta.dirname);

commerce.onError(plainRefusals);
