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

/** Where the order goes: an address of the owner's book, or the one that a guest enters. */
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
      // A look at the addresses alone doesn't change the order.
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

  /** What is in the address book counts, even if the order can't have it yet. */
  protected override async saveAddress(address: Address): Promise<Address> {
    try {
      const saved = await super.saveAddress(address);
      this.form.keep(saved);
      return saved;
    } catch (failure) {
      // People are told to look whether it has arrived: the list says so.
      if (mayBeDone(failure as JQueryXHR)) this.form.options.addressCollection.fetch();
      throw failure;
    }
  }

  /** An address that the order doesn't get isn't marked. */
  protected override async saveShippingAddress(address: Address): Promise<void> {
    try {
      await super.saveShippingAddress(address);
    } catch (failure) {
      this.form.unmark();
      throw failure;
    }
  }

  /** What is marked is what the order has by now. A form that is open keeps its text. */
  override onEnter(): void {
    if (this.$('[name="shippingAddress"]').length) this.load();
  }
}

/** An address of the book may have been changed since the order got it. */
const isSamePlace = (one: Address, other: Address): boolean =>
  _.isEqual(AddressManager.toShippingBody(one), AddressManager.toShippingBody(other));
