import type { AccountKind } from '@/config';
import { api, send } from '@/lib/api';

/** Creates accounts on the own API. */
export const RegisterService = {
  register: (data: object, kind: AccountKind): JQueryXHR => send(api`/api/${kind}.json`, data),
};
