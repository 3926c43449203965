import { api } from '@/lib/api';
import { DAY } from '@/lib/durations';
import { ApiCollection } from '@/lib/framework';
import { PetInsurance } from '@/models/petInsurance';

export class PetInsurances extends ApiCollection<PetInsurance> {
  override lifetime = 5 * DAY;

  override url = api`/api/pets/insurances.json`;

  override preinitialize(): void {
    this.model = PetInsurance;
  }
}
