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
  /** The product in the form that `productData` returns. */
  data: Attributes;
  /** The values that the customer entered for the previous variant. */
  entered?: Attributes;
  /** Receives the id of the selected variant, or undefined if the selection is incomplete or no variant matches it. */
  onVariant(id?: number | string): void;
}

/**
 * The form with which customers put a product into the cart. It shows the price, and asks for the variant, the quantity
 * and the delivery interval.
 */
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

  /**
   * The values in the form, to copy them into the form of the next variant. `option` is the index of the variant button
   * that has the focus.
   */
  get entered(): Attributes {
    const option = this.$('.e-variant').index(document.activeElement!);
    return { ...readForm(this.el as HTMLFormElement), option };
  }

  renderStock(): void {
    const isSoldOut = this.model.get('stock') === 0;
    this.$('.e-add-to-cart').prop('disabled', isSoldOut || this.model.get('status') === 'In-Store');
    this.$('.productPage__soldOut').prop('hidden', !isSoldOut);
  }

  /** Marks the selected options, and those that don't exist together with the selected ones. */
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
    // The page shows the previous variant until the new one is loaded. `sendForm` ignores a form with `aria-busy`, so
    // customers can't buy the wrong variant.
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
        // No variant matches the selection. The page still shows the previous variant, which the customer doesn't want.
        if (chooser.isImpossible()) return { global: t('shop.product.no-variant') };
        return { quantity: !(Number(quantity) >= 1) && t('shop.product.item-quantity-empty') };
      },
      send: (data) => this.addToCart(data),
      done: (isAdded) => (isAdded ? app.navigate('/shop/cart/', { replace: true }) : this.renderStock()),
    });
  }

  /** Puts the product into the cart. Returns false if the product is sold out. */
  private async addToCart(data: Attributes): Promise<boolean> {
    // The page has already asked for the stock, but that request may have failed.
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
