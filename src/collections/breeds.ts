import { api, fixed } from '@/lib/api';
import { MINUTE } from '@/lib/durations';
import { ApiCollection } from '@/lib/framework';

/** The breeds of one pet type, such as dogs. Set `petTypeId` before fetching. */
export class Breeds extends ApiCollection {
  override lifetime = 30 * MINUTE;
  petTypeId: number | string | null = null;

  override url = (): string => fixed(api`/api/pets/${this.petTypeId}/breeds.json`);
}
