import type { PageParams } from '@/lib/PageView';
import { MedicalHistories } from '../collections/MedicalHistoriesCollection';
import { PetRecordsView } from '../shared/PetRecordsView';

export default ({ id }: PageParams) =>
  new PetRecordsView({
    collection: new MedicalHistories(id!),
    name: 'medicalhistory',
    phrases: 'pet-medical-history',
    hook: 'e-medicalhistories-list',
  });
