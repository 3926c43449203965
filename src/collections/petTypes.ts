import { api } from '@/lib/api';
import { ApiCollection } from '@/lib/framework';
import { PetType } from '@/models/petType';

export class PetTypes extends ApiCollection<PetType> {
  override url = api`/api/pets/pettypes.json`;

  override preinitialize(): void {
    this.model = PetType;
  }
}
