import { api } from '@/lib/api';
import { ApiCollection } from '@/lib/framework';
import { AddressModel } from '@/shared/models/AddressModel';

/** The addresses that the signed-in customer has saved. */
export class AddressCollection extends ApiCollection<AddressModel> {
  override url = (): string => api`/api/addresses.json`;

  override preinitialize(): void {
    this.model = AddressModel;
  }
}
