import { config } from '@/config';
import type { Attributes, Model } from '@/lib/framework';
import { whileLoading } from '@/lib/loading';
import { PageView } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import { isRefused } from '@/lib/requests';
import { Call } from '@/models/call';
import { Profile } from '@/models/profile';
import { Question } from '@/models/question';
import { Thread } from '@/models/thread';
import { type Card, type CardRefusal, drawWalletButtons } from '@/platform/payment';
import { ErrorManager, metaOf } from '@/util/ErrorManager';
import { LoggerManager } from '@/util/LoggerManager';
import { MenuManager } from '@/util/MenuManager';
import { type Coupon, RegisterClientService, type ServiceType, StripeService } from '@/util/PaymentManager';
import { UserManager } from '@/util/UserManager';
import { FormError, sendForm } from '@/views/forms';
import { Checkout, type Preparation } from './Checkout';
import page from './payment.html?template';
import methods from './paymentMethods.html?template';
import summary from './paymentSummary.html?template';
import { dollars, type Price, priceOf } from './price';
import { walletOrder } from './walletOrder';
import './payment.scss';

interface Options {
  type: ServiceType;
  id: string;
  coupon?: Coupon;
}

const cardFields = ['number', 'name', 'exp_month', 'exp_year', 'cvc'];
const makeItem: Record<ServiceType, (id: string) => Model> = {
  consultation: (id) => new Thread({ id }),
  call: (id) => new Call({ id }),
  question: (id) => new Question({ id }),
};

/** The payment page of a consultation, a call or a question. */
export class PaymentFormView extends PageView {
  private readonly type: ServiceType;
  /** The promo code that was accepted last. */
  private coupon?: Coupon;
  private readonly profile = new Profile({ kind: 'users' });
  private readonly cards = new StripeService(config.constants.STRIPE_KEY);
  private checkout!: Checkout;
  private hasWallet?: boolean;

  constructor({ type, id, coupon }: Options) {
    super({ model: makeItem[type](id) });
    this.type = type;
    this.coupon = coupon;
  }

  override preinitialize(): void {
    this.className = 'paymentPage';
    this.events = {
      'submit .e-new-card': this.onSubmit,
      'submit .e-remembered': this.onSubmitRemember,
      'click .e-promo': this.showPromoField,
      'submit .e-promo-form': this.validatePromoCode,
      'click .e-cvc-help': this.showCVCHelpLayer,
      'focusin .e-cvc-help': this.showCVCHelpLayer,
      'focusout .e-cvc-help': this.showCVCHelpLayer,
      'change [name="method"]': this.setPaymentMethodActive,
      'input [inputmode="numeric"]': this.keepDigits,
    };
  }

  override async load(): Promise<void> {
    const options = { cache: false };
    const facts = [this.profile.fetch(options), this.model.fetch(options), UserManager.requestUser()];
    if (!(await this.hasLoaded(...facts))) return;
    this.checkout = new Checkout(this.type, this.model);
    if (!this.checkout.isDue) {
      // The consultation was paid before, for example by an owner who opens this page again.
      app.navigate(`/consultation/?id=${this.model.id}`, { replace: true });
      return;
    }
    const isInsured = UserManager.hasHollenbyInsurance();
    this.fill(page({ service: this.service, isInsured, email: config.constants.SUPPORT_EMAIL }));
    this.draw();
    if (this.checkout.isUnclear) ErrorManager.renderModalError(t('payment.unclear'));
  }

  /** The last part of the keys of the page's texts, which depend on what the owner pays for. */
  private get service(): string {
    const isFollowUp = this.type === 'consultation' && this.model.get('status') !== Thread.STATUS_CREATED;
    return isFollowUp ? 'followupconsultation' : this.type;
  }

  getInitialPrice(): number {
    return Number(this.model.get(this.type === 'consultation' ? 'thread_price' : 'price'));
  }

  private get price(): Price {
    return priceOf(this.getInitialPrice(), this.coupon);
  }

  /** Draws the price again. The card's fields keep what was typed. */
  private draw(): void {
    const { price, type, service } = this;
    const { isPaid } = this.checkout;
    const isInsured = UserManager.hasHollenbyInsurance();
    this.$('.e-summary').html(summary({ ...price, type, service, isPaid, isInsured, dollars }));
    const place = this.$('.e-methods');
    if (isPaid || !price.isPaymentNeeded) place.empty();
    else if (!place.children().length) this.drawMethods(place);
    this.$('.e-amount').text(dollars(price.final));
    this.announce();
  }

  private async drawMethods(place: JQuery): Promise<void> {
    place.html(methods(this.profile.get('stripe_info')));
    const element = place.find('.e-wallet')[0]!;
    try {
      await drawWalletButtons(element, {
        createOrder: () => this.walletOrder,
        onApprove: (approval, authorize) => this.payByWallet(approval, authorize),
      });
      this.hasWallet = true;
    } catch {
      this.hasWallet = false;
      const missing = new Error('Paypal module was not loaded');
      missing.name = 'PaypalException';
      LoggerManager.send(missing);
    }
  }

  private get walletOrder(): object {
    return walletOrder(this.type, String(this.model.id), this.price.final);
  }

  setPaymentMethodActive(event: JQuery.TriggeredEvent): void {
    if (event.target.value === 'wallet' && this.hasWallet === false) {
      ErrorManager.renderModalError(t('payment.paypalUnavailable'));
    }
  }

  /** Pays with a new card. */
  onSubmit(event: JQuery.TriggeredEvent): Promise<void> {
    const check = (card: Attributes) =>
      Object.fromEntries(
        cardFields.map((name) => [name, !card[name].trim() && t(`payment.cc.error.${name}`)]),
      );
    return this.submit(event, (card) => this.register(card as Card), check);
  }

  /** Pays with the saved card, or confirms when nothing is left to pay. */
  onSubmitRemember(event: JQuery.TriggeredEvent): Promise<void> {
    return this.submit(event, () => this.confirmCard());
  }

  /**
   * Throws when the saved card isn't the one on the page any more: another tab may have replaced it, or the response to a
   * new card got lost.
   */
  private async confirmCard(): Promise<undefined> {
    const shown = this.$('.e-last4');
    if (!shown.length) return;
    await this.profile.fetch({ cache: false });
    const { last4 } = this.profile.get('stripe_info');
    if (shown.text() === String(last4)) return;
    shown.text(last4);
    throw new FormError(t(this.checkout.isUnclear ? 'payment.unclear' : 'payment.cc.changed', { last4 }));
  }

  private async submit(
    event: JQuery.TriggeredEvent,
    prepare?: (fields: Attributes) => Promise<undefined>,
    check?: (fields: Attributes) => Record<string, string | false>,
  ): Promise<void> {
    event.preventDefault();
    if (this.checkout.isBusy) return;
    await sendForm(event, {
      check,
      send: (fields) => this.pay(prepare && (() => prepare(fields))),
      done: (address) => this.leave(address),
    });
  }

  /**
   * Returns the address of the next page. If the owner has left this page in the meantime, a banner on the current page
   * confirms the payment.
   */
  private async pay(prepare?: Preparation): Promise<string | undefined> {
    if (!this.checkout.isPaid) await this.confirmPrice();
    const address = await this.checkout.pay(this.coupon?.id, prepare);
    if (!this.isCurrent) ErrorManager.renderModalSuccess(t('payment.done'));
    return address;
  }

  /**
   * Checks the price again, because a plan or a promo code can end while the page is open. Throws when the price has
   * changed.
   */
  private async confirmPrice(): Promise<void> {
    const { final } = this.price;
    await UserManager.requestUser();
    // If the response to a charge got lost, the promo code isn't checked again: it may be refused because that charge
    // has used it.
    if (this.coupon && !this.checkout.isUnclear) this.coupon = await this.checkAgain(this.coupon);
    if (this.price.final === final) return;
    this.draw();
    throw new FormError(t('payment.changed', { price: dollars(this.price.final) }));
  }

  /** Returns undefined when the promo code isn't valid any more. */
  private async checkAgain({ id }: Coupon): Promise<Coupon | undefined> {
    try {
      return (await this.cards.validateCouponCode(this.type, this.model.id, id)).data;
    } catch (failure) {
      if (![400, 404].includes((failure as JQueryXHR).status)) throw failure;
      return undefined;
    }
  }

  private async register(card: Card): Promise<undefined> {
    const token = this.cards
      .requestToken(card)
      .catch(({ message = t('http.error'), param }: CardRefusal): never => {
        throw new FormError(message, { [cardFields.includes(param!) ? param! : 'number']: message });
      });
    await new RegisterClientService().registerWithToken(token).catch((failure) => {
      const { status = 400 } = failure as Partial<JQueryXHR>;
      throw isRefused(status) ? failure : new FormError(t('payment.cc.unavailable'));
    });
    // The new card has replaced the saved one, even if the bank then refuses the charge.
    this.$('.e-last4').text(card.number.replace(/\D/g, '').slice(-4));
  }

  /** Pays by wallet, unless the owner has paid on the page while the wallet's window was open. */
  private async payByWallet(
    { orderID }: { orderID: string },
    authorize: () => Promise<object>,
  ): Promise<void> {
    if (!this.isCurrent || this.checkout.isBusy || this.checkout.isPaid) return;
    ErrorManager.clearErrors();
    const orderCreationData = this.walletOrder;
    const payment = this.pay(async () => {
      const { status } = (await authorize()) as { status?: string };
      // Only the status is logged, because the rest names the payer.
      const authorizedResponse = { status };
      LoggerManager.sendLog('Paypal', { orderCreationData, aproveData: { orderID }, authorizedResponse });
      return { orderId: orderID };
    });
    try {
      this.leave(await this.when(whileLoading(payment)));
    } catch (failure) {
      if (failure instanceof Error) ErrorManager.renderModalError(failure.message);
      else ErrorManager.renderErrorsInModal(metaOf(failure));
    }
  }

  /** Replaces this page in the history, so that Back doesn't lead to a payment that is done. */
  private leave(address?: string): void {
    MenuManager.renderMenu();
    if (address) app.navigate(address, { replace: true });
    else this.draw();
  }

  showPromoField(event?: JQuery.Event): void {
    event?.preventDefault();
    const link = this.$('.e-promo[aria-expanded]');
    const form = this.$('.e-promo-form').stop(true, true);
    const inside = form.children().stop(true, true);
    const isOpen = link.attr('aria-expanded') === 'true';
    link.attr('aria-expanded', String(!isOpen));
    if (isOpen) inside.fadeOut(200, () => form.slideUp(200));
    else form.slideDown(200, () => inside.fadeIn(200).find('input').trigger('focus'));
  }

  validatePromoCode(event: JQuery.TriggeredEvent): Promise<void> {
    return sendForm(event, {
      send: async ({ code }) => {
        const typed = code.replace(/\s/g, '');
        if (!typed) throw new FormError(t('payment.promocode.error'), { code: t('payment.promocode.error') });
        return this.cards.validateCouponCode(this.type, this.model.id, typed);
      },
      done: ({ data }) => {
        this.coupon = data;
        this.draw();
      },
    });
  }

  showCVCHelpLayer({ type }: JQuery.Event): void {
    const help = this.$('.e-cvc-text').stop(true, true);
    // The delay lets people press the button below, which moves up when the help closes.
    if (type === 'focusout') help.delay(300).fadeOut(200);
    else help.fadeIn(200);
  }

  /** Removes all characters but digits and spaces, which people type between the groups of a card number. */
  keepDigits({ target }: JQuery.TriggeredEvent): void {
    const digits = target.value.replace(/[^\d ]/g, '');
    if (digits !== target.value) target.value = digits;
  }
}
