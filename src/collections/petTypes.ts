import { api } from '@/lib/api';
import { MINUTE } from '@/lib/durations';
import { ApiCollection } from '@/lib/framework';

/** The types of pets, such as dogs, each with `id`, `name` and `slug`. */
export class PetTypes extends ApiCollection {
  override lifetime = 30 * MINUTE;

  override url = api`/api/pets/pettypes.json`;
}
