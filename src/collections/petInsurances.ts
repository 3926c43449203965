import { api } from '@/lib/api';
import { DAY } from '@/lib/durations';
import { ApiCollection } from '@/lib/framework';

/** `id` and `name` of the pet insurers. */
export class PetInsurances extends ApiCollection {
  override lifetime = 5 * DAY;

  override url = api`/api/pets/insurances.json`;
}
