import { serveFeatures } from '../features.ts';
import { plainRefusals } from '../http.ts';

/** The API of the food tool. It needs no sign-in. */
export const food = await serveFeatures(import.meta.dirname);

food.onError(plainRefusals);
