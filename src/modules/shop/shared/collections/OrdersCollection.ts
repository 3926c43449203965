import { commerce } from '@/lib/api';
import { Collection } from '@/lib/framework';
import { OrderModel } from '@/modules/shop/shared/models/OrderModel';

/** The orders of the signed-in customer. */
export class OrdersCollection extends Collection<OrderModel> {
  override url = (): string => commerce`/orders/`;

  override preinitialize(): void {
    this.model = OrderModel;
  }
}
