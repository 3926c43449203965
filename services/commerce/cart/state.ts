import { newId, Records } from '../../records.ts';
import type { Members, World } from '../../world.ts';
import type { Product } from '../catalogue/state.ts';

declare module '../../world.ts' {
  interface World {
    shop: Shop;
  }
}

export const members: Members = {
  shop: ({ catalogue }) => new Shop(catalogue),
};

/** What a shopper asks for. */
export interface Choice {
  product_id: number;
  quantity: number;
  auto_delivery_value?: number;
  auto_delivery_unit?: 'D' | 'W' | 'M';
}

type Line = Choice & Omit<Product, 'id'> & { id: number };

export interface Cart {
  id: number;
  line_items: Line[];
  subtotal: number;
  coupons: { discounted_amount: number }[];
}

/** The carts that shoppers fill, and the shop's promotions. */
export class Shop {
  carts = new Records<Cart>();
  /** The part of the subtotal that each promo code takes off. */
  promotions = new Map([['HAPPY-PAWS', 0.1]]);

  constructor(private catalogue: World['catalogue']) {}

  /** A new cart with these things in it. */
  fill(...choices: Choice[]): Cart {
    const cart = this.carts.add({ id: newId(), line_items: [], subtotal: 0, coupons: [] });
    for (const choice of choices) this.put(cart, choice);
    return cart;
  }

  /** Puts something into a cart, or in the place of a line; nothing when the shop doesn't have it. */
  put(cart: Cart, choice: Choice, place?: Line): Line | undefined {
    const found = this.catalogue.find(choice.product_id);
    if (!found) return undefined;
    const line = { ...found, ...choice, id: place?.id ?? newId() };
    if (place) cart.line_items[cart.line_items.indexOf(place)] = line;
    else cart.line_items.push(line);
    this.addUp(cart);
    return line;
  }

  takeOut(cart: Cart, line: Line): void {
    cart.line_items = cart.line_items.filter((other) => other !== line);
    this.addUp(cart);
  }

  private addUp(cart: Cart): void {
    cart.subtotal = cart.line_items.reduce((sum, line) => sum + line.unit_price * line.quantity, 0);
  }
}
