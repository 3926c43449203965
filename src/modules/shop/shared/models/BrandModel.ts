import { commerce } from '@/lib/api';
import { ApiModel, type Attributes } from '@/lib/framework';

export class BrandModel extends ApiModel {
  override url = (): string => commerce`/catalog/brands/${this.id}`;

  /** `CatalogView` shows a brand or a category. Only brands have `isBrand`. */
  override defaults(): Attributes {
    return { isBrand: true };
  }
}
