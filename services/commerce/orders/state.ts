import { Records } from '../../records.ts';
import type { Members, World } from '../../world.ts';
import type { Cart } from '../cart/state.ts';
import type { Checkout, CommerceAddress } from '../checkout/state.ts';
import { pastOrders } from './seeds.ts';

declare module '../../world.ts' {
  interface World {
    orders: Orders;
  }
}

export const members: Members = {
  orders: (world) => new Orders(world),
};

interface OrderLine {
  /** The id of the product, with which the app can put it into a cart again. */
  id: number;
  name: string;
  slug: string;
  thumbnail_image: string;
  quantity: number;
  unit_price: number;
  tracking: { tracking_url: string }[];
}

export interface Order {
  id: number;
  /** The number that customers see. */
  order_number: string;
  cart: number;
  /** The account's id. Orders of guests have only the email address. */
  owner?: number;
  email: string;
  status: string;
  order_date: string;
  line_items: OrderLine[];
  subtotal: number;
  shipping_cost: number;
  total_before_tax: number;
  total_tax: number;
  total_amount: number;
  coupons: { discounted_amount: number }[];
  shipping_method: { description: string };
  shipping_address: CommerceAddress;
  billing_address: CommerceAddress;
  payments: { card_type: string; last_four: string }[];
}

const firstNumber = 700100;

/** All orders. `past` has the seeded ones, and `list` those that were placed since the services started. */
export class Orders extends Records<Order> {
  readonly past: Order[];

  constructor(private world: World) {
    super();
    this.past = pastOrders(world);
  }

  /** Returns the orders of an account, the latest first. */
  ofOwner(owner: number): Order[] {
    return [...this.past, ...this.list].filter((order) => order.owner === owner).reverse();
  }

  ofCart(cart: unknown): Order | undefined {
    return this.list.find((order) => order.cart === Number(cart));
  }

  ofNumber(number: string): Order | undefined {
    return [...this.past, ...this.list].find((order) => order.order_number === number);
  }

  /**
   * Places the order for a cart whose checkout is complete.
   * Removes the cart, and reduces the stock of its products.
   */
  place(cart: Cart, checkout: Checkout, buyer: Pick<Order, 'owner' | 'email'>): Order {
    const { catalogue, clock, shop, subscriptions } = this.world;
    const { shipping_method, shipping_address, billing_address, payment_method } = checkout;
    for (const line of cart.line_items) {
      catalogue.find(line.product_id)!.stock -= line.quantity;
      if (buyer.owner && line.auto_delivery_value) subscriptions.begin(buyer.owner, line, checkout);
    }
    shop.carts.remove(cart);
    const id = firstNumber + this.list.length;
    return this.add({
      ...buyer,
      id,
      order_number: String(id),
      cart: cart.id,
      status: 'Processing',
      order_date: new Date(clock.now).toISOString(),
      line_items: cart.line_items.map(
        ({ product_id, name, slug, thumbnail_image, quantity, unit_price }) => ({
          id: product_id,
          name,
          slug,
          thumbnail_image,
          quantity,
          unit_price,
          tracking: [],
        }),
      ),
      subtotal: cart.subtotal,
      shipping_cost: shipping_method!.shipping_cost,
      total_before_tax: cart.total_before_tax,
      total_tax: cart.total_tax,
      total_amount: cart.total_amount,
      coupons: cart.coupons,
      shipping_method: { description: shipping_method!.description },
      shipping_address: shipping_address!,
      billing_address: billing_address!,
      payments: [{ card_type: payment_method!.CardName, last_four: payment_method!.LastFour }],
    });
  }
}
