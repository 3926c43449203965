import { CartModel } from '@/shared/models/CartModel';

/** In place of a step that has nothing to order. The cart's page says why: it is empty, ordered or forgotten. */
export function openCart(): void {
  app.navigate('/shop/cart/', { replace: true });
}

/** Whether a step was refused because the shop has forgotten the cart: then people find out at its page. */
export function leftCart(failure: unknown): boolean {
  const isGone = (failure as JQueryXHR).status === 404;
  if (isGone) openCart();
  return isGone;
}

/** Whether there is something to order. Else, as after an order, people who go back find their empty cart. */
export function hasCart(): boolean {
  if (!CartModel.getSingleton().isEmpty()) return true;
  openCart();
  return false;
}
