import { CartModel } from '@/shared/models/CartModel';

/** Whether there is something to order. Else, as after an order, people who go back find their empty cart. */
export function hasCart(): boolean {
  if (!CartModel.getSingleton().isEmpty()) return true;
  app.navigate('/shop/cart/', { replace: true });
  return false;
}
