import { FrameView } from '@/lib/FrameView';
import { CheckoutModel } from '@/modules/shop/shared/models/CheckoutModel';
import { CartModel } from '@/shared/models/CartModel';
import { PageManager } from '@/util/PageManager';
import summary from './orderSummary.html?template';
import { sumsList } from './sums';
import './orderSummary.scss';

/** The costs of the order. Wide windows show them beside the cart and beside each step of the checkout. */
export class OrderSummaryComponent extends FrameView {
  private cart = CartModel.getSingleton();
  private checkout = CheckoutModel.getSingleton();

  constructor() {
    super({ el: '#page-container > .page-aside' });
  }

  renderPage(): void {
    this.listenTo(this.checkout, 'change', this.render);
    this.listenTo(this.cart, 'change sync', this.render);
    this.listenTo(PageManager, 'onResize:adjustMenu', this.render);
    this.render();
  }

  override render(): this {
    if (document.body.classList.contains('desktopDevice'))
      this.draw(summary({ sums: sumsList(this.cart.attributes, this.checkout.attributes) }));
    return this;
  }
}
