import { serveFeatures } from '../features.ts';
import { plainRefusals } from '../http.ts';

/** The chat server. It has no routes now, because the app sends it no requests. */
export const chat = await serveFeatures(import.meta.dirname);

chat.onError(plainRefusals);
