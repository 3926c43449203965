import type { Checkout } from '@/modules/shop/shared/models/CheckoutModel';
import type { Cart } from '@/shared/models/CartModel';
import orderSums from './orderSums.html?template';
import './orderSums.scss';

/** What an order comes to, line by line, so that people can add it up themselves. */
export const sumsList = (cart: Partial<Cart>, checkout: Checkout): string =>
  orderSums(sumsOf(cart, checkout));

/** The shop's totals hold the costs of an earlier shipping method until a new one is chosen; people see none meanwhile. */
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
