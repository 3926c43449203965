import { config } from '@/config';
import { get } from '@/lib/api';
import { Collection } from '@/lib/framework';
import { type Food, KibblewiseProductModel } from '@/shared/models/KibblewiseProductModel';
import type { PetKind } from '../../shared/models/QuestionnaireModel';
import type { FoodFilter } from '../utils/FilterManager';

interface Answer {
  results: Food[];
  /** The whole address of the next page. */
  next: string | null;
}

interface Search {
  /** Without one, that of the search before. */
  filter?: Partial<FoodFilter>;
  searchString?: string;
  pageSize?: number;
}

const base = config.urls.kibblewiseBase;

/** Foods that suit a pet, page by page, as the food tool's service ranks them. */
export class KibblewiseProductsCollection extends Collection<KibblewiseProductModel> {
  override model = KibblewiseProductModel;
  override lifetime = 10;
  next: string | null = null;
  private search: Search = {};
  private request?: JQueryXHR;

  override url = (): string => {
    const { filter, searchString, pageSize = 8 } = this.search;
    // The text takes the place of the filter's own.
    const values = { ...filter, page_size: pageSize, ...(searchString && { search: searchString }) };
    const parameters = Object.entries(values)
      .map(([name, value]) => [
        name,
        [value]
          .flat()
          .filter(Boolean)
          .map(encodeURIComponent as (value: unknown) => string)
          .join(),
      ])
      .filter(([, text]) => text);
    return `${base}/products/?${parameters.map((parameter) => parameter.join('=')).join('&')}`;
  };

  override modelId({ sku }: { sku: string }): string {
    return sku;
  }

  override parse({ results, next }: Answer): Food[] {
    this.next = next;
    return results;
  }

  /** Asks for the first page. A search that is still under way is given up. */
  getProducts(search: Search): JQueryXHR {
    this.request?.abort();
    this.search = { ...search, filter: search.filter ?? this.search.filter };
    this.request = this.fetch({ reset: true });
    return this.request;
  }

  /** Adds the next page, unless the list has become another one meanwhile. */
  async getMoreProducts(): Promise<void> {
    const address = this.next;
    if (!address) return;
    const answer = await get<Answer>(address);
    if (this.next !== address) return;
    this.add(this.parse(answer) as never[]);
    this.trigger('sync', this);
  }

  /** Those that have foods for the pet; none when they can't be read, as the filters are of use without them. */
  async getBrands(pet_type: PetKind): Promise<string[]> {
    try {
      const { brands } = await get(`${base}/meta/`, {}, { quiet: true });
      return brands[pet_type] ?? [];
    } catch {
      return [];
    }
  }
}
