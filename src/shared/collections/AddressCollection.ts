import { api } from '@/lib/api';
import { ApiCollection } from '@/lib/framework';
import { AddressModel } from '@/shared/models/AddressModel';

/** The signed-in person's address book. */
export class AddressCollection extends ApiCollection<AddressModel> {
  override url = (): string => api`/api/addresses.json`;

  override preinitialize(): void {
    this.model = AddressModel;
  }
}
