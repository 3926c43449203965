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
  /** Carrier and service: "UPS_GROUND". */
  method_type: string;
  description: string;
  shipping_cost: number;
  tax?: number;
}

/** What the shop knows of an order on its way; an empty record stands for what isn't chosen yet. */
export interface Checkout extends Attributes {
  cart?: Cart;
  shipping_address?: CommerceAddress;
  shipping_method?: Partial<ShippingMethod>;
  payment_method?: { CardNickname?: string; CardName?: string; LastFour?: string };
  billing_address?: CommerceAddress;
  /** What a vet has to know, by the product id of each prescription line. */
  form?: Record<string, { values: Record<string, string> }>;
}

/**
 * The checkout of the present cart, one for the running app; local storage keeps a copy of it under "checkout". Every step
 * answers with the whole of it, and with the cart as the shop has added it up.
 */
export class CheckoutModel extends Model<Checkout> {
  private static shared?: CheckoutModel;
  /** People have chosen an address for this order, perhaps before they went back to the cart. */
  hadAddress = this.hasAddress();

  static getSingleton(): CheckoutModel {
    CheckoutModel.shared ??= new CheckoutModel(JSON.parse(localStorage.getItem('checkout') ?? '{}'));
    return CheckoutModel.shared;
  }

  /** Forgets it once it is ordered. */
  static empty(): void {
    CheckoutModel.shared = undefined;
  }

  override initialize(): void {
    this.on('change', () => localStorage.setItem('checkout', JSON.stringify(this)));
  }

  /** Takes over what a step answered. */
  refresh(answer: Checkout): void {
    if (answer.cart) CartModel.getSingleton().take(answer.cart);
    this.set(answer);
    this.hadAddress ||= this.hasAddress();
  }

  hasAddress(): boolean {
    return !!this.get('shipping_address')?.street1;
  }

  /** The next list of the ways to ship marks the one that people have chosen. */
  keepMethod(): void {
    const { method_type } = this.get('shipping_method') ?? {};
    if (method_type) localStorage.setItem('shipping-method', method_type);
  }

  /** Address and method are to be chosen anew: nobody is shown the costs of an earlier choice. */
  resetShipping(): void {
    this.keepMethod();
    this.set({ shipping_method: {}, shipping_address: {} });
  }

  saveShippingAddress(address: Address): Promise<Checkout> {
    return this.step('shipping-address', AddressManager.toShippingBody(address));
  }

  /** The method goes back as it was listed. */
  saveShippingMethod(method: ShippingMethod): Promise<Checkout> {
    return this.step('shipping-method', method);
  }

  /** Puts the card of a finished card session into the wallet; its `id` can pay then. */
  addNewPaymentMethod({ sessionId }: { sessionId: string }): JQuery.jqXHR<{ id: number }> {
    return saveCard(sessionId);
  }

  /** Pays with a saved card, or with the card that a guest entered in a session. */
  addPaymentMethod(info: { cardId?: number | string; sessionId?: string }): Promise<Checkout> {
    const { cardId, sessionId } = info;
    return this.step('payment', sessionId ? { session_id: sessionId } : { wallet_card_id: cardId });
  }

  /** Orders. Cart and checkout are over then, before anyone who waits for the answer goes on. */
  submitOrder(): Promise<{ order_id: number | string }> {
    const address = commerce`/checkout/${CartModel.getSingleton().id}/order/` + this.orderQuery();
    return CartModel.inTurn(async () => {
      const answer = await send(address, {}, { slow: true });
      // Without its number nobody knows whether there is an order: the cart stays.
      if (!answer?.order_id) throw new FormError(t('http.unknown'));
      // Views that still follow them see it, too.
      CartModel.getSingleton().forget();
      this.clear();
      for (const key of ['cart', 'customer_service_user_id', 'checkout']) localStorage.removeItem(key);
      CartModel.empty();
      CheckoutModel.empty();
      return answer;
    });
  }

  /** Whoever of the customer service helps with this order. */
  getCustomerServiceId(): string {
    const id = localStorage.getItem('customer_service_user_id');
    return id ? `customer_service_user_id=${encodeURIComponent(id)}` : '';
  }

  /** A guest is known by e-mail address only. */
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
