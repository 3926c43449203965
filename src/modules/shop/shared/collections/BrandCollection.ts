import { commerce } from '@/lib/api';
import type { Attributes } from '@/lib/framework';
import { CatalogueList } from '@/shared/collections/CatalogueList';

interface Options {
  on_homepage?: boolean;
  /** The number of brands to load. -1 loads all of them. */
  limit?: number;
}

export interface BrandGroup {
  title: string;
  initials: string;
  list: Attributes[];
}

const groups = [
  ['A-D', '0123456789ABCD'],
  ['E-K', 'EFGHIJK'],
  ['L-O', 'LMNO'],
  ['P-S', 'PQRS'],
  ['T-Z', 'TUVWXYZ'],
] as const;

/** The brands of the shop. */
export class BrandCollection extends CatalogueList {
  constructor(private readonly options: Options = {}) {
    super();
  }

  override url = (): string => {
    const { on_homepage, limit } = this.options;
    const more = (on_homepage ? '&on_homepage=1' : '') + (limit ? `&limit=${limit}` : '');
    return `${commerce`/catalog/brands/`}?page=1${more}`;
  };

  /** Returns the brands in groups by first letter. A group can be empty. */
  groupByInitials(): BrandGroup[] {
    const nameOf = (brand: Attributes): string => (brand['name'] ?? '').toUpperCase();
    const brands = this.for_template().sort((one, other) => nameOf(one).localeCompare(nameOf(other)));
    return groups.map(([title, initials]) => ({
      title,
      initials,
      list: brands.filter((brand) => nameOf(brand) && initials.includes(nameOf(brand)[0]!)),
    }));
  }
}
