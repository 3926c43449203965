import { whileLoading } from '@/lib/loading';
import { PageView } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import { CheckoutBreadcrumbView } from '@/modules/shop/shared/components/checkoutBreadcrumbComponent/CheckoutBreadcrumbComponent';
import { openCartIfMissing } from '@/modules/shop/shared/hasCart';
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

/**
 * The base of the pages for the first step of the checkout: customers select a shipping address, and then a shipping
 * method. A subclass provides the address form or list.
 */
export abstract class ShippingStepView extends PageView {
  protected abstract form: AddressFormView;
  /** True when customers came from the order review. They return there after this step. */
  protected isUpdate!: boolean;
  private methods?: ShippingMethodsComponent;
  /** The address that was sent last. Responses for earlier addresses are ignored. */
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

  /**
   * Checks the address from the form, saves it in the customer's address book, and then sets it as the shipping address
   * of the order. If one of these steps fails, the form shows the error.
   */
  protected async submitForm(address: Address): Promise<Address | undefined> {
    // If customers have left the page, `when` waits until they return. Otherwise this address could replace one that
    // they have selected on another page.
    const chosen = await this.when(AddressSuggestionsModal.validate(address, this));
    if (!chosen) return undefined;
    this.form.refresh(chosen);
    const checked = this.form.getAddressModel().attributes;
    const kept = UserManager.hasUser() ? await this.saveAddress(checked) : checked;
    await this.saveShippingAddress(kept);
    return kept;
  }

  /**
   * Saves the address in the address book. The form then knows the id of the address, so that sending the form again
   * doesn't create a second one.
   */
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
      if (this.shippingTo !== address || openCartIfMissing(failure)) return;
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
      // On phones, the bar with the button would cover the error.
      return list.parent().find('.field__error')[0]?.scrollIntoView({ block: 'nearest' });
    }
    app.navigate(this.isUpdate ? '/shop/review/' : await this.paymentPage());
  }

  /**
   * Returns the address of the payment page: the list of saved cards, or the page for a new card if there are none. If
   * the cards can't be loaded, the list shows the error.
   */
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
