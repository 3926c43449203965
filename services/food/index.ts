import { serveFeatures } from '../features.ts';
import { plainRefusals } from '../http.ts';

/** The food-tool API: bare JSON, and nobody signs in. */
export const food = await serveFeatures(import.meta.dirname);

food.onError(plainRefusals);
