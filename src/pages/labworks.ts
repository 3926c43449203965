import type { PageParams } from '@/lib/PageView';
import { PetRecordsView } from '@/modules/medical/shared/PetRecordsView';

export default ({ id }: PageParams) => new PetRecordsView(id!, 'labwork');
