import { commerce } from '@/lib/api';
import { ApiModel, type Attributes } from '@/lib/framework';

export class BrandModel extends ApiModel {
  override url = (): string => commerce`/catalog/brands/${this.id}`;

  /** `CatalogView` can show a brand or a category. `isBrand` tells it which of them it has. */
  override defaults(): Attributes {
    return { isBrand: true };
  }
}
