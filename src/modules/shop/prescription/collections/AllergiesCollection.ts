import { api } from '@/lib/api';
import { MedicalCollection } from './MedicalCollection';

export class AllergiesCollection extends MedicalCollection {
  override url = api`/api/petallergy/list.json`;
  override readonly typedUrl = api`/api/allergy.json`;
}
