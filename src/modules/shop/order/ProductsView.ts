import { PageView } from '@/lib/PageView';
import type { OrderModel } from '@/modules/shop/shared/models/OrderModel';
import order from './order.html?template';
import orderAddress from './orderAddress.html?template';
import orderLine from './orderLine.html?template';
import './orderLine.scss';

/** The page of one order, with its products, addresses and costs. */
export class ProductsView extends PageView<OrderModel> {
  override preinitialize(): void {
    this.className = 'orderPage';
  }

  override async load(): Promise<void> {
    const request = this.model.fetch({ cache: true });
    if (!(await this.hasLoaded(request))) return;
    const record = this.model.attributes;
    const { subtotal, shipping_cost, total_before_tax } = record;
    const beforeTax = Number(total_before_tax) || Number(subtotal ?? 0) + Number(shipping_cost ?? 0);
    this.fill(order({ order: record, beforeTax, orderLine, orderAddress }));
  }
}
