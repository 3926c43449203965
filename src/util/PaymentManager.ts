import { config } from '@/config';
import { api, get, send } from '@/lib/api';
import { t } from '@/lib/phrases';
import { type Card, type CardRefusal, loadCardService } from '@/platform/payment';

/** What people pay for. */
export type ServiceType = 'consultation' | 'call' | 'question';

/** A promo code that Brindlo's own API has accepted, with the price that is left to pay, in cents. */
export interface Coupon {
  id: string;
  difference_to_pay: number | string;
}

/** An order that the owner has confirmed in the window of the online wallet. */
export interface WalletPayment {
  orderId: string;
}

const couponWords = { consultation: 'threads', call: 'calls', question: 'questions' };
const walletWords = { consultation: 'textconsultation', call: 'call', question: 'question' };

const chargeAddress = (type: ServiceType, id: unknown): string =>
  ({
    consultation: api`/api/users/me/threads/${id}/pay/stripe.json`,
    call: api`/api/call/${id}/pay/stripe.json`,
    question: api`/api/forum/questions/${id}/pay/stripe.json`,
  })[type];

/** The card service, the only service that gets the numbers of cards. */
export class StripeService {
  constructor(private key: string) {
    // Loads the service's script before it is needed. `requestToken` tries again after a failure, and reports it.
    loadCardService().catch(() => {});
  }

  /** Returns a token that stands for the card. Rejects with a `CardRefusal`. */
  async requestToken(card: Card): Promise<string> {
    try {
      const service = await loadCardService();
      service.setKey(this.key);
      return await service.makeToken(card);
    } catch (failure) {
      const isRefusal = !(failure instanceof Error);
      throw isRefusal ? failure : ({ message: t('payment.cc.unavailable') } satisfies CardRefusal);
    }
  }

  validateCouponCode(type: ServiceType, id: unknown, code: string): JQuery.jqXHR<{ data: Coupon }> {
    return get(api`/api/users/me/${couponWords[type]}/${id}/stripe/coupon.json`, { code });
  }
}

/** Saves a card for this payment and later ones. */
export class RegisterClientService {
  async registerWithToken(token: PromiseLike<string>): Promise<void> {
    const stale = [config.urls.users.profile];
    await send(api`/api/users/me/stripe/customers.json`, { stripe_token: await token }, { stale });
  }
}

export class PaymentService {
  /**
   * Asks Brindlo's own API to charge the online wallet if `wallet` is given, or else the owner's saved card. `coupon` is
   * the id of a `Coupon`.
   */
  chargeForService(
    id: unknown,
    coupon: string | undefined,
    type: ServiceType,
    wallet?: WalletPayment,
  ): JQuery.jqXHR {
    if (!wallet) {
      return send(chargeAddress(type, id), coupon ? { code: coupon } : {}, { method: 'GET', slow: true });
    }
    const address = api`/api/payment/${walletWords[type]}/${id}/paypal/authorize.json`;
    const query = coupon ? `?code=${encodeURIComponent(coupon)}` : '';
    return send(address + query, wallet, { json: true, slow: true });
  }
}
