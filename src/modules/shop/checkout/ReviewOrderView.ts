import _ from 'underscore';
import { config } from '@/config';
import { eventBus } from '@/lib/eventBus';
import { whileLoading } from '@/lib/loading';
import { PageView } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import { formatAutoDeliveryOption } from '@/lib/utilities';
import { sumsList } from '@/modules/shop/order/orderSummaryComponent/sums';
import { CheckoutBreadcrumbView } from '@/modules/shop/shared/components/checkoutBreadcrumbComponent/CheckoutBreadcrumbComponent';
import { hasCart, leftCart, openCart } from '@/modules/shop/shared/hasCart';
import { type Checkout, CheckoutModel } from '@/modules/shop/shared/models/CheckoutModel';
import { OrderModel } from '@/modules/shop/shared/models/OrderModel';
import { needsAccount } from '@/modules/shop/shared/needsAccount';
import { hasPrescriptionStep } from '@/modules/shop/shared/prescriptionStep';
import { orderAddress } from '@/modules/shop/shippingAddress/orderAddress';
import { type Cart, type CartLine, CartModel } from '@/shared/models/CartModel';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { ErrorManager } from '@/util/ErrorManager';
import { UserManager } from '@/util/UserManager';
import { FormError } from '@/views/forms';
import review from './review.html?template';
import reviewLine from './reviewLine.html?template';
import './review.scss';

/** Everything about the order before it is placed, each part with the way to change it. */
export class ReviewOrderView extends PageView<OrderModel> {
  private isOrdering = false;
  /** The content as people see it. */
  private shown = '';

  override preinitialize(): void {
    this.events = { 'click .e-place-order': this.submitOrder };
  }

  /** Also after people have changed something. */
  override async load(): Promise<void> {
    const request = this.read();
    if (await this.hasLoaded(request)) this.show(await request);
  }

  /** The shop has forgotten the cart. */
  protected override showMissing(): void {
    openCart();
  }

  /** The content, with the order as the shop has it now. */
  private async read(): Promise<string> {
    const model = new OrderModel({ id: CartModel.getSingleton().id });
    model.isOrderReviewPage = true;
    await CartModel.inTurn(() => model.fetch());
    this.model = model;
    const order = model.attributes as Checkout;
    CheckoutModel.getSingleton().refresh(order);
    const cart = CartModel.getSingleton().attributes as Cart;
    const isGuest = !UserManager.hasUser();
    return review({
      order,
      sums: sumsList(cart, order),
      lines: cart.line_items.map((line) => this.lineOf(line, order)).join(''),
      changePayment: isGuest ? '/shop/payment/update/new/' : '/shop/payment/update/?returnTo=review',
      changeAddress: isGuest ? '/shop/shipping-address/update/new/' : '/shop/shipping-address/update/',
    });
  }

  /** The step that a change of the cart has made necessary, if any. */
  private get missingStep(): string | undefined {
    if (CartModel.getSingleton().isEmpty()) return '/shop/cart/';
    if (!UserManager.hasUser()) {
      if (needsAccount()) return '/shop/login/';
      // The order would go to the e-mail address that they have corrected.
      if (!orderAddress()) return '/shop/shipping-address/';
    }
    const { form = {} } = this.model.attributes as Checkout;
    // Without any questions there is no such step.
    const isAsked = hasPrescriptionStep() && !_.isEmpty(form);
    const isOpen = (line: CartLine) => line.is_rx && _.isEmpty(form[line.product_id]?.values);
    const lines = CartModel.getSingleton().get('line_items')!;
    return isAsked && lines.some(isOpen) ? '/shop/prescription/' : undefined;
  }

  private show(content: string): void {
    const { missingStep } = this;
    if (missingStep) {
      app.navigate(missingStep, { replace: true });
      return;
    }
    this.shown = content;
    this.fill(content);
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

  /** Once, however often people press. */
  private async submitOrder(): Promise<void> {
    if (this.isOrdering) return;
    if (!CartModel.getSingleton().exist()) return openCart();
    this.isOrdering = true;
    ErrorManager.clearErrors();
    const buttons = this.$('.e-place-order').attr('aria-busy', 'true');
    try {
      await whileLoading(this.placeOrder());
    } catch (failure) {
      if (leftCart(failure)) return;
      if (failure instanceof FormError) ErrorManager.renderModalError(failure.message);
      const { status, responseJSON } = failure as JQueryXHR;
      if (status >= 400 && status < 500)
        ErrorManager.renderModalError(`Unable to Place Order.  ${responseJSON?.detail ?? ''}`.trim());
    } finally {
      this.isOrdering = false;
      buttons.removeAttr('aria-busy');
    }
  }

  /** Nobody pays for what they haven't seen: another tab, or the shop, may have changed the order meanwhile. */
  private async placeOrder(): Promise<void> {
    const { shown } = this;
    const content = await this.read().catch((failure) => {
      // The order may be placed already, its answer lost on the way: the shop tells.
      if (failure.status === 404) return shown;
      eventBus.trigger('loadFailure', failure);
      throw failure;
    });
    if (!this.isCurrent) return ErrorManager.renderModalError(t('shop.review.left'));
    if (content !== shown) {
      this.show(content);
      ErrorManager.renderModalError(t('shop.review.changed'));
      return;
    }
    const { order_id } = await CheckoutModel.getSingleton().submitOrder();
    menu?.renderBagItemsNumber();
    AnalyticsManager.trackEventOrderCompleted(this.model.attributes, order_id);
    sessionStorage.setItem('placedOrder', String(order_id));
    if (this.isCurrent) app.navigate(`/shop/confirmation/?id=${encodeURIComponent(order_id)}`);
    else ErrorManager.renderModalSuccess(t('shop.checkout.confirmation.title', { id: order_id }));
  }

  /** The shop forgets the cart of an order that is on its way. */
  override onEnter(): void {
    if (!this.isOrdering && hasCart()) this.loadAll();
  }
}
