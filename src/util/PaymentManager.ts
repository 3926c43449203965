import { config } from '@/config';
import { api, get, send } from '@/lib/api';
import { t } from '@/lib/phrases';
import { type Card, type CardRefusal, loadCardService } from '@/platform/payment';

/** What people pay for. */
export type ServiceType = 'consultation' | 'call' | 'question';

/** A promo code that the own API knows, with what it leaves to pay, in cents. */
export interface Coupon {
  id: string;
  difference_to_pay: number | string;
}

/** An order that the person agreed to in the wallet. */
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

/** The card-payment service: the only one that gets to see a card. */
export class StripeService {
  constructor(private key: string) {
    // So that it is there when the card is typed; a failure shows when it is needed.
    loadCardService().catch(() => {});
  }

  /** A token that stands for the card; rejects with a `CardRefusal`. */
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

/** Keeps a card for this and later payments. */
export class RegisterClientService {
  async registerWithToken(token: PromiseLike<string>): Promise<void> {
    const stale = [config.urls.users.profile];
    await send(api`/api/users/me/stripe/customers.json`, { stripe_token: await token }, { stale });
  }
}

export class PaymentService {
  /** Has the own API charge the saved card, or the wallet when the person agreed there. `coupon` is a coupon's id. */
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
