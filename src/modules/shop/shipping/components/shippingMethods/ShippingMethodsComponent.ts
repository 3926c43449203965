import { View } from '@/lib/framework';
import { whileLoading } from '@/lib/loading';
import { t } from '@/lib/phrases';
import { ShippingMethodsCollection } from '@/modules/shop/shared/collections/ShippingMethodsCollection';
import { openCartIfMissing } from '@/modules/shop/shared/hasCart';
import { ShippingMethodItemComponent } from '@/modules/shop/shipping/components/shippingMethodItemComponent/ShippingMethodItemComponent';
import { offerAgain } from '@/views/partFailure';
import methods from './shippingMethods.html?template';
import './shippingMethods.scss';

/** The list of shipping methods for the current cart, with a button that calls `onContinue`. */
export class ShippingMethodsComponent extends View {
  private methods!: ShippingMethodsCollection;

  constructor(options: { onContinue?(): unknown }) {
    super(options as object);
  }

  override preinitialize(): void {
    this.className = 'shippingMethods';
  }

  override initialize(options: object): void {
    const { onContinue } = options as { onContinue?(): unknown };
    this.delegate('click', '.e-continue', () => onContinue?.());
    this.methods = new ShippingMethodsCollection();
    this.$el.html(methods());
    offerAgain(this, this.methods, t('shop.checkout.methods-failed'));
    this.listenTo(this.methods, 'sync', this.render);
    this.when(whileLoading(this.methods.fetch())).catch(openCartIfMissing);
  }

  override render(): this {
    this.$('ul').html(this.renderItems(this.methods, ShippingMethodItemComponent) as never);
    this.$('.shippingMethods__none').prop('hidden', this.methods.length > 0);
    return this;
  }
}
