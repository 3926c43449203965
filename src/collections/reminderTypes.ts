import { api } from '@/lib/api';
import { DAY } from '@/lib/durations';
import { ApiCollection } from '@/lib/framework';

/** `id` and `name` of what people want to be reminded of. */
export class ReminderTypes extends ApiCollection {
  override lifetime = 2 * DAY;

  override url = api`/api/reminders/types.json`;
}
