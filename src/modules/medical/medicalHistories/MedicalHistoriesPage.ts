import type { PageParams } from '@/lib/PageView';
import { PetRecordsView } from '../shared/PetRecordsView';

export default ({ id }: PageParams) => new PetRecordsView(id!, 'medicalhistory');
