import { serveFeatures } from '../features.ts';
import { refusals } from '../http.ts';

/** The e-commerce API: bare JSON, and the token in a header. */
export const commerce = await serveFeatures(import.meta.dirname);

commerce.onError(
  refusals(({ errors }) => {
    if (typeof errors === 'string') return { detail: errors };
    return Object.fromEntries(Object.entries(errors).map(([field, message]) => [field, [message]]));
  }),
);
