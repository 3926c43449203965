import { Appointments } from '@/collections/appointments';
import type { PageParams } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import { PetRecordsView } from '@/modules/medical/shared/PetRecordsView';

export default ({ id }: PageParams) =>
  new PetRecordsView({
    collection: new Appointments(id!),
    name: 'appointments',
    phrases: 'appointments',
    hook: 'e-appointments-list',
    addition: { href: `/appointment/location/?id=${encodeURIComponent(id!)}`, text: t('appointments.add') },
  });
