import type { Checkout } from '@/modules/shop/shared/models/CheckoutModel';
import type { Cart } from '@/shared/models/CartModel';
import orderSums from './orderSums.html?template';
import './orderSums.scss';

/** Returns the costs of an order as an HTML list, from the price of the products to the total. */
export const sumsList = (cart: Partial<Cart>, checkout: Checkout): string =>
  orderSums(sumsOf(cart, checkout));

/**
 * Returns the costs that customers see. The shop's totals contain the costs of the previous shipping method until
 * customers select a new one. Until then, the totals are calculated here without shipping costs.
 */
export function sumsOf(cart: Partial<Cart>, { shipping_method }: Checkout) {
  const { subtotal = 0, total_before_tax = 0, total_tax = 0, total_amount = 0, coupons = [] } = cart;
  const shipping = shipping_method?.shipping_cost;
  const sums = { subtotal, shipping, coupons, total_before_tax, total_tax, total_amount };
  if (shipping !== undefined) return sums;
  const goods = coupons.reduce(
    (rest: number, coupon: { discounted_amount: number }) => rest - coupon.discounted_amount,
    subtotal,
  );
  return { ...sums, total_before_tax: goods, total_amount: goods + total_tax };
}
