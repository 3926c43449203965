import { commerce } from '@/lib/api';
import type { Attributes } from '@/lib/framework';
import type { PageParams } from '@/lib/PageView';
import { Product } from '@/models/product';
import { CatalogueList } from './CatalogueList';

/** One choice of a product filter, such as a brand. `query` is the part of the address that applies the filter. */
export interface FacetChoice {
  query: string;
  name: string;
  /** The text to show in place of `name`. Only price ranges have one. */
  description?: string;
}

export type Facets = Partial<Record<'prices' | 'categories' | 'brands', FacetChoice[]>>;

interface Answer {
  results?: Attributes[];
  total?: number;
  more_pages?: boolean;
  facets?: Facets;
}

interface Options {
  /** The id of a category. */
  id?: string | number;
  brand_id?: string | number;
  on_homepage?: boolean | number;
  page?: number;
  /** The parameters of the page's address, such as the filters and the order that people have chosen. */
  query?: PageParams;
}

/**
 * These parameters of `query` aren't copied to the request: it doesn't need them, or gets them from the other options.
 */
const ignored = ['id', 'url_slug', 'brand_id', 'page'];

/**
 * One page of a product list. Each request replaces the products, and also `total_items`, `more_pages` and `facets`.
 */
export class ProductsCollection extends CatalogueList<Product> {
  readonly limit = 12;
  page: number;
  total_items?: number;
  more_pages = false;
  /** The filters that people can choose. False when no product was found. */
  facets: Facets | false = false;

  constructor(private readonly options: Options = {}) {
    super([], { model: Product });
    this.page = options.page ?? 1;
  }

  override url = (): string => this.addressOf(this.page);

  addressOf(page: number): string {
    const { id, brand_id, on_homepage, query = {} } = this.options;
    const pairs = [
      ['page', page],
      ['category_csv', id],
      ['brand_id', brand_id],
      ['on_homepage', on_homepage ? 1 : undefined],
      ...Object.entries(query).filter(([name]) => !ignored.includes(name)),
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

  /** Returns the product with this SKU. If there is none, returns the product that has a variant with this SKU. */
  getBySku(sku: string | number): Product | undefined {
    const own = this.find((product) => String(product.get('sku')) === String(sku));
    return own ?? this.models.findLast((product) => hasVariant(product, sku));
  }
}

const hasVariant = (product: Product, sku: string | number): boolean =>
  !Array.isArray(product.get('variants')) &&
  product.getVariantsValues().some(({ variant_id }) => String(variant_id) === String(sku));
