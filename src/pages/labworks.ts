import { Labworks } from '@/collections/labworks';
import type { PageParams } from '@/lib/PageView';
import { PetRecordsView } from '@/modules/medical/shared/PetRecordsView';

export default ({ id }: PageParams) =>
  new PetRecordsView({
    collection: new Labworks(id!),
    name: 'labwork',
    phrases: 'labworks',
    hook: 'e-labworks-list',
  });
