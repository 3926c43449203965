import { Reminders } from '@/collections/reminders';
import type { PageModule } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import { PetRecordsView } from '@/modules/medical/shared/PetRecordsView';

export default {
  onCreate: ({ id }) =>
    new PetRecordsView({
      collection: new Reminders(id!),
      name: 'reminders',
      phrases: 'reminders',
      hook: 'e-reminders-list',
      addition: { href: `/pet/reminder/new/?id=${encodeURIComponent(id!)}`, text: t('reminders.add') },
    }).renderPage(),
} satisfies PageModule;
