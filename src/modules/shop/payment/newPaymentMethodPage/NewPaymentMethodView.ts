import { whileLoading } from '@/lib/loading';
import { t } from '@/lib/phrases';
import { explainRefusal, leavePayment } from '@/modules/shop/payment/paymentStep';
import { CheckoutBreadcrumbView } from '@/modules/shop/shared/components/checkoutBreadcrumbComponent/CheckoutBreadcrumbComponent';
import { hasCart } from '@/modules/shop/shared/hasCart';
import { CheckoutModel } from '@/modules/shop/shared/models/CheckoutModel';
import { orderAddress } from '@/modules/shop/shippingAddress/orderAddress';
import type { Address } from '@/shared/models/AddressModel';
import { CartModel } from '@/shared/models/CartModel';
import { type CardAddress, openCardSession, openGuestCardSession } from '@/shared/utils/cardSession';
import { enterCardOnPhone } from '@/shared/utils/phoneCardEntry';
import emptyContent from '@/templates/emptyContent.html?template';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { ErrorManager } from '@/util/ErrorManager';
import { UserManager } from '@/util/UserManager';
import { CardEntryPageView } from '@/views/CardEntryPageView';
import page from './newPaymentMethod.html?template';
import refused from './refusedCard.html?template';

/** The card to pay with: the id of a saved card, or the card session in which a guest has entered a card. */
type Payment = { cardId: number } | { sessionId: string };

/** Whether the order can be paid: it needs a cart and a shipping address. If one is missing, opens the page for it. */
export function canPay(): boolean {
  if (!hasCart()) return false;
  if (orderAddress()) return true;
  app.navigate('/shop/shipping-address/', { replace: true });
  return false;
}

/**
 * The checkout page for entering a new card. Customers with an account find the card among their saved cards
 * afterwards. The card of a guest is used only for this order.
 */
export class NewPaymentMethodView extends CardEntryPageView {
  private isInWallet = false;

  constructor(private isFromReview: boolean) {
    super();
  }

  private get address() {
    return orderAddress() as Address & CardAddress;
  }

  override get $framePlace(): JQuery {
    return this.$('.e-card');
  }

  override load(): Promise<void> {
    this.fill(page());
    this.own(new CheckoutBreadcrumbView()).render({ step: 2, container: this.$content });
    return this.initIframe();
  }

  /** When customers come back after the new card was saved, opens the list of their saved cards instead. */
  override onEnter(): void {
    if (!canPay()) return;
    if (this.isInWallet) app.navigate('/shop/payment/', { replace: true });
    else super.onEnter();
  }

  override async initIframe(): Promise<void> {
    if (!DeviceDetectionManager.isNativeApp()) return super.initIframe();
    if (UserManager.hasUser()) return this.enterCardOnPhone();
    // The card page of the phone app can only save cards in an account, which guests don't have.
    const button = { href: '/shop/login/', text: t('shop.payment.guestOnPhone.button') };
    const [title, description] = [t('shop.payment.guestOnPhone.title'), t('shop.payment.guestOnPhone.text')];
    this.$framePlace.html(emptyContent({ title, description, icon: 'payment', button }));
  }

  override openSession() {
    const { address } = this;
    return UserManager.hasUser() ? openCardSession(address) : openGuestCardSession(address.email!, address);
  }

  override async finish(sessionId: string): Promise<void> {
    return UserManager.hasUser() ? super.finish(sessionId) : this.saveNewPaymentMethod({ sessionId });
  }

  override useCard(cardId: number): Promise<void> {
    this.isInWallet = true;
    return this.saveNewPaymentMethod({ cardId });
  }

  override explainFailure(failure: unknown): void {
    explainRefusal(failure);
  }

  override leave(): void {
    super.leave('/shop/shipping-address/');
  }

  /**
   * Lets customers enter a card in the phone app. The card page that opens also makes the card the payment method of
   * the order.
   */
  private async enterCardOnPhone(): Promise<void> {
    const { state_province_region, zipcode, zip_code, street_address, city } = this.address;
    const isSaved = await this.when(
      enterCardOnPhone({
        route: 'checkout',
        state_province_region,
        zipcode: zipcode || zip_code || '',
        street_address,
        city,
        cart_id: String(CartModel.getSingleton().id),
      }),
    );
    if (isSaved) leavePayment(this.isFromReview);
    else this.leave();
  }

  private async saveNewPaymentMethod(payment: Payment): Promise<void> {
    ErrorManager.clearErrors();
    try {
      await this.when(whileLoading(CheckoutModel.getSingleton().addPaymentMethod(payment)));
      leavePayment(this.isFromReview);
    } catch (failure) {
      this.offerToPayAgain(failure, payment);
    }
  }

  /** Offers to try again with the card that was entered, or to enter another one. */
  private offerToPayAgain(failure: unknown, payment: Payment): void {
    explainRefusal(failure);
    this.$framePlace.html(refused());
    this.$('.e-pay-again').one('click', () => this.saveNewPaymentMethod(payment));
    this.$('.e-other-card').one('click', () => this.load());
  }
}
