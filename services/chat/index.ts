import { serveFeatures } from '../features.ts';
import { plainRefusals } from '../http.ts';

/** The chat node server. */
export const chat = await serveFeatures(import.meta.dirname);

chat.onError(plainRefusals);
