import { commerce } from '@/lib/api';
import { Model } from '@/lib/framework';

/**
 * An order, by its number: `new OrderModel({ id, guestEmail })`, with the e-mail address only for a guest's. With
 * `isOrderReviewPage` it is what will be ordered: the checkout of the cart `id`.
 */
export class OrderModel extends Model {
  isOrderReviewPage = false;

  override url = (): string => {
    const address = this.isOrderReviewPage ? commerce`/checkout/${this.id}/` : commerce`/orders/${this.id}/`;
    const email = this.get('guestEmail');
    return email ? `${address}?email=${encodeURIComponent(email)}` : address;
  };
}
