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

/** A saved card, or the session in which a guest entered one. */
type Payment = { cardId: number } | { sessionId: string };

/** A card pays an order that goes somewhere. */
export function canPay(): boolean {
  if (!hasCart()) return false;
  if (orderAddress()) return true;
  app.navigate('/shop/shipping-address/', { replace: true });
  return false;
}

/** A new card for the order. It goes into the owner's wallet; a guest's is for this order alone. */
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

  /** An owner who comes back finds the new card among the others. */
  override onEnter(): void {
    if (!canPay()) return;
    if (this.isInWallet) app.navigate('/shop/payment/', { replace: true });
    else super.onEnter();
  }

  override async initIframe(): Promise<void> {
    if (!DeviceDetectionManager.isNativeApp()) return super.initIframe();
    if (UserManager.hasUser()) return this.enterCardOnPhone();
    // The phone's card page saves cards into a wallet, which guests don't have.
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

  /** There, the card page pays the checkout by itself. */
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

  /** The card is entered by now: nobody has to type it again, but may take another one. */
  private offerToPayAgain(failure: unknown, payment: Payment): void {
    explainRefusal(failure);
    this.$framePlace.html(refused());
    this.$('.e-pay-again').one('click', () => this.saveNewPaymentMethod(payment));
    this.$('.e-other-card').one('click', () => this.load());
  }
}
