import { routes } from '../http.ts';
import { accounts } from './accounts.ts';
import { categories } from './categories.ts';
import { devices } from './devices.ts';
import { newsletter } from './newsletter.ts';
import { pets } from './pets.ts';
import { practices } from './practices.ts';
import { profiles } from './profiles.ts';
import { questions } from './questions.ts';
import { registration } from './registration.ts';
import { sponsors } from './sponsors.ts';
import { version } from './version.ts';

/** The app's own API: accounts, pets, questions and everything else that is Brindlo's. */
export const ownApi = routes();
ownApi.route('/', accounts);
ownApi.route('/', registration);
ownApi.route('/', version);
ownApi.route('/', categories);
ownApi.route('/', newsletter);
ownApi.route('/', practices);
ownApi.route('/', profiles);
ownApi.route('/', pets);
ownApi.route('/', devices);
ownApi.route('/', questions);
ownApi.route('/', sponsors);
