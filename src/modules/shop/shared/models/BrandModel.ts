import { commerce } from '@/lib/api';
import { ApiModel, type Attributes } from '@/lib/framework';

/** A maker of what the shop sells. */
export class BrandModel extends ApiModel {
  override url = (): string => commerce`/catalog/brands/${this.id}`;

  /** Tells it from a category, where either can be what a page is about. */
  override defaults(): Attributes {
    return { isBrand: true };
  }
}
