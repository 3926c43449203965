import { config } from '@/config';
import { type Attributes, Collection, type Model } from '@/lib/framework';
import { type PageParams, PageView } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import { toFixed } from '@/lib/utilities';
import { Product } from '@/models/product';
import { CartItemComponent } from '@/modules/shop/shared/components/cartItemComponent/CartItemComponent';
import { CheckoutModel } from '@/modules/shop/shared/models/CheckoutModel';
import { type CartLine, CartModel } from '@/shared/models/CartModel';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { ErrorManager } from '@/util/ErrorManager';
import { UserManager } from '@/util/UserManager';
import { sendForm } from '@/views/forms';
import page from './cart.html?template';
import './cart.scss';

/** The cart: people change it, redeem a promo code and go on to the checkout. */
export class CartView extends PageView {
  private cart!: CartModel;
  private lines!: Collection<Model<CartLine>>;
  /** What people have changed since they last wanted to go on: each says whether it went well. */
  private changes: Promise<boolean>[] = [];

  constructor(private params: PageParams) {
    super();
  }

  override preinitialize(): void {
    this.className = 'cartPage';
    this.events = {
      'click .e-checkout': this.proceedToCheckout,
      'click [data-rel="back"]': this.finishTyping,
      'click .e-add-promo-code': this.renderAddPromoCodeInput,
      'submit .cartPage__promo form': this.applyPromoCode,
    };
  }

  override initialize(): void {
    this.lines = new Collection<Model<CartLine>>();
    this.listenTo(this.lines, 'changing', (_line: Model, change: Promise<boolean>) => {
      this.changes.push(change);
    });
  }

  /** Also when people come back: the cart may have changed, or be ordered. */
  override async load(): Promise<void> {
    if (this.cart) this.stopListening(this.cart);
    const { sku, addToCart, ...params } = this.params;
    this.params = params; // What a link adds, it adds once.
    const product = new Product({ id: sku });
    // What can't be asked for is told by a banner, and isn't added.
    const stock = sku && addToCart ? product.checkStock().catch(() => {}) : Promise.resolve();
    const ready = Promise.all([this.read(), stock]).then(
      () => product.get('stock') && this.addItem(product, addToCart!),
    );
    if (!(await this.hasLoaded(ready))) return;
    this.draw();
    this.listenTo(this.cart, 'sync', this.update);
  }

  /** A cart that the shop has forgotten is empty by now, and people are told. */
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

  /** What a link asked for. A failure is told by a banner, and the cart shows as it is. */
  private async addItem(product: Product, quantity: string | number): Promise<void> {
    const line_items = [{ quantity, product_id: product.id }];
    AnalyticsManager.trackEventProductAddedToCart({ line_items }, product.attributes);
    const request = this.cart.exist() ? this.cart.addItem({ line_items }) : this.cart.create({ line_items });
    await Promise.resolve(request).catch(() => {});
  }

  private draw(): void {
    CheckoutModel.getSingleton().resetShipping();
    const { toggleConfig } = config;
    const isReturning = this.params.returnTo === 'review';
    this.fill(
      page({
        isEmpty: this.cart.isEmpty(),
        title: this.title,
        savings: this.savings,
        isReturning,
        hasPromotions: toggleConfig.SHOP_PROMO_CODE && !isReturning,
      }),
    );
    this.lines.reset(this.cart.get('line_items'));
    this.$('.cartPage__lines').append(this.renderItems(this.lines, CartItemComponent, { cart: this.cart }));
    menu?.renderBagItemsNumber(this.cart.attributes);
    AnalyticsManager.trackEventCartViewed(this.cart.attributes);
  }

  /** Each line follows its record: what people type into another one stays. A page that was left reads the cart anew later. */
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

  /** What the promo codes take off; narrow windows have no other place that says it. */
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
      refused: (_meta, { status, responseJSON }) => {
        if (status !== 400) return;
        const title = (Array.isArray(responseJSON) && responseJSON[0]) || 'Invalid promo code.';
        ErrorManager.renderTooltipError(this.$('[name="promo"]'), { title });
      },
    });
  }

  /** Phones leave the focus in the field when people press a button: what they typed there counts, too. */
  private finishTyping(): void {
    (document.activeElement as HTMLElement | null)?.blur();
  }

  /** Once every change has reached the shop: nobody pays for what they have just taken out. */
  private async proceedToCheckout(): Promise<void> {
    this.finishTyping();
    const results = await Promise.all(this.changes.splice(0));
    if (results.includes(false) || !this.isCurrent) return;
    app.navigate(UserManager.hasUser() ? '/shop/shipping-address/' : '/shop/login/');
  }

  override onEnter(): void {
    this.loadAll();
  }
}
