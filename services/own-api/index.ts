import { refusals, routes } from '../http.ts';
import { accounts } from './accounts.ts';
import { categories } from './categories.ts';
import { consultations } from './consultations.ts';
import { devices } from './devices.ts';
import { newsletter } from './newsletter.ts';
import { pets } from './pets.ts';
import { practices } from './practices.ts';
import { profiles } from './profiles.ts';
import { questions } from './questions.ts';
import { registration } from './registration.ts';
import { sponsors } from './sponsors.ts';
import { version } from './version.ts';

const features = [
  accounts,
  registration,
  version,
  categories,
  newsletter,
  practices,
  profiles,
  pets,
  devices,
  questions,
  sponsors,
  consultations,
];

/** The app's own API: accounts, pets, questions and everything else that is Brindlo's. */
export const ownApi = routes();
for (const feature of features) ownApi.route('/', feature);

ownApi.onError(
  refusals(({ status: code, errors }) => {
    if (code === 401) return { error: 'invalid_grant', error_description: errors };
    return { meta: typeof errors === 'string' ? { code, message: errors } : { code, errors } };
  }),
);
