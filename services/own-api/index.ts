import { routes } from '../http.ts';

/** The app's own API: accounts, pets, questions and everything else that is Brindlo's. */
export const ownApi = routes();
