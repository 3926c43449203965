/*
 * Keeps the auto-deliveries of all accounts. Three examples are added at the start, and
 * Orders.place begins a new one for each line with a delivery interval that an account orders. A
 * subscription copies what it needs from the order line and the checkout, because the cart is
 * removed afterwards.
 */
import { newId, Records } from '../../records.ts';
import { people } from '../../seeds/people.ts';
import type { Members, World } from '../../world.ts';
import type { Line } from '../cart/state.ts';
import type { Checkout, CommerceAddress } from '../checkout/state.ts';
import { emmasHome } from '../orders/seeds.ts';

declare module '../../world.ts' {
  interface World {
    /** The auto-deliveries: products that an account gets again and again. */
    subscriptions: Subscriptions;
  }
}

/**
 * The constructor reads the catalogue and the clock right away, so the world must provide both by
 * then.
 */
export const members: Members = {
  subscriptions: (world) => new Subscriptions(world),
};

export interface Subscription {
  id: number;
  owner: number;
  sku: number;
  /**
   * Name and picture are copied, so they stay as they were when the subscription began.
   */
  product: { name: string; thumbnail_image: string };
  quantity: number;
  /** A date such as "2026-03-01". */
  next_ship_date: string;
  /** The date of the latest delivery. Empty before the first one. */
  last_ship_date: string;
  /**
   * A stands for a running auto-delivery and C for a canceled one, which stays in the list.
   */
  status: 'A' | 'C';
  delivery_cadence_value: number;
  delivery_cadence_unit: 'D' | 'W' | 'M';
  wallet_card: { nickname: string };
  shipping_address: CommerceAddress;
  shipping_method: { method_type: string };
  last_order_status: string;
  /** Why the owner stopped the auto-delivery, if a reason was given. */
  reason?: string;
}

/**
 * A month counts as 30 days, whatever the calendar says.
 */
const unitDays = { D: 1, W: 7, M: 30 };

export class Subscriptions extends Records<Subscription> {
  constructor(private world: World) {
    super();
    // Examples: flea drops for dogs (sent tomorrow), food (out of stock), and flea drops for cats (canceled).
    this.addPast(901, 35032, { next: 1, last: -27, cadence: [4, 'W'], last_order_status: 'shipped' });
    this.addPast(902, 20261, { next: 9, last: -19, cadence: [1, 'M'], last_order_status: 'backordered' });
    this.addPast(903, 35040, { next: 20, last: -36, cadence: [8, 'W'], status: 'C' });
  }

  /**
   * Canceled subscriptions are included, so that the owner can resume them.
   */
  of(owner: number): Subscription[] {
    return this.list.filter((subscription) => subscription.owner === owner);
  }

  /** Starts the auto-delivery of a product that was just ordered. */
  begin(owner: number, line: Line, { shipping_address, shipping_method, payment_method }: Checkout): void {
    // Every 2 weeks gives 2 * 7, so the next delivery is 14 days from now. Without a unit, months
    // are used.
    const { auto_delivery_value: value = 1, auto_delivery_unit: unit = 'M' } = line;
    // The address and the shipping method must be set by now. The order route refuses a checkout
    // without them before it places the order.
    this.add({
      id: newId(),
      owner,
      sku: line.product_id,
      product: { name: line.name, thumbnail_image: line.thumbnail_image },
      quantity: line.quantity,
      next_ship_date: this.world.clock.dayIn(value * unitDays[unit]),
      last_ship_date: '',
      status: 'A',
      delivery_cadence_value: value,
      delivery_cadence_unit: unit,
      wallet_card: { nickname: payment_method?.CardNickname ?? '' },
      shipping_address: shipping_address!,
      shipping_method: { method_type: shipping_method!.method_type },
      last_order_status: 'processing',
    });
  }

  /**
   * Adds an example for the seeded account. The numbers next and last count days from today, so
   * -27 is 27 days ago. With a next delivery in 1 day, that makes the 28 days of a 4-week cadence.
   */
  private addPast(
    id: number,
    sku: number,
    facts: { next: number; last: number; cadence: [number, 'W' | 'M'] } & Partial<Subscription>,
  ): void {
    // These three are split off because the record stores them under other names. The rest is
    // spread last and replaces defaults, such as the status of the canceled example.
    const { next, last, cadence, ...rest } = facts;
    const { name, thumbnail_image } = this.world.catalogue.find(sku)!;
    this.add({
      id,
      owner: people.emma.id,
      sku,
      product: { name, thumbnail_image },
      quantity: 1,
      next_ship_date: this.world.clock.dayIn(next),
      last_ship_date: this.world.clock.dayIn(last),
      status: 'A',
      delivery_cadence_value: cadence[0],
      delivery_cadence_unit: cadence[1],
      wallet_card: { nickname: 'Groceries' },
      shipping_address: emmasHome,
      shipping_method: { method_type: 'UPS_GROUND' },
      last_order_status: 'shipped',
      ...rest,
    });
  }
}
