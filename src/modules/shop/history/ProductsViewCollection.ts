import { MINUTE } from '@/lib/durations';
import { PageView } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import orderLine from '@/modules/shop/order/orderLine.html?template';
import { OrdersCollection } from '@/modules/shop/shared/collections/OrdersCollection';
import { OrderModel } from '@/modules/shop/shared/models/OrderModel';
import { ErrorManager } from '@/util/ErrorManager';
import { UserManager } from '@/util/UserManager';
import { sendForm } from '@/views/forms';
import guest from './guestHistory.html?template';
import history from './history.html?template';
import '@/modules/shop/order/orderLine.scss';

/**
 * The order history of a signed-in customer. Guests see a form instead, which finds an order by its number and their
 * email address.
 */
export class ProductsViewCollection extends PageView {
  override preinitialize(): void {
    this.className = 'orderHistory';
    this.events = { submit: this.searchStatus };
  }

  override async load(): Promise<void> {
    if (!UserManager.hasUser()) {
      this.fill(guest());
      return;
    }
    const orders = new OrdersCollection();
    const request = orders.fetch({ cache: false });
    if (await this.hasLoaded(request)) this.fill(history({ orders: orders.toJSON(), orderLine }));
  }

  private searchStatus(event: JQuery.TriggeredEvent): Promise<void> {
    const notFound = () => ErrorManager.renderModalError('The order was not found.');
    return sendForm(event, {
      check: ({ number, email }) => ({
        number: !number.trim() && t('shop.history.order-number-empty'),
        email: !email.trim() && t('shop.history.order-email-empty'),
      }),
      // Checks whether the order exists. The order page then takes the response from the cache.
      send: async (data) => {
        const [id, guestEmail] = [data['number'].trim(), data['email'].trim()];
        const order = new OrderModel({ id, guestEmail });
        await order.fetch({ cache: true, expires: MINUTE });
        const address = `/shop/order/?id=${encodeURIComponent(id)}&email=${encodeURIComponent(guestEmail)}`;
        return order.get('line_items') && address;
      },
      done: (address) => (address ? app.navigate(address) : notFound()),
      refused: notFound,
    });
  }
}
