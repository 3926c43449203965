import type { Call } from '../../http.ts';
import type { Cart } from './state.ts';

/**
 * Returns the full address of a picture.
 * A path alone would not work in the phone app, which has no server of its own.
 */
export const pictureAddress = (c: Call, path: string): string => new URL(path, c.req.url).href;

/** Returns the cart for a response, after updating its sums. */
export function cartRecord(c: Call, cart: Cart): Cart {
  c.var.world.checkouts.of(cart);
  const line_items = cart.line_items.map((line) => ({
    ...line,
    thumbnail_image: pictureAddress(c, line.thumbnail_image),
  }));
  return { ...cart, line_items };
}
