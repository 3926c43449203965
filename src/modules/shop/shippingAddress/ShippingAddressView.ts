import { CheckoutModel } from '@/modules/shop/shared/models/CheckoutModel';
import { AddressCollection } from '@/shared/collections/AddressCollection';
import { AddressesComponent } from '@/shared/components/AddressesComponent/AddressesComponent';
import type { Address } from '@/shared/models/AddressModel';
import { AddressManager } from '@/util/AddressManager';
import { ErrorManager, metaOf } from '@/util/ErrorManager';
import { UserManager } from '@/util/UserManager';
import { ShippingStepView } from './ShippingStepView';

/** A guest who comes back or loads the page again finds their address; the next guest on this device doesn't. */
function enteredBefore(): Address[] {
  const address = AddressManager.getShippingAddress();
  return address?.email && address.email === localStorage.getItem('guestUserEmail') ? [address] : [];
}

/** Where the order goes: an address of the owner's book, or the one that a guest enters. */
export class ShippingAddressView extends ShippingStepView {
  protected form!: AddressesComponent;

  override async load(): Promise<void> {
    const addresses = new AddressCollection();
    if (!UserManager.hasUser()) addresses.add(enteredBefore());
    else if (!(await this.hasLoaded(addresses.fetch({ cache: true, expires: 10 })))) return;
    this.form = this.own(
      new AddressesComponent({
        addressCollection: addresses,
        // A look at the addresses alone doesn't change the order.
        marked:
          this.isUpdate || this.form
            ? addresses.get(AddressManager.getShippingAddress()?.id ?? '')?.attributes
            : undefined,
        isChoosing: true,
        onlyUS: true,
        onCancel: () => app.goBackOr('/shop/cart/'),
        onSelect: (address) => this.selectAddressForm(address),
        onSubmit: async (address) => {
          const kept = await this.submitForm(address);
          if (kept) this.form.switchToList(kept);
        },
      }),
    ).render();
    this.drawStep();
    this.form.options.toogleElement = this.$('.shippingStep__methods');
    this.form.selectDefault();
  }

  private async selectAddressForm(address: Address): Promise<void> {
    ErrorManager.clearErrors();
    if (address.country !== 'US') {
      this.removeMethods();
      ErrorManager.renderModalError('Please, select a US address');
      return;
    }
    await this.saveShippingAddress(address).catch((failure) =>
      ErrorManager.renderErrorsInModal(metaOf(failure)),
    );
  }

  /** What is marked is what the order has by now. A form that is open keeps its text. */
  override onEnter(): void {
    if (!this.$('[name="shippingAddress"]').length) return;
    localStorage.setItem(
      'shipping-method',
      CheckoutModel.getSingleton().get('shipping_method')?.method_type ?? '',
    );
    this.load();
  }

  override onExit(): void {
    localStorage.removeItem('shipping-method');
  }
}
