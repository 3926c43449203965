import { commerce } from '@/lib/api';
import type { Attributes } from '@/lib/framework';
import type { PageParams } from '@/lib/PageView';
import { Product } from '@/models/product';
import { CatalogueList } from './CatalogueList';

/** A facet's way to narrow down a list; `query` goes into the list's request as it is. */
export interface FacetChoice {
  query: string;
  name: string;
  /** What people read of a price range. */
  description?: string;
}

export type Facets = Partial<Record<'prices' | 'categories' | 'brands', FacetChoice[]>>;

interface Answer {
  results?: Attributes[];
  total?: number;
  more_pages?: boolean;
  facets?: Facets;
}

interface Wishes {
  /** A category's. */
  id?: string | number;
  brand_id?: string | number;
  on_homepage?: boolean | number;
  page?: number;
  /** The page's own parameters, which ask for more. */
  query?: PageParams;
}

/** These are said by the list itself. */
const said = ['id', 'url_slug', 'brand_id', 'page'];

/** Products of the shop, one page after another. What it holds and says is always that of the last answer. */
export class ProductsCollection extends CatalogueList<Product> {
  readonly limit = 12;
  page: number;
  total_items?: number;
  more_pages = false;
  /** False when nothing matches. */
  facets: Facets | false = false;

  constructor(private readonly wishes: Wishes = {}) {
    super([], { model: Product });
    this.page = wishes.page ?? 1;
  }

  override url = (): string => this.addressOf(this.page);

  addressOf(page: number): string {
    const { id, brand_id, on_homepage, query = {} } = this.wishes;
    const pairs = [
      ['page', page],
      ['category_csv', id],
      ['brand_id', brand_id],
      ['on_homepage', on_homepage ? 1 : undefined],
      ...Object.entries(query).filter(([name]) => !said.includes(name)),
      ['limit', this.limit],
    ];
    const written = pairs
      .filter(([, value]) => value !== undefined)
      .map((pair) => pair.map((part) => encodeURIComponent(part!)));
    return `${commerce`/catalog/products/`}?${written.map((pair) => pair.join('=')).join('&')}`;
  }

  override parse(answer: Answer): Attributes[] {
    this.more_pages = !!answer.more_pages;
    this.total_items = answer.total;
    this.facets = !!answer.total && answer.total > 0 && (answer.facets ?? false);
    return super.parse(answer);
  }

  /** The product with this number, also when it is one of a product's variants. */
  getBySku(sku: string | number): Product | undefined {
    const own = this.find((product) => String(product.get('sku')) === String(sku));
    return own ?? this.models.findLast((product) => hasVariant(product, sku));
  }
}

const hasVariant = (product: Product, sku: string | number): boolean =>
  !Array.isArray(product.get('variants')) &&
  product.getVariantsValues().some(({ variant_id }) => String(variant_id) === String(sku));
