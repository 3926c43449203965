import { PageView } from '@/lib/PageView';
import { CheckoutModel } from '@/modules/shop/shared/models/CheckoutModel';
import { ShippingMethodsComponent } from '@/modules/shop/shipping/components/shippingMethods/ShippingMethodsComponent';

/** The page on which customers change the shipping method. They come from the order review, and return to it. */
export class UpdateShippingMethod extends PageView {
  override load(): void {
    this.fill('<h1>Update shipping method</h1>');
    CheckoutModel.getSingleton().keepMethod();
    const onContinue = () => app.navigate('/shop/review/');
    this.$content.append(this.own(new ShippingMethodsComponent({ onContinue })).el);
  }

  override onExit(): void {
    localStorage.removeItem('shipping-method');
  }
}
