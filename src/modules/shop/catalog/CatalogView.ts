import { commerce } from '@/lib/api';
import type { PageParams } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import { currentAddress } from '@/navigation/returnAddress';
import { CategoriesCollection } from '@/shared/collections/CategoriesCollection';
import { ProductsCollection } from '@/shared/collections/ProductsCollection';
import emptyContent from '@/templates/emptyContent.html?template';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { SeoManager } from '@/util/SeoManager';
import breadcrumbs from '@/views/breadcrumbs.html?template';
import { CategoryItemComponent } from '../shared/components/categoryItemComponent/CategoryItemComponent';
import { TileStrip } from '../shared/components/tileStrip/TileStrip';
import { BrandModel } from '../shared/models/BrandModel';
import { CategoryModel } from '../shared/models/CategoryModel';
import bar from '../shared/productList/bar.html?template';
import { ProductListView } from '../shared/productList/ProductListView';
import catalog from './catalog.html?template';
import '@/views/breadcrumbs.scss';

interface Crumb {
  id: number | string;
  slug: string;
  name: string;
}

/** The page with the products of one category or one brand. */
export class CatalogView extends ProductListView {
  readonly products: ProductsCollection;
  private readonly subject: CategoryModel | BrandModel;
  private readonly subcategories?: CategoriesCollection;
  /**
   * The filters that customers have selected since the page was opened, as a query. Undefined before the first
   * selection.
   */
  private search?: string;

  constructor(params: PageParams) {
    super();
    const { id, brand_id } = params;
    const page = Number(params['page']) || 1;
    this.products = new ProductsCollection({ id, brand_id, page, query: params });
    this.subject = brand_id ? new BrandModel({ id: brand_id }) : new CategoryModel({ id });
    if (!brand_id) this.subcategories = new CategoriesCollection({ parentId: id });
  }

  private get name(): string {
    return this.subject.get('name');
  }

  override getExtraAnalyticsProperties(): object {
    return { category: this.name };
  }

  override async load(): Promise<void> {
    const { subcategories, subject, products } = this;
    const requests = [subject.fetch(), products.fetch({ cache: true })];
    if (subcategories) requests.push(subcategories.fetch());
    if (await this.hasLoaded(...requests)) this.show();
  }

  private show(): void {
    const { name, subject, products } = this;
    this.describe();
    const trail = (subject.get('breadcrumbs') ?? []).map((crumb: Crumb) => ({
      text: crumb.name,
      href: pathOf(crumb.slug, crumb.id),
    }));
    const crumbs = [{ text: 'Shop', href: '/shop/' }, ...trail];
    this.$content.html(catalog({ name, crumbs, breadcrumbs, bar }));
    this.renderSubcategories();
    this.start();
    this.linkMore();
    this.announce();
    AnalyticsManager.trackEventProductList(name, products);
  }

  private describe(): void {
    const { name, subject } = this;
    SeoManager.setTitle(name);
    SeoManager.setDescription(
      subject.get('isBrand')
        ? t('shop.catalog.brands.seo.description', { brand: name })
        : t('shop.catalog.categories.seo.description', { category: name }),
    );
  }

  /** Shows the subcategories, but only on the first page of the product list. */
  private renderSubcategories(): void {
    const collection = this.subcategories;
    if (!collection?.length || this.products.page > 1) return;
    const title = t('shop.catalog.header-title');
    const strip = this.own(new TileStrip({ title, collection, itemView: CategoryItemComponent }));
    this.$('.productList__strip').append(strip.render().el);
  }

  protected renderNothing(place: JQuery): void {
    const [title, description] = [t('shop.catalog.no-product'), t('shop.catalog.description')];
    place.html(emptyContent({ title, description }));
  }

  protected addressOfFilter(search = ''): string {
    return addressOf('page=1', 'limit=12', search, this.subjectParameter(search));
  }

  protected override hasFiltered(search: string): void {
    this.search = search;
    this.linkMore();
    AnalyticsManager.trackEventProductListFiltered(this.name, search);
  }

  protected addressOfMore(page: number): string {
    const { search } = this;
    if (search === undefined) return this.products.addressOf(page);
    return addressOf(`page=${page}`, this.subjectParameter(search), 'limit=12', search);
  }

  protected override hasLoadedMore(): void {
    this.linkMore();
    app.navigate(this.pageAddress(this.products.page), { trigger: false, replace: true });
    AnalyticsManager.trackEventProductList(this.name, this.products);
  }

  /**
   * Returns the query parameter for the category or brand of this page. Returns an empty string if customers have
   * filtered by a category, because that category replaces the page's own.
   */
  private subjectParameter(search: string): string {
    const id = encodeURIComponent(this.subject.id!);
    if (this.subject.get('isBrand')) return `brand_id=${id}`;
    return search.includes('category_csv') ? '' : `category_csv=${id}`;
  }

  private linkMore(): void {
    this.$('.e-load-more').attr('href', this.pageAddress(this.products.page + 1));
  }

  private pageAddress(page: number): string {
    const { subject, search } = this;
    const path = pathOf(subject.get('url_slug'), subject.id!, subject.get('isBrand'));
    const query = new URLSearchParams(currentAddress().split('?')[1]);
    query.delete('page');
    return `${path}?${[search || String(query), `page=${page}`].filter(Boolean).join('&')}`;
  }
}

const addressOf = (...pairs: string[]): string =>
  `${commerce`/catalog/products/`}?${pairs.filter(Boolean).join('&')}`;

const pathOf = (slug: string, id: string | number, isBrand = false): string =>
  `/shop/catalog/${isBrand ? 'brands/' : ''}${encodeURIComponent(slug)}/${encodeURIComponent(id)}/`;
