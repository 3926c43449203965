import { Reminders } from '@/collections/reminders';
import type { PageParams } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import { PetRecordsView } from '@/modules/medical/shared/PetRecordsView';

export default ({ id }: PageParams) =>
  new PetRecordsView({
    collection: new Reminders(id!),
    name: 'reminders',
    phrases: 'reminders',
    hook: 'e-reminders-list',
    addition: { href: `/pet/reminder/new/?id=${encodeURIComponent(id!)}`, text: t('reminders.add') },
  });
