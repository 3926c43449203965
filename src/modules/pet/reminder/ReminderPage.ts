import type { PageParams } from '@/lib/PageView';
import { Reminder } from '@/models/reminder';
import { ReminderView } from './ReminderView';

export default ({ id }: PageParams) => new ReminderView({ model: new Reminder({ id }) });
