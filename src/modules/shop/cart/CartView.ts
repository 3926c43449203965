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

/** The cart: people change it, redeem a promo code and go on to the checkout. */
export class CartView extends PageView {
  private cart!: CartModel;
  private lines!: Collection<Model<CartLine>>;
  /** The changes under way: each says whether it goes well. */
  private changes = new Set<Promise<boolean>>();
  /** What a link asked for is in the cart, while the address still asks for it. */
  private hasAdded = false;

  constructor(private params: PageParams) {
    super();
  }

  override preinitialize(): void {
    this.className = 'cartPage';
    this.events = {
      'click .e-checkout': this.goOn,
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
    // Another tab has removed it, or ordered the cart.
    this.listenTo(this.lines, 'missing', this.showChanges);
    this.listenTo(this.lines, 'add', this.addLine);
  }

  /** Also when people come back: the cart may have changed, or be ordered. */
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
    // What a link adds, it adds once, also when people load the page again.
    if (this.hasAdded) app.navigate('/shop/cart/', { trigger: false, replace: true });
    this.hasAdded = false;
  }

  /** People have come from the review, to change what they order. */
  private get isReturning(): boolean {
    return this.params['returnTo'] === 'review';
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

  /** Adds what a link asks for, or says why not. */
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
      // Nobody has ever heard of it.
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

  /** The shop doesn't know what people have just seen: they see what it has, and that it has changed. */
  private async showChanges(): Promise<void> {
    await this.load();
    if (this.cart.exist()) ErrorManager.renderModalError(t('shop.cart.changed'));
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
      refused: (meta, { status, responseJSON }) => {
        if (status === 404) return this.showChanges();
        if (status !== 400) return ErrorManager.renderErrorsInModal(meta);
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
  private async goOn(): Promise<void> {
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
