import { api } from '@/lib/api';
import { ApiCollection } from '@/lib/framework';
import { PetInsurance } from '@/models/petInsurance';

export class PetInsurances extends ApiCollection<PetInsurance> {
  override url = api`/api/pets/insurances.json`;

  override preinitialize(): void {
    this.model = PetInsurance;
  }
}
