import { serveFeatures } from '../features.ts';
import { plainRefusals } from '../http.ts';

/** The preventive-care API: the token comes in a header. */
export const preventiveCare = await serveFeatures(import.meta.dirname);

preventiveCare.onError(plainRefusals);
