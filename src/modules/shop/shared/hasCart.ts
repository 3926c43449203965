import { CartModel } from '@/shared/models/CartModel';

/**
 * Opens the cart page in place of a checkout step that has nothing to order. Customers see there that their cart is
 * empty or no longer exists.
 */
export function openCart(): void {
  app.navigate('/shop/cart/', { replace: true });
}

/** Whether a request has failed because the shop no longer has the cart. If so, opens the cart page. */
export function openCartIfMissing(failure: unknown): boolean {
  const isGone = (failure as JQueryXHR).status === 404;
  if (isGone) openCart();
  return isGone;
}

/**
 * Whether the cart contains any products. If not, opens the cart page, for example when customers go back to the
 * checkout after an order.
 */
export function hasCart(): boolean {
  if (!CartModel.getSingleton().isEmpty()) return true;
  openCart();
  return false;
}
