import { serveFeatures } from '../features.ts';
import { plainRefusals } from '../http.ts';

/** The e-commerce API: bare JSON, and the token in a header. */
export const commerce = await serveFeatures(import.meta.dirname);

commerce.onError(plainRefusals);
