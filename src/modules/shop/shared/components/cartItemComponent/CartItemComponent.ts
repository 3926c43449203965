import $ from 'jquery';
import { config } from '@/config';
import { type Attributes, type Model, View, type ViewOptions } from '@/lib/framework';
import { isRefused } from '@/lib/requests';
import type { CartLine, CartModel } from '@/shared/models/CartModel';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { ErrorManager, type ErrorMeta, metaOf } from '@/util/ErrorManager';
import line from './cartItem.html?template';
import { quantityIn } from './quantity';
import './cartItem.scss';

interface Options extends ViewOptions<Model<CartLine>> {
  cart: CartModel;
}

const pauseInTyping = 1500;

/**
 * One line of the cart page. It sends the customer's changes to the shop, one at a time. For each change, it triggers
 * "changing" on its model, with a promise of whether the change succeeds. If the shop no longer has the line, it
 * triggers "missing".
 */
export class CartItemComponent extends View<Model<CartLine>> {
  private cart!: CartModel;
  private isBusy = false;
  private isLeaving = false;
  private stopWaiting?: () => void;

  constructor(options: Options) {
    super(options);
  }

  override preinitialize(): void {
    this.tagName = 'li';
    this.className = 'cartItem';
    this.events = {
      submit: this.preventSubmit,
      'focusout [name="cart-quantity"]': () => this.changeItemQuantity(),
      'input [name="cart-quantity"]': this.debouncedChangeItemQuantity,
      'change [name="auto-delivery"]': () => this.changeItemQuantity(),
      'click .e-remove': this.deleteItem,
    };
  }

  override initialize({ cart }: Options): void {
    this.cart = cart;
    this.listenTo(this.model, 'change', this.update);
    this.listenTo(this.model, 'remove', this.remove);
  }

  override render(): this {
    this.$el.html(this.content);
    return this;
  }

  private get content(): string {
    const hasAutoDelivery =
      config.toggleConfig.AUTO_DELIVERY && this.model.get('repeat_delivery_eligible_ind');
    return line({ ...this.model.attributes, hasAutoDelivery });
  }

  /**
   * Shows the new data of the line. The "Remove" button isn't drawn again, because a click would get lost if the button
   * was replaced between press and release.
   */
  private update(): void {
    const focused = this.el.contains(document.activeElement) && document.activeElement?.getAttribute('name');
    const news = $('<div>').html(this.content);
    for (const part of ['.cartItem__text', '.cartItem__choices']) this.$(part).replaceWith(news.find(part));
    if (focused) this.$(`[name="${focused}"]`).trigger('focus');
  }

  private preventSubmit(event: JQuery.TriggeredEvent): void {
    event.preventDefault();
    this.changeItemQuantity();
  }

  private debouncedChangeItemQuantity(): void {
    this.stopWaiting?.();
    this.stopWaiting = this.later(pauseInTyping, () => this.changeItemQuantity(true));
  }

  /**
   * Sends the quantity and the delivery interval if they have changed. If the field is empty, the saved quantity
   * returns, but not while the customer is still typing.
   */
  private changeItemQuantity(isTyping = false): void {
    this.stopWaiting?.();
    if (this.isBusy) return;
    const field = this.$('[name="cart-quantity"]');
    const quantity = quantityIn(String(field.val()));
    const saved = this.model.get('quantity')!;
    if (quantity === undefined) {
      if (!isTyping) field.val(saved);
      return;
    }
    field.val(quantity);
    const { interval } = this;
    if (quantity === Number(saved) && !this.isNew(interval)) return;
    const line_item = {
      quantity,
      product_id: this.model.get('product_id'),
      ...(interval?.auto_delivery_value && interval),
    };
    this.saveChoices(line_item);
  }

  /** Sends a change of the line. Until the response arrives, only this line is locked. */
  private async saveChoices(line_item: Attributes): Promise<void> {
    this.lock(true);
    const isDone = await this.follow(this.cart.editItem({ line_item }, this.model.id!));
    this.lock(this.isLeaving);
    if (isDone)
      AnalyticsManager.trackEventProductAddedToCartNoDescription(this.cart.attributes, this.model.id);
  }

  /**
   * Removes the line from the cart, also while a new quantity is being saved: pressing "Remove" moves the focus out of
   * the quantity field, which sends the quantity first.
   */
  private async deleteItem(): Promise<void> {
    if (this.isLeaving) return;
    this.stopWaiting?.();
    this.isLeaving = true;
    this.lock(true);
    AnalyticsManager.trackEventProductRemovedFromCart(this.cart.attributes, this.model.id);
    this.isLeaving = await this.follow(this.cart.deleteItem(this.model.id!));
    this.lock(this.isLeaving);
  }

  /** The selected delivery interval. Undefined if the product has no auto-delivery. */
  private get interval(): Attributes | undefined {
    const option = this.$('[name="auto-delivery"] option:selected');
    if (!option.length) return undefined;
    return { auto_delivery_value: Number(option.val()), auto_delivery_unit: option.attr('data-unit') };
  }

  /**
   * Whether the selected delivery interval differs from the saved one. The value 0 means "just once", so its unit
   * doesn't matter.
   */
  private isNew(interval?: Attributes): boolean {
    if (!interval) return false;
    const { auto_delivery_value = 0, auto_delivery_unit } = this.model.attributes;
    const { auto_delivery_value: value, auto_delivery_unit: unit } = interval;
    return value !== Number(auto_delivery_value) || (value > 0 && unit !== auto_delivery_unit);
  }

  /**
   * Returns whether a change succeeds, and also tells the cart page. After a failure, the line shows the saved data
   * again, and the reason if the shop has refused the change.
   */
  private follow(change: Promise<unknown>): Promise<boolean> {
    ErrorManager.clearBanner();
    const isDone = change.then(
      () => true,
      (failure: JQueryXHR) => {
        this.update();
        if (failure.status === 404) this.model.trigger('missing');
        else if (isRefused(failure.status)) this.explain(metaOf(failure));
        return false;
      },
    );
    this.model.trigger('changing', this.model, isDone);
    return isDone;
  }

  private explain({ message, errors }: ErrorMeta): void {
    const title = message ?? Object.values(errors ?? {}).join(' ');
    ErrorManager.renderTooltipError(this.$('[name="cart-quantity"]'), { title });
  }

  /**
   * Locks the line during a request. The quantity field becomes read-only, because a disabled field loses the focus.
   */
  private lock(isBusy: boolean): void {
    this.isBusy = isBusy;
    this.$el.attr('aria-busy', String(isBusy));
    this.$('input').prop('readOnly', isBusy);
    this.$('select').prop('disabled', isBusy);
  }
}
