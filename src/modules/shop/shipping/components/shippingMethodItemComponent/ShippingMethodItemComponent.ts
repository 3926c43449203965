import { type Model, View } from '@/lib/framework';
import { whileLoading } from '@/lib/loading';
import { leftCart } from '@/modules/shop/shared/hasCart';
import { CheckoutModel, type ShippingMethod } from '@/modules/shop/shared/models/CheckoutModel';
import { ErrorManager } from '@/util/ErrorManager';
import item from './shippingMethodItem.html?template';

/** "UPS_GROUND" is "GROUND" to people. */
export const labelOf = (type: string): string =>
  type.replaceAll('_', ' ').replace('UPS', '').replace('FEDEX', '').trim();

/** One way to ship. Choosing it tells the checkout at once, so that every sum follows. */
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

  /** A refusal is told by a banner, and the method that the order still has is marked again. */
  private async choose(): Promise<void> {
    ErrorManager.clearErrors();
    const checkout = CheckoutModel.getSingleton();
    try {
      await this.when(whileLoading(checkout.saveShippingMethod(this.model.attributes as ShippingMethod)));
      checkout.keepMethod();
    } catch (failure) {
      if (leftCart(failure)) return;
      const kept = checkout.get('shipping_method')?.method_type;
      this.$el
        .parent()
        .find('input')
        .val([kept ?? '']);
    }
  }
}
