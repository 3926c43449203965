import type { Members, World } from '../../world.ts';
import type { Cart } from '../cart/state.ts';
import { methodsFor, type ShippingMethod, taxRateOf } from './costs.ts';

declare module '../../world.ts' {
  interface World {
    checkouts: Checkouts;
  }
}

export const members: Members = {
  checkouts: ({ shop }) => new Checkouts(shop),
};

export interface CommerceAddress {
  first_name: string;
  last_name: string;
  street1: string;
  street2?: string;
  city: string;
  region_code: string;
  postal_code: string;
  country_code: string;
  phone?: string;
  email?: string;
}

/** What a customer has chosen so far in the checkout of a cart. */
export interface Checkout {
  shipping_address?: CommerceAddress;
  shipping_method?: ShippingMethod;
  payment_method?: { CardNickname: string; CardName: string; LastFour: string };
  billing_address?: CommerceAddress;
  /** The details of pet and vet for each prescription product in the cart, by product id. */
  form: Record<string, { values: Record<string, unknown> }>;
}

/** The checkout of each cart. */
export class Checkouts {
  private byCart = new WeakMap<Cart, Checkout>();

  constructor(private shop: World['shop']) {}

  /**
   * Returns the checkout of a cart.
   * Updates it first, because the cart's products decide the shipping costs and the needed details.
   */
  of(cart: Cart): Checkout {
    const checkout = this.byCart.get(cart) ?? { form: {} };
    this.byCart.set(cart, checkout);
    const chosen = checkout.shipping_method?.method_type;
    checkout.shipping_method = methodsFor(cart).find(({ method_type }) => method_type === chosen);
    this.shop.addUp(cart, checkout.shipping_method?.shipping_cost, taxRateOf(checkout.shipping_address));
    const prescribed = cart.line_items.filter((line) => line.is_rx).map((line) => line.product_id);
    checkout.form = Object.fromEntries(prescribed.map((id) => [id, checkout.form[id] ?? { values: {} }]));
    return checkout;
  }
}
