import { api } from '@/lib/api';
import { MINUTE } from '@/lib/durations';
import { ApiCollection } from '@/lib/framework';

/** `id`, `name` and `slug` of the kinds of animals. */
export class PetTypes extends ApiCollection {
  override lifetime = 30 * MINUTE;

  override url = api`/api/pets/pettypes.json`;
}
