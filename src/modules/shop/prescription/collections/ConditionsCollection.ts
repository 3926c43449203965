import { api } from '@/lib/api';
import { MedicalCollection } from './MedicalCollection';

export class ConditionsCollection extends MedicalCollection {
  override url = api`/api/petcondition/list.json`;
  override readonly typedUrl = api`/api/petconditionchooselist.json`;
}
