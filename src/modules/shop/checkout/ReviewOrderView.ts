import _ from 'underscore';
import { config } from '@/config';
import { eventBus } from '@/lib/eventBus';
import { whileLoading } from '@/lib/loading';
import { PageView } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import { isRefused } from '@/lib/requests';
import { formatAutoDeliveryOption } from '@/lib/utilities';
import { sumsList } from '@/modules/shop/order/orderSummaryComponent/sums';
import { CheckoutBreadcrumbView } from '@/modules/shop/shared/components/checkoutBreadcrumbComponent/CheckoutBreadcrumbComponent';
import { hasCart, openCart, openCartIfMissing } from '@/modules/shop/shared/hasCart';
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

/** The last step of the checkout. Customers see the whole order, can change each part of it, and place it. */
export class ReviewOrderView extends PageView<OrderModel> {
  private isOrdering = false;
  /** The HTML of the order that is on screen. `placeOrder` compares it with the current order. */
  private shown = '';

  override preinitialize(): void {
    this.events = { 'click .e-place-order': this.submitOrder };
  }

  override async load(): Promise<void> {
    const request = this.read();
    if (await this.hasLoaded(request)) this.show(await request);
  }

  /** Opens the cart page when the shop no longer has the cart. */
  protected override showMissing(): void {
    openCart();
  }

  /** Loads the order from the shop, and returns it as HTML. */
  private async read(): Promise<string> {
    const model = new OrderModel({ id: CartModel.getSingleton().id });
    model.isOrderReviewPage = true;
    const checkout = CheckoutModel.getSingleton();
    await CartModel.inTurn(() => model.fetch());
    this.model = model;
    const order = model.attributes as Checkout;
    checkout.refresh(order);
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

  /**
   * The address of an earlier step that the order still needs, or undefined. A step can become necessary when customers
   * change the cart.
   */
  private get missingStep(): string | undefined {
    if (CartModel.getSingleton().isEmpty()) return '/shop/cart/';
    if (!UserManager.hasUser()) {
      if (needsAccount()) return '/shop/login/';
      // Guests who have changed their email address have to enter the shipping address again.
      if (!orderAddress()) return '/shop/shipping-address/';
    }
    const { form = {} } = this.model.attributes as Checkout;
    // If the shop needs no data for the prescription, `form` is empty and the checkout has no such step.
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

  /** Places the order. Ignores further clicks until that has succeeded or failed. */
  private async submitOrder(): Promise<void> {
    if (this.isOrdering) return;
    if (!CartModel.getSingleton().exist()) return openCart();
    this.isOrdering = true;
    ErrorManager.clearErrors();
    const buttons = this.$('.e-place-order').attr('aria-busy', 'true');
    try {
      await whileLoading(this.placeOrder());
    } catch (failure) {
      if (openCartIfMissing(failure)) return;
      if (failure instanceof FormError) ErrorManager.renderModalError(failure.message);
      const { status, responseJSON } = failure as JQueryXHR;
      if (isRefused(status))
        ErrorManager.renderModalError(`Unable to Place Order.  ${responseJSON?.detail ?? ''}`.trim());
    } finally {
      this.isOrdering = false;
      buttons.removeAttr('aria-busy');
    }
  }

  /**
   * Places the order if it is still the same as on screen. If another tab or the shop has changed the order, shows the
   * new order instead, so that customers never pay for something that they haven't seen.
   */
  private async placeOrder(): Promise<void> {
    const { shown } = this;
    const content = await this.read().catch((failure) => {
      // The shop removes a cart when it is ordered. So an earlier attempt may have succeeded although its response got
      // lost. `CheckoutModel.submitOrder()` then returns the number of that order.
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

  /**
   * Loads the order again when customers come back. While the order is being placed, this could fail, because the shop
   * then removes the cart.
   */
  override onEnter(): void {
    if (!this.isOrdering && hasCart()) this.loadAll();
  }
}
