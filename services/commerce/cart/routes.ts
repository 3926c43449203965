import { type Call, found, named, refuse, routes } from '../../http.ts';
import { cartRecord } from './record.ts';
import type { Cart, Choice } from './state.ts';

const cartOf = (c: Call): Cart => named(c, c.var.world.shop.carts, 'cart');

const lineOf = (c: Call, cart: Cart) =>
  found(cart.line_items.find(({ id }) => id === Number(c.req.param('line'))));

/**
 * Returns the products that a request adds to a cart. Refuses the request when the stock of a product is too small.
 * `held` has the lines that are already in the cart, because they need stock, too.
 */
function choices(c: Call, list = c.var.call.body.line_items as Choice[], held: Choice[] = []): Choice[] {
  const { catalogue } = c.var.world;
  for (const { product_id, quantity } of list) {
    const product = catalogue.find(product_id);
    if (!product) refuse(400, { product_id: 'We no longer sell this.' });
    if (!(Number.isInteger(Number(quantity)) && quantity > 0))
      refuse(400, { quantity: 'Please choose how many.' });
    const same = held.filter((line) => line.product_id === Number(product_id));
    const wanted = same.reduce((sum, line) => sum + line.quantity, Number(quantity));
    if (wanted > product.stock) refuse(400, { quantity: `We have ${product.stock} of these.` });
  }
  // Everything else in the request is ignored: a customer must not be able to set a price.
  return list.map(({ product_id, quantity, auto_delivery_value, auto_delivery_unit }) => ({
    product_id: Number(product_id),
    quantity: Number(quantity),
    auto_delivery_value,
    auto_delivery_unit,
  }));
}

/** These routes need no sign-in. Anybody who knows the id of a cart can change it, because guests have carts, too. */
export const open = routes()
  .post('/cart', (c) => c.json(cartRecord(c, c.var.world.shop.fill(...choices(c))), 201))
  .get('/cart/:cart', (c) => c.json(cartRecord(c, cartOf(c))))
  .post('/cart/:cart/item', (c) => {
    const filled = cartOf(c);
    for (const choice of choices(c, undefined, filled.line_items)) c.var.world.shop.put(filled, choice);
    return c.json(cartRecord(c, filled));
  })
  .put('/cart/:cart/item/:line', (c) => {
    const changed = cartOf(c);
    const [choice] = choices(c, [c.var.call.body.line_item as Choice]);
    c.var.world.shop.put(changed, choice!, lineOf(c, changed));
    return c.json(cartRecord(c, changed));
  })
  .delete('/cart/:cart/item/:line', (c) => {
    const changed = cartOf(c);
    c.var.world.shop.takeOut(changed, lineOf(c, changed));
    return c.json(cartRecord(c, changed));
  })
  .post('/cart/:cart/promo/:code', (c) => {
    const discounted = cartOf(c);
    if (!c.var.world.shop.redeem(discounted, c.req.param('code')))
      return c.json(['We don’t know this promo code.'], 400);
    return c.json(cartRecord(c, discounted));
  });
