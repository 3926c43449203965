import { config } from '@/config';
import { get } from '@/lib/api';
import { Collection } from '@/lib/framework';
import { type Food, KibblewiseProductModel } from '@/shared/models/KibblewiseProductModel';
import type { PetKind } from '../../shared/models/QuestionnaireModel';
import type { FoodFilter } from '../utils/FilterManager';

interface Answer {
  results: Food[];
  /** The full address of the next page; null on the last one. */
  next: string | null;
}

interface Search {
  /** When missing, the filter of the previous search is used. */
  filter?: Partial<FoodFilter>;
  searchString?: string;
  pageSize?: number;
}

const base = config.urls.kibblewiseBase;

/** The foods that suit a pet, in the order of the food tool's service. They are loaded page by page. */
export class KibblewiseProductsCollection extends Collection<KibblewiseProductModel> {
  override model = KibblewiseProductModel;
  override lifetime = 10;
  next: string | null = null;
  private search: Search = {};
  private request?: JQueryXHR;

  override url = (): string => {
    const { filter, searchString, pageSize = 8 } = this.search;
    // A typed text replaces the brand of the filter, which is sent under the same name.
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

  /** Loads the first page of a new search. A search that is still running is canceled. */
  getProducts(search: Search): JQueryXHR {
    this.request?.abort();
    this.search = { ...search, filter: search.filter ?? this.search.filter };
    this.request = this.fetch({ reset: true });
    return this.request;
  }

  /** Adds the next page to the list, unless a new search has replaced the list in the meantime. */
  async getMoreProducts(): Promise<void> {
    const address = this.next;
    if (!address) return;
    const answer = await get<Answer>(address);
    if (this.next !== address) return;
    this.add(this.parse(answer) as never[]);
    this.trigger('sync', this);
  }

  /**
   * Returns the brands that have foods for this kind of pet. If the request fails, returns none: the other filters work
   * without them.
   */
  async getBrands(pet_type: PetKind): Promise<string[]> {
    try {
      const { brands } = await get(`${base}/meta/`, {}, { quiet: true });
      return brands[pet_type] ?? [];
    } catch {
      return [];
    }
  }
}
