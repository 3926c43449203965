import { config } from '@/config';
import { whileLoading } from '@/lib/loading';
import { PageView } from '@/lib/PageView';
import { formatAutoDeliveryOption } from '@/lib/utilities';
import { sumsList } from '@/modules/shop/order/orderSummaryComponent/sums';
import { CheckoutBreadcrumbView } from '@/modules/shop/shared/components/checkoutBreadcrumbComponent/CheckoutBreadcrumbComponent';
import { type Checkout, CheckoutModel } from '@/modules/shop/shared/models/CheckoutModel';
import { OrderModel } from '@/modules/shop/shared/models/OrderModel';
import { hasPrescriptionStep } from '@/modules/shop/shared/prescriptionStep';
import { type Cart, type CartLine, CartModel } from '@/shared/models/CartModel';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { ErrorManager } from '@/util/ErrorManager';
import { UserManager } from '@/util/UserManager';
import review from './review.html?template';
import reviewLine from './reviewLine.html?template';
import './review.scss';

/** Everything about the order before it is placed, each part with the way to change it. */
export class ReviewOrderView extends PageView<OrderModel> {
  private isOrdering = false;

  override preinitialize(): void {
    this.events = {
      'click .e-place-order': this.submitOrder,
      'click .e-change-method': this.changeShippingMethod,
    };
  }

  /** As the shop has it now: also after people have changed something. */
  override async load(): Promise<void> {
    this.model = new OrderModel({ id: CartModel.getSingleton().id });
    this.model.isOrderReviewPage = true;
    if (!(await this.hasLoaded(this.model.fetch({ error: Brindlo.ajaxErrorCallback })))) return;
    const order = this.model.attributes as Checkout;
    CheckoutModel.getSingleton().refresh(order);
    const cart = CartModel.getSingleton().attributes as Cart;
    const isGuest = !UserManager.hasUser();
    this.fill(
      review({
        order,
        sums: sumsList(cart, order),
        lines: cart.line_items.map((line) => this.lineOf(line, order)).join(''),
        changePayment: isGuest ? '/shop/payment/update/new/' : '/shop/payment/update/?returnTo=review',
        changeAddress: isGuest ? '/shop/shipping-address/update/new/' : '/shop/shipping-address/update/',
      }),
    );
    const step = hasPrescriptionStep() ? 4 : 3;
    this.own(new CheckoutBreadcrumbView()).render({ step, container: this.$content });
  }

  private lineOf(line: CartLine, { form }: Checkout): string {
    const { auto_delivery_value: value, auto_delivery_unit: unit } = line;
    return reviewLine({
      line,
      canRepeat: config.toggleConfig.AUTO_DELIVERY && line.repeat_delivery_eligible_ind,
      interval: value && unit ? formatAutoDeliveryOption({ value, unit }) : 'Just Once',
      answers: line.is_rx ? (form?.[line.product_id]?.values ?? {}) : undefined,
    });
  }

  private changeShippingMethod(): void {
    const { method_type = '' } = this.model.get('shipping_method') ?? {};
    localStorage.setItem('shipping-method', method_type);
    app.navigate('/shop/shipping-method/update/');
  }

  /** Once, however often people press. */
  private async submitOrder(): Promise<void> {
    if (this.isOrdering) return;
    if (!CartModel.getSingleton().exist()) {
      app.navigate('/shop/cart/', { replace: true });
      return;
    }
    this.isOrdering = true;
    const buttons = this.$('.e-place-order').attr('aria-busy', 'true');
    try {
      const { order_id } = await whileLoading(CheckoutModel.getSingleton().submitOrder());
      menu?.renderBagItemsNumber();
      AnalyticsManager.trackEventOrderCompleted(this.model.attributes, order_id);
      if (this.isCurrent) app.navigate(`/shop/confirmation/?id=${encodeURIComponent(order_id)}`);
    } catch (failure) {
      const { status, responseJSON } = failure as JQueryXHR;
      if (status === 400)
        ErrorManager.renderModalError(`Unable to Place Order.  ${responseJSON?.detail ?? ''}`.trim());
    } finally {
      this.isOrdering = false;
      buttons.removeAttr('aria-busy');
    }
  }
}
