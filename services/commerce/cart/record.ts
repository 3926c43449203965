import type { Call } from '../../http.ts';
import type { Cart } from './state.ts';

/** A picture's address, which has to reach the phone app, too. */
export const pictureAddress = (c: Call, path: string): string => new URL(path, c.req.url).href;

/** The cart with its sums as they are now. */
export function cartRecord(c: Call, cart: Cart): Cart {
  c.var.world.checkouts.of(cart);
  const line_items = cart.line_items.map((line) => ({
    ...line,
    thumbnail_image: pictureAddress(c, line.thumbnail_image),
  }));
  return { ...cart, line_items };
}
