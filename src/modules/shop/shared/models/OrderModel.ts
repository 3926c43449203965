import { commerce } from '@/lib/api';
import { Model } from '@/lib/framework';

/**
 * An order, which is loaded by its number: `new OrderModel({ id, guestEmail })`. Only the order of a guest needs the
 * email address. If `isOrderReviewPage` is true, `id` is the id of a cart, and the model loads its checkout.
 */
export class OrderModel extends Model {
  isOrderReviewPage = false;

  override url = (): string => {
    const address = this.isOrderReviewPage ? commerce`/checkout/${this.id}/` : commerce`/orders/${this.id}/`;
    const email = this.get('guestEmail');
    return email ? `${address}?email=${encodeURIComponent(email)}` : address;
  };
}
