import { Prescriptions } from '@/collections/prescriptions';
import type { PageParams } from '@/lib/PageView';
import { PetRecordsView } from '@/modules/medical/shared/PetRecordsView';

export default ({ id }: PageParams) =>
  new PetRecordsView({
    collection: new Prescriptions(id!),
    name: 'prescriptions',
    phrases: 'pet-prescriptions',
    hook: 'e-prescriptions-list',
  });
