import { whileLoading } from '@/lib/loading';
import { PageView } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import { CheckoutBreadcrumbView } from '@/modules/shop/shared/components/checkoutBreadcrumbComponent/CheckoutBreadcrumbComponent';
import { leftCart } from '@/modules/shop/shared/hasCart';
import { CheckoutModel } from '@/modules/shop/shared/models/CheckoutModel';
import { ShippingMethodsComponent } from '@/modules/shop/shipping/components/shippingMethods/ShippingMethodsComponent';
import { CardsCollection } from '@/shared/collections/CardsCollection';
import { type Address, AddressModel } from '@/shared/models/AddressModel';
import { AddressManager } from '@/util/AddressManager';
import { ErrorManager } from '@/util/ErrorManager';
import { UserManager } from '@/util/UserManager';
import type { AddressFormView } from '@/views/AddressFormView';
import { AddressSuggestionsModal } from '@/views/AddressSuggestionsModal';
import step from './shippingStep.html?template';

/** The checkout's first step: an address, then a way to ship there. A subclass draws what the address is chosen with. */
export abstract class ShippingStepView extends PageView {
  protected abstract form: AddressFormView;
  /** From the review, people go back there. */
  protected isUpdate!: boolean;
  private methods?: ShippingMethodsComponent;
  /** The latest address: the answer for an earlier one comes too late. */
  private shippingTo?: Address;

  override initialize(): void {
    this.isUpdate = app.history.getFragment().includes('update');
  }

  override onExit(): void {
    localStorage.removeItem('shipping-method');
  }

  protected drawStep(): void {
    this.$content.html(step());
    this.own(new CheckoutBreadcrumbView()).render({ step: 1, container: this.$content });
    this.$('.shippingStep__address').append(this.form.el);
    this.announce();
  }

  /** What people typed is checked, kept in their address book, and then the order's address. Refusals are the form's to show. */
  protected async submitForm(address: Address): Promise<Address | undefined> {
    // Whoever has left may choose another address meanwhile: this one must not take its place.
    const chosen = await this.when(AddressSuggestionsModal.validate(address, this));
    if (!chosen) return undefined;
    this.form.refresh(chosen);
    const checked = this.form.getAddressModel().attributes;
    const kept = UserManager.hasUser() ? await this.saveAddress(checked) : checked;
    await this.saveShippingAddress(kept);
    return kept;
  }

  /** The form holds the saved record from then on: trying again makes no second one. */
  protected async saveAddress(address: Address): Promise<Address> {
    const model = new AddressModel(address);
    await this.when(whileLoading(model.save() as JQueryXHR));
    this.form.refresh(model.attributes);
    ErrorManager.renderModalSuccess(t('addressForm.new.success'));
    return model.attributes;
  }

  protected async saveShippingAddress(address: Address): Promise<void> {
    this.shippingTo = address;
    this.removeMethods();
    const saving = CheckoutModel.getSingleton().saveShippingAddress(address);
    try {
      await this.when(whileLoading(saving.then(() => AddressManager.setShippingAddress(address))));
    } catch (failure) {
      if (this.shippingTo !== address || leftCart(failure)) return;
      throw AddressManager.asFieldErrors(failure as JQueryXHR);
    }
    if (this.shippingTo === address) this.showMethods();
  }

  protected showMethods(): void {
    this.methods = this.own(new ShippingMethodsComponent({ onContinue: () => this.redirectToPayment() }));
    this.$('.shippingStep__methods').append(this.methods.el);
  }

  protected removeMethods(): void {
    this.methods?.remove();
    this.methods = undefined;
  }

  private async redirectToPayment(): Promise<void> {
    ErrorManager.clearErrors();
    const choices = this.$('[name="shippingMethod"]');
    if (!choices.is(':checked')) {
      choices.first().trigger('focus');
      const list = this.$('.shippingStep__methods ul');
      ErrorManager.renderTooltipError(list, { title: t('global.error.no-option') });
      // On a phone it would stand behind the button.
      return list.parent().find('.field__error')[0]?.scrollIntoView({ block: 'nearest' });
    }
    app.navigate(this.isUpdate ? '/shop/review/' : await this.paymentPage());
  }

  /** The page of the saved cards also tells when it can't read them. */
  private async paymentPage(): Promise<string> {
    const newCard = '/shop/payment/new/';
    if (!UserManager.hasUser()) return newCard;
    const cards = new CardsCollection();
    const hasNone = await this.when(whileLoading(cards.fetch())).then(
      () => !cards.length,
      () => false,
    );
    return hasNone ? newCard : '/shop/payment/';
  }
}
