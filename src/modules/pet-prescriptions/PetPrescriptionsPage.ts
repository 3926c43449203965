import { Prescriptions } from '@/collections/prescriptions';
import type { PageModule } from '@/lib/PageView';
import { PetRecordsView } from '@/modules/medical/shared/PetRecordsView';

export default {
  onCreate: ({ id }) =>
    new PetRecordsView({
      collection: new Prescriptions(id!),
      name: 'prescriptions',
      phrases: 'pet-prescriptions',
      hook: 'e-prescriptions-list',
    }).renderPage(),
} satisfies PageModule;
