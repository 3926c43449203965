import $ from 'jquery';
import { api } from '@/lib/api';

export const Newsletter = {
  /**
   * Adds an email address to the newsletter's list. This needs no access token. If the service refuses the address, the
   * reason is in `meta.errors.email` of the response.
   */
  addSubscriber(data: { email: string; source?: string }): JQueryXHR {
    return $.post(api`/api/newsletter/subscriber.json`, data);
  },
};
