import { onAccountChange } from '@/lib/account';
import { commerce, send } from '@/lib/api';
import { type Attributes, Model } from '@/lib/framework';
import { t } from '@/lib/phrases';
import type { Address } from '@/shared/models/AddressModel';
import { type Cart, CartModel } from '@/shared/models/CartModel';
import { saveCard } from '@/shared/utils/cardSession';
import { AddressManager, type CommerceAddress } from '@/util/AddressManager';
import { UserManager } from '@/util/UserManager';
import { FormError } from '@/views/forms';

export interface ShippingMethod {
  /** The carrier and its service, such as "UPS_GROUND". */
  method_type: string;
  description: string;
  shipping_cost: number;
  tax?: number;
}

/**
 * The data of an order before it is placed. Parts that the customer hasn't selected yet are missing or empty objects.
 */
export interface Checkout extends Attributes {
  cart?: Cart;
  shipping_address?: CommerceAddress;
  shipping_method?: Partial<ShippingMethod>;
  payment_method?: { CardNickname?: string; CardName?: string; LastFour?: string };
  billing_address?: CommerceAddress;
  /** The data of pet and vet for each prescription product, by product id. */
  form?: Record<string, { values: Record<string, string> }>;
}

/**
 * The checkout of the current cart. The app has only one, and keeps a copy in local storage under "checkout". The shop
 * answers each step with the whole checkout, and with the new sums of the cart.
 */
export class CheckoutModel extends Model<Checkout> {
  private static shared?: CheckoutModel;
  /**
   * True when the customer has selected a shipping address for this order. Unlike `hasAddress()`, it stays true after
   * `resetShipping()`.
   */
  hadAddress = this.hasAddress();

  static getSingleton(): CheckoutModel {
    CheckoutModel.shared ??= new CheckoutModel(JSON.parse(localStorage.getItem('checkout') ?? '{}'));
    return CheckoutModel.shared;
  }

  /** Removes the app's only checkout, after an order and after a sign-in or sign-out. */
  static empty(): void {
    CheckoutModel.shared = undefined;
  }

  override initialize(): void {
    this.on('change', () => localStorage.setItem('checkout', JSON.stringify(this)));
  }

  /**
   * Updates the checkout and the cart from the shop's response to a step. If the account has changed since the request,
   * this does nothing, because the next person must not get the cart.
   */
  refresh(answer: Checkout): void {
    if (this !== CheckoutModel.shared) return;
    if (answer.cart) CartModel.getSingleton().take(answer.cart);
    this.set(answer);
    this.hadAddress ||= this.hasAddress();
  }

  hasAddress(): boolean {
    return !!this.get('shipping_address')?.street1;
  }

  /** Remembers the selected shipping method, so that the next list of shipping methods selects it again. */
  keepMethod(): void {
    const { method_type } = this.get('shipping_method') ?? {};
    if (method_type) localStorage.setItem('shipping-method', method_type);
  }

  /**
   * Clears the shipping address and the shipping method, so that customers don't see the costs of an earlier selection.
   */
  resetShipping(): void {
    this.keepMethod();
    this.set({ shipping_method: {}, shipping_address: {} });
  }

  saveShippingAddress(address: Address): Promise<Checkout> {
    return this.step('shipping-address', AddressManager.toShippingBody(address));
  }

  /** Saves the shipping method. The shop expects the whole object that it has listed, not only the `method_type`. */
  saveShippingMethod(method: ShippingMethod): Promise<Checkout> {
    return this.step('shipping-method', method);
  }

  /** Saves the card that was entered in a card session. The `id` in the response is needed to pay with the card. */
  addNewPaymentMethod({ sessionId }: { sessionId: string }): JQuery.jqXHR<{ id: number }> {
    return saveCard(sessionId);
  }

  /** Sets the payment method of the order: a saved card, or the card that a guest has entered in a card session. */
  addPaymentMethod(info: { cardId?: number | string; sessionId?: string }): Promise<Checkout> {
    const { cardId, sessionId } = info;
    return this.step('payment', sessionId ? { session_id: sessionId } : { wallet_card_id: cardId });
  }

  /** Places the order. When the promise resolves, the cart and the checkout are already empty. */
  submitOrder(): Promise<{ order_id: number | string }> {
    const address = commerce`/checkout/${CartModel.getSingleton().id}/order/` + this.orderQuery();
    return CartModel.inTurn(async () => {
      const answer = await send(address, {}, { slow: true });
      // Without an order number, it isn't certain that the shop has received the order. So the cart is kept.
      if (!answer?.order_id) throw new FormError(t('http.unknown'));
      // Some views still listen to the old cart and checkout, so these are emptied, too.
      CartModel.getSingleton().forget();
      this.clear();
      for (const key of ['cart', 'customer_service_user_id', 'checkout']) localStorage.removeItem(key);
      CartModel.empty();
      CheckoutModel.empty();
      return answer;
    });
  }

  /**
   * Returns the query parameter with the id of the customer service employee who helps with this order. Returns an
   * empty string if nobody helps.
   */
  getCustomerServiceId(): string {
    const id = localStorage.getItem('customer_service_user_id');
    return id ? `customer_service_user_id=${encodeURIComponent(id)}` : '';
  }

  /** Returns the query for placing the order. Guests have no account, so the shop needs their email address. */
  private orderQuery(): string {
    const email = AddressManager.getShippingAddress()?.email ?? '';
    const guest = UserManager.hasUser() ? '' : `email=${encodeURIComponent(email)}`;
    const query = [guest, this.getCustomerServiceId()].filter(Boolean).join('&');
    return query && `?${query}`;
  }

  private step(name: string, body: object): Promise<Checkout> {
    const address = commerce`/checkout/${CartModel.getSingleton().id}/${name}/`;
    return CartModel.inTurn(async () => {
      const answer = await send<Checkout>(address, body, { repeatable: true });
      this.refresh(answer);
      return answer;
    });
  }
}

onAccountChange(CheckoutModel.empty);
