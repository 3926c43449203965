import { type Model, View } from '@/lib/framework';
import { whileLoading } from '@/lib/loading';
import { openCartIfMissing } from '@/modules/shop/shared/hasCart';
import { CheckoutModel, type ShippingMethod } from '@/modules/shop/shared/models/CheckoutModel';
import { ErrorManager } from '@/util/ErrorManager';
import item from './shippingMethodItem.html?template';

/** Returns the name that customers see for a shipping method: "GROUND" for "UPS_GROUND". */
export const labelOf = (type: string): string =>
  type.replaceAll('_', ' ').replace('UPS', '').replace('FEDEX', '').trim();

/**
 * A shipping method that customers can select. The selection is saved at once, so that all costs on the page are
 * updated.
 */
export class ShippingMethodItemComponent extends View<Model<ShippingMethod>> {
  override preinitialize(): void {
    this.tagName = 'li';
    this.className = 'list__item';
    this.events = { 'change input': this.choose };
  }

  override render(): this {
    const method = this.model.attributes as ShippingMethod;
    const isChosen = localStorage.getItem('shipping-method') === method.method_type;
    this.$el.html(item({ ...method, label: labelOf(method.method_type), isChosen }));
    if (isChosen) this.choose();
    return this;
  }

  /**
   * Saves the selected shipping method. If this fails, a banner shows the error, and the saved method is selected
   * again.
   */
  private async choose(): Promise<void> {
    ErrorManager.clearErrors();
    const checkout = CheckoutModel.getSingleton();
    try {
      await this.when(whileLoading(checkout.saveShippingMethod(this.model.attributes as ShippingMethod)));
      checkout.keepMethod();
    } catch (failure) {
      if (openCartIfMissing(failure)) return;
      const kept = checkout.get('shipping_method')?.method_type;
      this.$el
        .parent()
        .find('input')
        .val([kept ?? '']);
    }
  }
}
