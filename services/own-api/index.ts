import { serveFeatures } from '../features.ts';
import { refusals } from '../http.ts';

/** Brindlo's own API: accounts, pets, questions and much more. Each feature has a folder here. */
export const ownApi = await serveFeatures(import.meta.dirname);

ownApi.onError(
  refusals(({ status: code, errors }) => {
    if (code === 401) return { error: 'invalid_grant', error_description: errors };
    return { meta: typeof errors === 'string' ? { code, message: errors } : { code, errors } };
  }),
);
