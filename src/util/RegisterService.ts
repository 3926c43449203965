import $ from 'jquery';
import type { AccountKind } from '@/config';
import { api } from '@/lib/api';

/** Makes accounts on the own API. */
export const RegisterService = {
  register: (data: object, kind: AccountKind): JQueryXHR => $.post(api`/api/${kind}.json`, data),
};
