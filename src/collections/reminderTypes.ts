import { api } from '@/lib/api';
import { DAY } from '@/lib/durations';
import { ApiCollection } from '@/lib/framework';

/** The types of reminders, such as a vaccination, each with `id` and `name`. */
export class ReminderTypes extends ApiCollection {
  override lifetime = 2 * DAY;

  override url = api`/api/reminders/types.json`;
}
