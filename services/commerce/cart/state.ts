import { newId, Records } from '../../records.ts';
import type { Members } from '../../world.ts';

declare module '../../world.ts' {
  interface World {
    shop: Shop;
  }
}

export const members: Members = {
  shop: () => new Shop(),
};

/** What the shop sells, as a line of a cart shows it. */
interface Product {
  id: number;
  name: string;
  slug: string;
  thumbnail_image: string;
  unit_price: number;
  list_price: number;
  is_rx: boolean;
  is_rx_food: boolean;
  is_rx_pharma: boolean;
  repeat_delivery_eligible_ind: boolean;
  repeat_delivery_available_intervals: { value: number; unit: 'days' | 'weeks' | 'months' }[];
  variants?: { values: { variant_id: number; values: Record<string, string> }[] };
}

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

function product(id: number, name: string, price: number, more: Partial<Product> = {}): Product {
  return {
    id,
    name,
    slug: name.toLowerCase().replaceAll(' ', '-'),
    thumbnail_image: '',
    unit_price: price,
    list_price: price,
    is_rx: false,
    is_rx_food: false,
    is_rx_pharma: false,
    repeat_delivery_eligible_ind: false,
    repeat_delivery_available_intervals: [],
    ...more,
  };
}

const sizes = {
  values: [
    { variant_id: 902, values: { Size: '4 lb' } },
    { variant_id: 903, values: { Size: '12 lb' } },
  ],
};
const everyMonth = {
  repeat_delivery_eligible_ind: true,
  repeat_delivery_available_intervals: [
    { value: 2, unit: 'weeks' as const },
    { value: 1, unit: 'months' as const },
  ],
};

/** The shop's small catalogue, its promotion and the carts that shoppers fill. */
export class Shop {
  products = new Records<Product>([
    product(901, 'Squeaky Hedgehog', 8.5),
    product(902, 'Salmon Kibble', 19, { ...everyMonth, variants: sizes }),
    product(903, 'Salmon Kibble', 46, { ...everyMonth, variants: sizes }),
    product(904, 'Kidney Care Diet', 38, { ...everyMonth, is_rx: true, is_rx_food: true }),
    product(905, 'Thyroid Tablets', 27, { is_rx: true, is_rx_pharma: true }),
  ]);
  carts = new Records<Cart>();
  /** The part of the subtotal that each promo code takes off. */
  promotions = new Map([['HAPPY-PAWS', 0.1]]);

  /** A new cart with these things in it. */
  fill(...choices: Choice[]): Cart {
    const cart = this.carts.add({ id: newId(), line_items: [], subtotal: 0, coupons: [] });
    for (const choice of choices) this.put(cart, choice);
    return cart;
  }

  /** Puts something into a cart, or in the place of a line; nothing when the shop doesn't have it. */
  put(cart: Cart, choice: Choice, place?: Line): Line | undefined {
    const found = this.products.find(choice.product_id);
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
