/*
 * Takes a cart through the steps of the checkout: address, shipping method, payment and finally
 * the order. Each step stores its choice in the checkout that belongs to the cart, and then sends
 * the whole checkout back. Reading the checkout also updates it, so a handler gets the current
 * shipping costs and totals. The order step checks that the earlier steps are done before it
 * places the order.
 */
import { type Call, caller, field, named, refuse, refuseAny, routes } from '../../http.ts';
import { cartRecord } from '../cart/record.ts';
import type { Cart } from '../cart/state.ts';
import { methodsFor } from './costs.ts';
import type { CommerceAddress } from './state.ts';

const cartOf = (c: Call): Cart => named(c, c.var.world.shop.carts, 'cart');
const checkoutOf = (c: Call) => c.var.world.checkouts.of(cartOf(c));

/** Answers with the whole checkout, which the app expects after every step. */
function answer(c: Call) {
  // This comes before cartRecord, because Checkouts.of adds up the cart with the current shipping
  // cost and tax rate.
  const checkout = checkoutOf(c);
  // JSON leaves out undefined values, so the default keeps the key in the response while no method
  // is chosen.
  const { shipping_method = {} } = checkout;
  return c.json({ ...checkout, shipping_method, cart: cartRecord(c, cartOf(c)) });
}

/** The required fields of an address, with the names that error messages use for them. */
const needed = {
  first_name: 'first name',
  last_name: 'last name',
  street1: 'street',
  city: 'city',
  region_code: 'state',
};

export function checkAddress(
  address: Record<string, unknown>,
  names: Record<string, string>,
  zip: string,
): void {
  // A filled field gives false and an empty one its message. Null and spaces count as empty.
  const missing = Object.entries(names).map(([name, word]) => [
    name,
    !String(address[name] ?? '').trim() && `Please enter the ${word}.`,
  ]);
  // Both "97201" and "97201-1234" match, but "9720" doesn't.
  const isZip = /^\d{5}(-\d{4})?$/.test(String(address[zip] ?? '').trim());
  refuseAny({ ...Object.fromEntries(missing), [zip]: !isZip && 'Please enter a zip code of 5 digits.' });
}

export const open = routes()
  .get('/checkout/:cart', answer)
  .post('/checkout/:cart/shipping-address', (c) => {
    const address = c.var.call.body as unknown as CommerceAddress;
    checkAddress({ ...address }, needed, 'postal_code');
    refuseAny({ country_code: address.country_code !== 'US' && 'We only ship within the United States.' });
    // After a change of address, the customer has to choose a shipping method again.
    Object.assign(checkoutOf(c), { shipping_address: address, shipping_method: undefined });
    return answer(c);
  })
  .get('/checkout/:cart/shipping-methods', (c) => {
    // Called only for its effect: it adds up the cart before the methods are worked out.
    checkoutOf(c);
    return c.json({ STANDARD: { shipping_methods: methodsFor(cartOf(c)) } });
  })
  .post('/checkout/:cart/shipping-method', (c) => {
    const type = field(c, 'method_type');
    const method = methodsFor(cartOf(c)).find(({ method_type }) => method_type === type);
    // The answer reads the checkout again, which adds the cost of the new method to the cart.
    checkoutOf(c).shipping_method = method ?? refuse(400, 'We can’t ship this way.');
    return answer(c);
  })
  .post('/checkout/:cart/payment', (c) => {
    const { wallet } = c.var.world;
    const checkout = checkoutOf(c);
    const session = wallet.session(field(c, 'session_id'));
    const saved = wallet.find(field(c, 'wallet_card_id'));
    // A saved card counts only if it belongs to the caller. A card just entered in the session
    // goes before it.
    const own = saved && saved.owner === caller(c)?.id ? saved : undefined;
    const card = session?.card ?? own ?? refuse(400, 'Please choose a card.');
    checkout.payment_method = {
      CardNickname: card.nickname,
      CardName: card.card_name,
      LastFour: card.lastfour,
    };
    // The shipping address serves as billing address until the app sends another one.
    checkout.billing_address = checkout.shipping_address;
    return answer(c);
  })
  .post('/checkout/:cart/order', (c) => {
    const { orders, shop } = c.var.world;
    // If the first response got lost, the app sends the order again. The customer must not get two orders.
    const placed = orders.ofCart(c.req.param('cart'));
    // This has to come before the cart is looked up, because placing the order removed that cart.
    // A repeated request gets the same number, with status 200 instead of 201.
    if (placed) return c.json({ order_id: placed.order_number });
    const cart = cartOf(c);
    // Reading the checkout here refreshes the totals that the order copies from the cart.
    const checkout = checkoutOf(c);
    const account = caller(c);
    const email = account?.email ?? c.req.query('email');
    if (!cart.line_items.length) refuse(400, 'Your cart is empty.');
    if (!email || !checkout.shipping_address) refuse(400, 'Please choose where to send it.');
    if (!checkout.shipping_method) refuse(400, 'Please choose a shipping method.');
    if (!checkout.payment_method) refuse(400, 'Please choose how to pay.');
    // Stock is checked last, right before the order takes the products out of it.
    const missing = shop.soldOut(cart);
    if (missing) refuse(400, `We no longer have enough of ${missing.name}.`);
    const order = orders.place(cart, checkout, { owner: account?.id, email });
    return c.json({ order_id: order.order_number }, 201);
  });
