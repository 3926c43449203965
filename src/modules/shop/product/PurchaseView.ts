import $ from 'jquery';
import { type Attributes, type ViewOptions, ViewWith } from '@/lib/framework';
import { t } from '@/lib/phrases';
import { formatAutoDeliveryUnit } from '@/lib/utilities';
import type { Product } from '@/models/product';
import { CartModel } from '@/shared/models/CartModel';
import { ErrorManager } from '@/util/ErrorManager';
import { readForm, sendForm } from '@/views/forms';
import { InfoModal } from '@/views/InfoModal';
import purchase from './purchase.html?template';
import type { VariantChooser } from './VariantChooser';

interface Options extends ViewOptions<Product> {
  chooser: VariantChooser;
  /** What the page shows of the product. */
  data: Attributes;
  /** What stood in the fields for the variant before. */
  entered?: Attributes;
  /** Another variant is chosen; none while a choice is missing. */
  onVariant(id?: number | string): void;
}

/** What a product costs, which variant people want, how many and how often, and the way into the cart. */
export class PurchaseView extends ViewWith<Options, Product> {
  override preinitialize(): void {
    this.tagName = 'form';
    this.className = 'productPage__buy';
    this.attributes = { novalidate: '' };
    this.events = {
      'click .e-variant': this.selectVariantType,
      'click .e-delivery-info': this.showAutoDeliveryInformationModal,
      submit: this.addCartItem,
    };
  }

  override render(): this {
    const { chooser, data, entered = {} } = this.options;
    this.$el.html(purchase({ ...data, entered, options: chooser.getDefaultVariantsAndValues() }));
    this.renderVariants();
    this.renderStock();
    if (entered['option'] >= 0) this.$('.e-variant').eq(entered['option']).trigger('focus');
    return this;
  }

  /** What the next variant's form begins with, and which option has the focus. */
  get entered(): Attributes {
    const option = this.$('.e-variant').index(document.activeElement!);
    return { ...readForm(this.el as HTMLFormElement), option };
  }

  renderStock(): void {
    const isSoldOut = this.model.get('stock') === 0;
    this.$('.e-add-to-cart').prop('disabled', isSoldOut || this.model.get('status') === 'In-Store');
    this.$('.productPage__soldOut').prop('hidden', !isSoldOut);
  }

  /** Marks what is chosen, and what doesn't go with it. */
  renderVariants(): void {
    const { chooser } = this.options;
    const missing = chooser.getMissingLabels();
    this.$el.attr('aria-busy', null);
    for (const option of this.$('.e-variant').get()) {
      const { label = '', value = '' } = option.dataset;
      const isAvailable = chooser.isAvailable(label, value);
      $(option)
        .attr('aria-pressed', String(chooser.isChosen(label, value)))
        .toggleClass('is-unavailable', !isAvailable)
        .find('.visually-hidden')
        .prop('hidden', isAvailable);
    }
    for (const hint of this.$('.productPage__choose').get())
      hint.hidden = !missing.includes(hint.dataset['label']!);
  }

  private selectVariantType({ currentTarget }: JQuery.TriggeredEvent): void {
    const { chooser, onVariant } = this.options;
    const { label, value } = currentTarget.dataset;
    chooser.selectVariantType(label, value);
    this.renderVariants();
    const variant = chooser.hasSelectedAllVariants() ? chooser.getSelectedMixedVariant() : undefined;
    if (chooser.isImpossible()) ErrorManager.renderModalError(t('shop.product.no-variant'));
    // Nobody buys the variant before, which is still on screen.
    if (variant) this.$el.attr('aria-busy', 'true');
    onVariant(variant?.variant_id);
  }

  private showAutoDeliveryInformationModal(): void {
    new InfoModal({
      title: t('autoDeliveryInformationModal.title'),
      description: t('autoDeliveryInformationModal.p'),
    }).show();
  }

  private addCartItem(event: JQuery.TriggeredEvent): Promise<void> {
    return sendForm(event, {
      check: ({ quantity }) => {
        const { chooser } = this.options;
        const missing = chooser.getMissingLabels().join(', ');
        if (missing) return { global: `You forgot to select one of the items: ${missing}` };
        // What is on screen is the variant before.
        if (chooser.isImpossible()) return { global: t('shop.product.no-variant') };
        return { quantity: !(Number(quantity) >= 1) && t('shop.product.item-quantity-empty') };
      },
      send: (data) => this.addToCart(data),
      done: (isAdded) => (isAdded ? app.navigate('/shop/cart/', { replace: true }) : this.renderStock()),
    });
  }

  /** False when there is none left. */
  private async addToCart(data: Attributes): Promise<boolean> {
    // The first question for the stock may have failed.
    if (!this.model.get('hasVerifiedStock')) await this.model.checkStock();
    if (!(this.model.get('stock') > 0)) return false;
    const cart = CartModel.getSingleton();
    await cart.add(this.lineOf(data));
    menu?.renderBagItemsNumber(cart.attributes);
    return true;
  }

  private lineOf({ quantity, interval }: Attributes): Attributes {
    const line = { quantity: Number(quantity), product_id: this.model.getChildId() };
    if (!interval) return line;
    const [value, unit] = interval.split(' ');
    return { ...line, auto_delivery_value: Number(value), auto_delivery_unit: formatAutoDeliveryUnit(unit) };
  }
}
