import $ from 'jquery';
import { api } from '@/lib/api';

export const Newsletter = {
  /**
   * Puts an address on the newsletter's list, without saying who is signed in. A refusal names the field in
   * `meta.errors.email`.
   */
  addSubscriber(data: { email: string; source?: string }): JQueryXHR {
    return $.post(api`/api/newsletter/subscriber.json`, data);
  },
};
