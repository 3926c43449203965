import { api } from '@/lib/api';
import { DAY } from '@/lib/durations';
import { ApiCollection } from '@/lib/framework';
import { ReminderType } from '@/models/reminderType';

export class ReminderTypes extends ApiCollection<ReminderType> {
  override lifetime = 2 * DAY;

  override url = api`/api/reminders/types.json`;

  override preinitialize(): void {
    this.model = ReminderType;
  }
}
