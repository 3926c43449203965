import { api } from '@/lib/api';
import { ApiCollection } from '@/lib/framework';
import { WellnessPetModel } from './WellnessPetModel';

/** The pets that the member's plan covers. */
export class WellnessPetCollection extends ApiCollection<WellnessPetModel> {
  override url = api`/api/wellness/pets.json`;

  override preinitialize(): void {
    this.model = WellnessPetModel;
  }
}
