import { api } from '@/lib/api';
import { MedicalCollection } from './MedicalCollection';

export class MedicationsCollection extends MedicalCollection {
  override url = api`/api/medication/list.json`;
  override readonly typedUrl = api`/api/medicationchooselist.json`;
}
