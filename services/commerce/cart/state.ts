import { newId, Records } from '../../records.ts';
import type { Members, World } from '../../world.ts';
import type { Product } from '../catalogue/state.ts';
import { dollars } from '../money.ts';

declare module '../../world.ts' {
  interface World {
    shop: Shop;
  }
}

export const members: Members = {
  shop: ({ catalogue }) => new Shop(catalogue),
};

/** A product that a customer puts into the cart. The `auto_delivery_…` members say how often it is sent again. */
export interface Choice {
  product_id: number;
  quantity: number;
  auto_delivery_value?: number;
  auto_delivery_unit?: 'D' | 'W' | 'M';
}

export type Line = Choice & Omit<Product, 'id' | 'stock'> & { id: number };

export interface Cart {
  id: number;
  line_items: Line[];
  coupons: { code: string; discounted_amount: number }[];
  subtotal: number;
  total_before_tax: number;
  total_tax: number;
  total_amount: number;
}

/** The carts that customers fill, and the shop's promotions. */
export class Shop {
  carts = new Records<Cart>();
  /** The discount of each promo code, as a fraction of the subtotal. */
  promotions = new Map([['HAPPY-PAWS', 0.1]]);

  constructor(private catalogue: World['catalogue']) {}

  /** Makes a new cart with these products. */
  fill(...choices: Choice[]): Cart {
    const sums = { subtotal: 0, total_before_tax: 0, total_tax: 0, total_amount: 0 };
    const cart = this.carts.add({ id: newId(), line_items: [], coupons: [], ...sums });
    for (const choice of choices) this.put(cart, choice);
    return cart;
  }

  /**
   * Adds a product to a cart, or replaces the line `place` with it. If the cart already has the product with the same
   * auto-delivery, the quantity of that line grows. Returns undefined when the shop doesn't sell the product.
   */
  put(cart: Cart, choice: Choice, place?: Line): Line | undefined {
    const found = this.catalogue.find(choice.product_id);
    if (!found) return undefined;
    const { stock: _, ...product } = found;
    const same = place ?? cart.line_items.find((line) => isSame(line, choice));
    const quantity = choice.quantity + (same && !place ? same.quantity : 0);
    const line = { ...product, ...choice, quantity, id: same?.id ?? newId() };
    if (same) cart.line_items[cart.line_items.indexOf(same)] = line;
    else cart.line_items.push(line);
    this.addUp(cart);
    return line;
  }

  takeOut(cart: Cart, line: Line): void {
    cart.line_items = cart.line_items.filter((other) => other !== line);
    this.addUp(cart);
  }

  /** Returns the first line whose quantity is larger than the stock, if there is one. */
  soldOut({ line_items }: Cart): Line | undefined {
    return line_items.find((line) => line.quantity > (this.catalogue.find(line.product_id)?.stock ?? 0));
  }

  /**
   * Applies a promo code to a cart. Returns false when the code is unknown.
   * Entering a code twice has no further effect.
   */
  redeem(cart: Cart, entered: string): boolean {
    const code = entered.toUpperCase();
    if (!this.promotions.has(code)) return false;
    if (!cart.coupons.some((coupon) => coupon.code === code))
      cart.coupons.push({ code, discounted_amount: 0 });
    this.addUp(cart);
    return true;
  }

  /** Updates all sums of a cart. */
  addUp(cart: Cart, shipping = 0, taxRate = 0): void {
    cart.subtotal = dollars(cart.line_items.reduce((sum, line) => sum + line.unit_price * line.quantity, 0));
    for (const coupon of cart.coupons)
      coupon.discounted_amount = dollars(cart.subtotal * this.promotions.get(coupon.code)!);
    const goods = cart.subtotal - cart.coupons.reduce((sum, coupon) => sum + coupon.discounted_amount, 0);
    cart.total_before_tax = dollars(goods + shipping);
    cart.total_tax = dollars(goods * taxRate);
    cart.total_amount = dollars(cart.total_before_tax + cart.total_tax);
  }
}

const isSame = (one: Choice, other: Choice): boolean =>
  one.product_id === Number(other.product_id) &&
  one.auto_delivery_value === other.auto_delivery_value &&
  one.auto_delivery_unit === other.auto_delivery_unit;
