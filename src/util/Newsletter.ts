import { api, send } from '@/lib/api';

export const Newsletter = {
  /** Puts an address on the newsletter's list; a refusal names the field in `meta.errors.email`. */
  addSubscriber(data: { email: string; source?: string }): JQueryXHR {
    return send(api`/api/newsletter/subscriber.json`, data);
  },
};
