import { routes } from '../http.ts';
import { accounts } from './accounts.ts';
import { registration } from './registration.ts';
import { version } from './version.ts';

/** The app's own API: accounts, pets, questions and everything else that is Brindlo's. */
export const ownApi = routes();
ownApi.route('/', accounts);
ownApi.route('/', registration);
ownApi.route('/', version);
