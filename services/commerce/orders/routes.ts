/*
 * Shows orders to the people who placed them. Signed-in customers get their whole list, and a
 * single order can also be opened by a guest.
 */
import { type Call, caller, found, routes, signedInRoutes } from '../../http.ts';
import { pictureAddress } from '../cart/record.ts';
import type { Order } from './state.ts';

/**
 * Cart, owner and email are taken out here, so they don't reach the response.
 */
function orderRecord(c: Call, { cart: _, owner: __, email: ___, ...order }: Order) {
  const line_items = order.line_items.map((line) => ({
    ...line,
    thumbnail_image: pictureAddress(c, line.thumbnail_image),
  }));
  return { ...order, line_items };
}

/**
 * An order with an owner opens only for that account. A guest's order needs its email in the
 * query, in upper or lower case.
 */
const isBuyer = (c: Call, order: Order): boolean =>
  order.owner
    ? order.owner === caller(c)?.id
    : order.email.toLowerCase() === c.req.query('email')?.toLowerCase();

export const signedIn = signedInRoutes().get('/orders', (c) =>
  c.json(c.var.world.orders.ofOwner(c.var.account.id).map((order) => orderRecord(c, order))),
);

export const open = routes().get('/orders/:number', (c) => {
  const order = c.var.world.orders.ofNumber(c.req.param('number'));
  // A stranger's order is treated like an unknown number, so the answer doesn't reveal that it
  // exists.
  return c.json(orderRecord(c, found(order && isBuyer(c, order) ? order : undefined)));
});
