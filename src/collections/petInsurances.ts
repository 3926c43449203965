import { api } from '@/lib/api';
import { DAY } from '@/lib/durations';
import { ApiCollection } from '@/lib/framework';

/** The pet insurance companies, each with `id` and `name`. */
export class PetInsurances extends ApiCollection {
  override lifetime = 5 * DAY;

  override url = api`/api/pets/insurances.json`;
}
