import { serveFeatures } from '../features.ts';
import { plainRefusals } from '../http.ts';

/** The chat server. Its address is in the settings, but the app sends it no requests, so it has no routes. */
export const chat = await serveFeatures(import.meta.dirname);

chat.onError(plainRefusals);
