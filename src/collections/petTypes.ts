import { api } from '@/lib/api';
import { MINUTE } from '@/lib/durations';
import { ApiCollection } from '@/lib/framework';
import { PetType } from '@/models/petType';

export class PetTypes extends ApiCollection<PetType> {
  override lifetime = 30 * MINUTE;

  override url = api`/api/pets/pettypes.json`;

  override preinitialize(): void {
    this.model = PetType;
  }
}
