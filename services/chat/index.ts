import { serveFeatures } from '../features.ts';
import { plainRefusals } from '../http.ts';

/** The chat server. The settings contain its address, but the app never uses it, so this folder has no `routes.ts`. */
export const chat = await serveFeatures(import.meta.dirname);

chat.onError(plainRefusals);
