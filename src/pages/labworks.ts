import { Labworks } from '@/collections/labworks';
import type { PageModule } from '@/lib/PageView';
import { PetRecordsView } from '@/modules/medical/shared/PetRecordsView';

export default {
  onCreate: ({ id }) =>
    new PetRecordsView({
      collection: new Labworks(id!),
      name: 'labwork',
      phrases: 'labworks',
      hook: 'e-labworks-list',
    }).renderPage(),
} satisfies PageModule;
