import type { AccountKind } from '@/config';
import { api, send } from '@/lib/api';

export const RegisterService = {
  register: (data: object, kind: AccountKind): JQueryXHR => send(api`/api/${kind}.json`, data),
};
