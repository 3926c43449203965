import type { PageParams } from '@/lib/PageView';
import { AddressModel } from '@/shared/models/AddressModel';
import { NewAddressView } from './newAddress';

/** The page on which customers change an address of their address book. */
export class EditAddressView extends NewAddressView {
  constructor(private addressId: number) {
    super();
  }

  override async load(): Promise<void> {
    const address = new AddressModel({ id: this.addressId });
    const request = address.fetch({ cache: true, expires: 10 });
    if (await this.hasLoaded(request)) this.showForm({ address: address.attributes, phrases: 'edit' });
  }
}

export default ({ id }: PageParams) => new EditAddressView(Number(id));
