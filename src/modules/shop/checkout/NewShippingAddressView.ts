import { CheckoutModel } from '@/modules/shop/shared/models/CheckoutModel';
import { ShippingStepView } from '@/modules/shop/shippingAddress/ShippingStepView';
import { AddressModel } from '@/shared/models/AddressModel';
import { AddressFormView } from '@/views/AddressFormView';

/**
 * The checkout page with a form for the shipping address. Customers enter a new address, or change one of their address
 * book.
 */
export class NewShippingAddressView extends ShippingStepView {
  protected form!: AddressFormView;

  constructor(private addressId?: string | number) {
    super();
  }

  override async load(): Promise<void> {
    const model = new AddressModel(this.addressId ? { id: Number(this.addressId) } : {});
    if (this.addressId && !(await this.hasLoaded(model.fetch()))) return;
    this.form = this.own(
      new AddressFormView({
        address: model.attributes,
        phrases: 'newShippingAddress',
        onlyUS: true,
        onSubmit: (address) => this.submitForm(address),
        onCancel: () => app.goBackOr('/shop/cart/'),
      }),
    ).render();
    this.drawStep();
    CheckoutModel.getSingleton().resetShipping();
  }
}
