import type { PageModule } from '@/lib/PageView';
import { NewReminderView } from './NewReminderView';

export default {
  onCreate: ({ id }) => new NewReminderView(id!).renderPage(),
} satisfies PageModule;
