import { config } from '@/config';
import { type Attributes, Collection, type Model } from '@/lib/framework';
import { whileLoading } from '@/lib/loading';
import { type PageParams, PageView } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import { toFixed } from '@/lib/utilities';
import { Product } from '@/models/product';
import { CartItemComponent } from '@/modules/shop/shared/components/cartItemComponent/CartItemComponent';
import { CheckoutModel } from '@/modules/shop/shared/models/CheckoutModel';
import { type CartLine, CartModel } from '@/shared/models/CartModel';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { ErrorManager, type ErrorMeta, metaOf } from '@/util/ErrorManager';
import { UserManager } from '@/util/UserManager';
import { sendForm } from '@/views/forms';
import page from './cart.html?template';
import './cart.scss';

/** The cart page. Customers change the cart, enter a promo code and continue to the checkout. */
export class CartView extends PageView {
  private cart!: CartModel;
  private lines!: Collection<Model<CartLine>>;
  /** The changes of the cart that are being sent. Each promise resolves to whether the change has succeeded. */
  private changes = new Set<Promise<boolean>>();
  /**
   * Whether the product that a link asked for has been added. `load` then removes `sku` and `addToCart` from the
   * address.
   */
  private hasAdded = false;

  constructor(private params: PageParams) {
    super();
  }

  override preinitialize(): void {
    this.className = 'cartPage';
    this.events = {
      'click .e-checkout': this.openNextPage,
      'click .e-add-promo-code': this.renderAddPromoCodeInput,
      'submit .cartPage__promo form': this.applyPromoCode,
    };
  }

  override initialize(): void {
    this.lines = new Collection<Model<CartLine>>();
    this.listenTo(this.lines, 'changing', (_line: Model, change: Promise<boolean>) => {
      this.changes.add(change);
      change.then(() => this.changes.delete(change));
    });
    // The shop no longer has this line: the customer has removed it, or ordered the cart, in another tab.
    this.listenTo(this.lines, 'missing', this.showChanges);
    this.listenTo(this.lines, 'add', this.addLine);
  }

  /**
   * Loads the cart, and adds the product that a link asks for. Also runs each time customers come back to the page,
   * because the cart may have changed since.
   */
  override async load(): Promise<void> {
    if (this.cart) this.stopListening(this.cart);
    const { sku, addToCart, ...params } = this.params;
    this.params = params;
    const addition = this.read().then(() => (sku && addToCart ? this.addItem(sku, addToCart) : undefined));
    if (!(await this.hasLoaded(addition))) return;
    this.draw();
    this.listenTo(this.cart, 'sync', this.update);
    const refusal = await addition;
    if (refusal) ErrorManager.renderErrorsInModal(refusal);
    // Removes `sku` and `addToCart` from the address, so that reloading the page doesn't add the product again.
    if (this.hasAdded) app.navigate('/shop/cart/', { trigger: false, replace: true });
    this.hasAdded = false;
  }

  /** True when customers came from the order review to change the cart. */
  private get isReturning(): boolean {
    return this.params['returnTo'] === 'review';
  }

  /**
   * Loads the cart from the shop. If the shop no longer has the cart, the page shows an empty cart and a banner that
   * explains it.
   */
  private async read(): Promise<void> {
    try {
      await CartModel.inTurn(async () => {
        this.cart = CartModel.getSingleton();
        if (this.cart.exist()) await this.cart.fetch();
      });
    } catch (failure) {
      if ((failure as JQueryXHR).status !== 404) throw failure;
      ErrorManager.renderModalError(t('shop.cart.forgotten'));
    }
  }

  /** Adds the product that a link asks for. If that isn't possible, returns the error to show. */
  private async addItem(sku: string | number, quantity: string | number): Promise<ErrorMeta | undefined> {
    const product = new Product({ id: sku });
    try {
      await product.checkStock();
      if (!(product.get('stock') > 0)) return { message: t('shop.cart.sold-out') };
      const line = { quantity, product_id: sku };
      AnalyticsManager.trackEventProductAddedToCart({ line_items: [line] }, product.attributes);
      await this.cart.add(line);
      this.hasAdded = true;
      return undefined;
    } catch (failure) {
      const isUnknown = (failure as JQueryXHR).status === 404;
      return isUnknown ? { message: t('shop.cart.sold-out') } : metaOf(failure);
    }
  }

  private draw(): void {
    CheckoutModel.getSingleton().resetShipping();
    const { isReturning } = this;
    this.fill(
      page({
        isEmpty: this.cart.isEmpty(),
        title: this.title,
        savings: this.savings,
        isReturning,
        hasPromotions: config.toggleConfig.SHOP_PROMO_CODE && !isReturning,
      }),
    );
    this.lines.reset(this.cart.get('line_items'));
    this.$('.cartPage__lines').append(this.renderItems(this.lines, CartItemComponent, { cart: this.cart }));
    menu?.renderBagItemsNumber(this.cart.attributes);
    AnalyticsManager.trackEventCartViewed(this.cart.attributes);
  }

  private addLine(model: Model<CartLine>): void {
    const line = this.own(new CartItemComponent({ model, cart: this.cart })).render();
    this.$('.cartPage__lines').append(line.el);
  }

  /**
   * Loads the cart again and says that it has changed. Called when the shop no longer has a line, or the whole cart,
   * that is still on screen.
   */
  private async showChanges(): Promise<void> {
    await this.load();
    if (this.cart.exist()) ErrorManager.renderModalError(t('shop.cart.changed'));
  }

  /**
   * Shows the new data of the cart. Lines that haven't changed are kept, so that text typed into them isn't lost. Does
   * nothing while customers are on another page, because `onEnter` loads the cart again.
   */
  private update(): void {
    if (!this.isCurrent) return;
    this.lines.set(this.cart.get('line_items')!);
    this.$('.cartPage__title').text(this.title);
    this.$('.cartPage__promoResult').text(this.savings);
    menu?.renderBagItemsNumber(this.cart.attributes);
    if (this.lines.length) return;
    localStorage.removeItem('cart');
    this.draw();
  }

  private get title(): string {
    const quantity = this.cart
      .get('line_items')!
      .reduce((sum: number, line: CartLine) => sum + Number(line.quantity), 0);
    return t('shop.cart.subtotal', {
      quantity,
      smart_count: quantity,
      value: toFixed(this.cart.get('subtotal')),
    });
  }

  /** The text that says how much the promo codes save. Narrow windows show this amount nowhere else. */
  private get savings(): string {
    const { coupons = [] } = this.cart.attributes;
    const value = coupons.reduce((sum: number, coupon: Attributes) => sum + coupon.discounted_amount, 0);
    return coupons.length ? t('shop.cart.promo-code.applied', { value: toFixed(value) }) : '';
  }

  private renderAddPromoCodeInput(): void {
    this.$('.e-add-promo-code').prop('hidden', true);
    this.$('.cartPage__promo form').prop('hidden', false).find('input').trigger('focus');
  }

  private applyPromoCode(event: JQuery.TriggeredEvent): Promise<void> {
    return sendForm(event, {
      check: ({ promo }) => ({ promo: !promo.trim() && 'Promo Code should not be blank.' }),
      send: ({ promo }) =>
        new Promise<Attributes>((success, error) =>
          this.cart.redeemPromoCode(promo.trim(), { success, error }),
        ),
      refused: (meta, { status, responseJSON }) => {
        if (status === 404) return this.showChanges();
        if (status !== 400) return ErrorManager.renderErrorsInModal(meta);
        const title = (Array.isArray(responseJSON) && responseJSON[0]) || 'Invalid promo code.';
        ErrorManager.renderTooltipError(this.$('[name="promo"]'), { title });
      },
    });
  }

  /**
   * Moves the focus out of the quantity field, so that the typed quantity is sent. On phones, pressing a button doesn't
   * move the focus.
   */
  private finishTyping(): void {
    (document.activeElement as HTMLElement | null)?.blur();
  }

  /**
   * Opens the next page when the shop has received all changes of the cart. Otherwise customers could pay for a product
   * that they have just removed. If a change fails, the cart page stays open.
   */
  private async openNextPage(): Promise<void> {
    ErrorManager.clearBanner();
    this.finishTyping();
    const results = await this.when(whileLoading(Promise.all(this.changes)));
    if (results.includes(false)) return;
    if (this.isReturning) app.goBackOr('/shop/review/');
    else app.navigate(UserManager.hasUser() ? '/shop/shipping-address/' : '/shop/login/');
  }

  override onEnter(): void {
    this.loadAll();
  }
}
