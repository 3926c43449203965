import _ from 'underscore';
import { mayBeDone } from '@/lib/requests';
import { CheckoutModel } from '@/modules/shop/shared/models/CheckoutModel';
import { AddressCollection } from '@/shared/collections/AddressCollection';
import { AddressesComponent } from '@/shared/components/AddressesComponent/AddressesComponent';
import type { Address } from '@/shared/models/AddressModel';
import { AddressManager } from '@/util/AddressManager';
import { ErrorManager, metaOf } from '@/util/ErrorManager';
import { UserManager } from '@/util/UserManager';
import { orderAddress } from './orderAddress';
import { ShippingStepView } from './ShippingStepView';

/**
 * The first page of the checkout. Customers select a shipping address from their address book, and guests enter one.
 */
export class ShippingAddressView extends ShippingStepView {
  protected form!: AddressesComponent;

  override async load(): Promise<void> {
    const addresses = new AddressCollection();
    if (!UserManager.hasUser()) addresses.add(orderAddress() ?? []);
    else if (!(await this.hasLoaded(addresses.fetch({ cache: true, expires: 10 })))) return;
    const order = CheckoutModel.getSingleton();
    const sent = order.hadAddress ? orderAddress() : undefined;
    const marked = sent && addresses.find(({ id }) => id === sent.id);
    this.form = this.own(
      new AddressesComponent({
        addressCollection: addresses,
        marked,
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
    if (order.hasAddress() && marked && sent && isSamePlace(marked.attributes, sent)) {
      // The order keeps its address and shipping method until the customer changes something.
      order.keepMethod();
      this.showMethods();
    } else {
      order.resetShipping();
      this.form.selectDefault();
    }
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

  /**
   * Saves the address in the address book, and adds it to the list on the page. It stays there even if the shop then
   * refuses it for the order.
   */
  protected override async saveAddress(address: Address): Promise<Address> {
    try {
      const saved = await super.saveAddress(address);
      this.form.keep(saved);
      return saved;
    } catch (failure) {
      // The address may have been saved although the response got lost. An error message asks customers to check this,
      // so the list has to be up to date.
      if (mayBeDone(failure as JQueryXHR)) this.form.options.addressCollection.fetch();
      throw failure;
    }
  }

  /** Saves the shipping address of the order. If this fails, the address in the list is deselected. */
  protected override async saveShippingAddress(address: Address): Promise<void> {
    try {
      await super.saveShippingAddress(address);
    } catch (failure) {
      this.form.unmark();
      throw failure;
    }
  }

  /**
   * Loads the page again when customers come back, so that the list shows the order's present address. An open form
   * stays, so that typed text isn't lost.
   */
  override onEnter(): void {
    if (this.$('[name="shippingAddress"]').length) this.load();
  }
}

/**
 * Whether two addresses are the same for the shop. An address of the address book can have changed since it was
 * selected for the order.
 */
const isSamePlace = (one: Address, other: Address): boolean =>
  _.isEqual(AddressManager.toShippingBody(one), AddressManager.toShippingBody(other));
