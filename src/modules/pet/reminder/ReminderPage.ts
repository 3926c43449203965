import type { PageModule } from '@/lib/PageView';
import { Reminder } from '@/models/reminder';
import { ReminderView } from './ReminderView';

export default {
  onCreate: ({ id }) => new ReminderView({ model: new Reminder({ id }) }).renderPage(),
} satisfies PageModule;
