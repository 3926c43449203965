import { serveFeatures } from '../features.ts';
import { plainRefusals } from '../http.ts';

export const preventiveCare = await serveFeatures(import.meta.dirname);

preventiveCare.onError(plainRefusals);
