import { commerce } from '@/lib/api';
import { Collection } from '@/lib/framework';
import { OrderModel } from '@/modules/shop/shared/models/OrderModel';

/** What the person signed in has ordered. */
export class OrdersCollection extends Collection<OrderModel> {
  override url = (): string => commerce`/orders/`;

  override preinitialize(): void {
    this.model = OrderModel;
  }
}
