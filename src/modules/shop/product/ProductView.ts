import type cleaner from 'dompurify';
import { linkAmpPage } from '@/lib/ampLink';
import { segment } from '@/lib/api';
import { type PageParams, PageView } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import { Product } from '@/models/product';
import { TileStrip } from '@/modules/shop/shared/components/tileStrip/TileStrip';
import { ProductsCollection } from '@/shared/collections/ProductsCollection';
import { ProductItemComponent } from '@/shared/components/productItemComponent/ProductItemComponent';
import { CartModel } from '@/shared/models/CartModel';
import { KibblewiseProductModel } from '@/shared/models/KibblewiseProductModel';
import { ScorePieComponent } from '@/shared/views/scorePieComponent/ScorePieComponent';
import { ErrorManager } from '@/util/ErrorManager';
import { loadCode } from '@/util/onDemand';
import { SeoManager } from '@/util/SeoManager';
import { AskAVetWidgetView } from '@/views/AskAVetWidgetView';
import breadcrumbs from '@/views/breadcrumbs.html?template';
import { ProductGallery } from './ProductGallery';
import { PurchaseView } from './PurchaseView';
import page from './page.html?template';
import content from './product.html?template';
import { productData } from './productData';
import { VariantChooser } from './VariantChooser';
import '@/views/breadcrumbs.scss';
import './product.scss';

/** The time that a variant stays in the cache, in seconds. Customers often switch back and forth between variants. */
const variantLifetime = 10;

/** The page of a product. It shows one variant of the product at a time. */
export class ProductView extends PageView<Product> {
  private chooser = new VariantChooser();
  private purchase?: PurchaseView;
  private gallery?: ProductGallery;
  private cleaner!: typeof cleaner;
  /** The variant that the customer has selected last. The page shows it when its data has arrived. */
  private next?: Product;

  constructor(private params: PageParams) {
    super();
  }

  override preinitialize(): void {
    this.className = 'productPage';
  }

  override async load(): Promise<void> {
    const product = new Product({ id: this.params['id'] });
    const request = product.fetch({ cache: false });
    // The requests for other products, the stock and the cart start together with the one for the product. The page is
    // shown before they have ended, and also if some of them fail.
    const others = new ProductsCollection({ on_homepage: 1 });
    const hasOthers = others.fetch({ cache: false });
    const rest = Promise.allSettled([product.checkStock(), this.readCart()]);
    const cleaning = loadCode(() => import('dompurify')).then((module) => {
      this.cleaner = module.default;
    });
    if (!(await this.hasLoaded(request, cleaning))) return;
    if (product.isParent()) {
      app.navigate(this.addressOf(product, product.getChildId()), { replace: true });
      return;
    }
    if (this.params['slug'] === 'slug') this.nameInAddress(product);
    this.$content.html(page());
    const origin = { medium: 'widget', campaign: 'ask-a-vet' };
    this.own(new AskAVetWidgetView({ el: this.$('.askNewQuestionWidget'), ...origin }));
    this.renderPdp(product);
    this.linkAmp();
    const otherProducts = this.when(hasOthers).then(() => this.renderOthers(others));
    await this.when(Promise.allSettled([rest, otherProducts]));
    this.purchase?.renderStock();
    this.announce();
  }

  override onEnter(): void {
    if (!this.model) return;
    menu?.renderBagItemsNumber();
    this.linkAmp();
  }

  /** True when the customer came to this product from the food tool, Kibblewise. */
  private get isKibblewise(): boolean {
    return this.params['page'] === 'kibblewise';
  }

  private addressOf(product: Product, id: string | number): string {
    const query = this.isKibblewise ? '?page=kibblewise' : '';
    return `/shop/product/${segment(product.get('slug'))}/${segment(id)}/${query}`;
  }

  /**
   * Replaces the word "slug" in the page's address with the slug of the product. Links contain this word when they know
   * only the number of the product.
   */
  private nameInAddress(product: Product): void {
    const address = app.history.getFragment().replace('/slug/', () => `/${segment(product.get('slug'))}/`);
    app.navigate(address, { trigger: false, replace: true });
  }

  private linkAmp(): void {
    linkAmpPage(`/amp/shop/product/${segment(this.model.get('slug'))}/${segment(this.model.id)}`);
  }

  private renderOthers(collection: ProductsCollection): void {
    collection.remove(collection.getBySku(this.model.id!) ?? []);
    if (!collection.length) return;
    const strip = new TileStrip({ title: 'Other Products', collection, itemView: ProductItemComponent });
    this.$content.append(this.own(strip).render().el);
  }

  private async readCart(): Promise<void> {
    const cart = CartModel.getSingleton();
    // "Add to cart" waits for this request, so its time limit is short.
    if (cart.exist()) await CartModel.inTurn(() => cart.fetch({ cache: false, timeout: 3000 }));
    menu?.renderBagItemsNumber(cart.attributes);
  }

  /** Draws the parts of the page that are different for each variant. */
  private renderPdp(product: Product): void {
    this.model = product;
    this.chooser.show(product);
    const data = productData(product, (markup) =>
      this.cleaner.sanitize(markup, { FORBID_TAGS: ['style', 'form'] }),
    );
    const entered = this.purchase?.entered;
    for (const part of [this.purchase, this.gallery]) part?.remove();
    this.$('.productPage__product').html(content({ ...data, breadcrumbs }));
    this.gallery = this.own(new ProductGallery({ model: product })).render();
    this.$('.productPage__gallery').append(this.gallery.el);
    const { chooser } = this;
    const onVariant = (id?: number | string) => this.renderSelectedProduct(id);
    this.purchase = this.own(new PurchaseView({ model: product, chooser, data, entered, onVariant }));
    this.$('.productPage__main').append(this.purchase.el);
    this.purchase.render();
    this.describe();
    if (this.isKibblewise) this.renderScore(product);
  }

  private describe(): void {
    const { name, sku } = this.model.attributes;
    SeoManager.setTitle(`${name} ${sku}`);
    SeoManager.setDescription(t('shop.product.seo.description', { productName: name }));
    SeoManager.indexPage(this.model.isDefault(), true);
  }

  /**
   * Loads a variant and its stock, and then shows it. If the customer selects another variant in the meantime, that one
   * is shown instead. Without an `id`, the page stays as it is.
   */
  private async renderSelectedProduct(id?: string | number): Promise<void> {
    this.next = id === undefined ? undefined : new Product({ id });
    const product = this.next;
    if (!product) return;
    const request = product.fetch({ cache: true, expires: variantLifetime });
    const isLoaded = await this.hasLoaded(request.then(() => product.checkStock().catch(() => {})));
    if (this.next !== product) return;
    if (isLoaded) {
      app.navigate(this.addressOf(product, product.id!), { trigger: false, replace: true });
      this.renderPdp(product);
    } else {
      this.chooser.reset(this.model);
      this.purchase?.renderVariants();
    }
  }

  private async renderScore(product: Product): Promise<void> {
    const food = new KibblewiseProductModel().set({ sku: product.get('sku') });
    try {
      await this.when(food.fetch());
      if (this.model !== product) return;
      new ScorePieComponent({ el: this.$('.productPage__score'), scoreValue: food.toPdpJSON().score! });
    } catch {
      ErrorManager.renderModalError('Impossible to reach the data');
      app.goBackOr('/kibblewise/');
    }
  }

  override onExit(): void {
    linkAmpPage();
  }
}
