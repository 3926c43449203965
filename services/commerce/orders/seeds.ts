/*
 * Builds the example orders that exist when the services start. Names, pictures and prices come
 * from the catalogue and dates are counted back from the clock, so both must be ready before
 * pastOrders runs.
 */
import { DAY } from '../../clock.ts';
import { people } from '../../seeds/people.ts';
import type { World } from '../../world.ts';
import { dollars } from '../money.ts';
import type { Order } from './state.ts';

/** The address of Emma, one of the seeded accounts. Her address book contains the same address. */
export const emmasHome = {
  first_name: 'Emma',
  last_name: 'Carter',
  street1: '1820 Juniper Lane',
  street2: 'Apt 4',
  city: 'Portland',
  region_code: 'OR',
  postal_code: '97201',
  country_code: 'US',
};

const tracking = (number: string) => [{ tracking_url: `https://parcels.example/track?number=${number}` }];

/** Returns the orders from before the services started. They have no taxes, because they were sent to Oregon. */
export function pastOrders({ catalogue, clock }: World): Order[] {
  // Fills in what the orders share. Each thing is a product id, a quantity and, if it was sent,
  // the number of its parcel.
  const order = (
    id: number,
    facts: Pick<Order, 'owner' | 'email' | 'status' | 'coupons'>,
    daysAgo: number,
    things: [product: number, quantity: number, trackingNumber?: string][],
  ): Order => {
    const line_items = things.map(([product, quantity, parcel]) => {
      // The product ids below must exist in the catalogue, or this fails at the start.
      const { name, slug, thumbnail_image, unit_price } = catalogue.find(product)!;
      const sent = parcel ? tracking(parcel) : [];
      return { id: product, name, slug, thumbnail_image, unit_price, quantity, tracking: sent };
    });
    // Rounding removes the small errors that adding fractions leaves behind.
    const subtotal = dollars(line_items.reduce((sum, line) => sum + line.unit_price * line.quantity, 0));
    const saved = facts.coupons.reduce((sum, { discounted_amount }) => sum + discounted_amount, 0);
    // With a subtotal of 40 and a coupon of 5, the total is 40 + 5.95 - 5 = 40.95.
    const total = dollars(subtotal + 5.95 - saved);
    // Cart 0 is only a filler: Orders.ofCart searches just the newly placed orders.
    return {
      ...facts,
      id,
      order_number: String(id),
      cart: 0,
      order_date: new Date(clock.ago(daysAgo * DAY)).toISOString(),
      line_items,
      subtotal,
      shipping_cost: 5.95,
      total_before_tax: total,
      total_tax: 0,
      total_amount: total,
      shipping_method: { description: 'Arrives in 3 to 5 business days' },
      shipping_address: emmasHome,
      billing_address: emmasHome,
      payments: [{ card_type: 'Visa', last_four: '4242' }],
    };
  };
  const { id: owner, email } = people.emma;
  // The oldest order comes first, because Orders.ofOwner reverses the list. The ids stay below
  // 700100, where the numbers of new orders begin. The second order has no owner, so it is a
  // guest's and opens by its email.
  return [
    order(700031, { owner, email, status: 'Delivered', coupons: [{ discounted_amount: 5 }] }, 64, [
      [31031, 1, 'BR-3107'],
      [31010, 2, 'BR-3107'],
    ]),
    order(700058, { email: 'ruth+cats@brindlo.test', status: 'Shipped', coupons: [] }, 6, [
      [35040, 1, 'BR-5522'],
    ]),
    order(700072, { owner, email, status: 'Shipped', coupons: [] }, 3, [
      [35032, 1, 'BR-7240'],
      [35010, 1],
    ]),
  ];
}
