import { commerce } from '@/lib/api';
import type { PageParams } from '@/lib/PageView';
import { currentAddress } from '@/navigation/returnAddress';
import { ProductsCollection } from '@/shared/collections/ProductsCollection';
import { NoResultsComponent } from '../shared/components/noResultsComponent/NoResultsComponent';
import bar from '../shared/productList/bar.html?template';
import { ProductListView } from '../shared/productList/ProductListView';
import page from './search.html?template';

/** The results of a product search. If customers have searched for the number of a product, its page opens instead. */
export class SearchView extends ProductListView {
  readonly products: ProductsCollection;
  private readonly keyword: string;

  constructor(query: PageParams) {
    super();
    this.products = new ProductsCollection({ query });
    this.keyword = String(query['keyword'] ?? '');
  }

  override async load(): Promise<void> {
    const { products, keyword } = this;
    if (!(await this.hasLoaded(products.fetch()))) return;
    if (/^\d{5,}$/.test(keyword) && products.getBySku(keyword)) {
      app.navigate(`/shop/product/slug/${keyword}/`, { trigger: true, replace: true });
      return;
    }
    this.$content.html(page({ keyword, bar }));
    this.start();
    this.announce();
  }

  protected renderNothing(place: JQuery): void {
    this.own(new NoResultsComponent({ el: place[0] })).render();
  }

  protected addressOfFilter(search?: string): string {
    if (search === undefined)
      return new ProductsCollection({ query: this.keyword ? { keyword: this.keyword } : {} }).url();
    return `${commerce`/catalog/products/`}?page=1&limit=12&${search}`;
  }

  /** The query of the page's address contains the search text and the selected filters. */
  protected addressOfMore(page: number): string {
    const query = currentAddress().split('?')[1] ?? '';
    return `${commerce`/catalog/products/`}?page=${page}&limit=12&${query}`;
  }

  protected override hasLoadedMore(): void {
    this.announce();
  }
}
