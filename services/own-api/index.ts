import { serveFeatures } from '../features.ts';
import { refusals } from '../http.ts';

/** The app's own API: accounts, pets, questions and everything else that is Brindlo's. */
export const ownApi = await serveFeatures(import.meta.dirname);

ownApi.onError(
  refusals(({ status: code, errors }) => {
    if (code === 401) return { error: 'invalid_grant', error_description: errors };
    return { meta: typeof errors === 'string' ? { code, message: errors } : { code, errors } };
  }),
);
