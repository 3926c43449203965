import { commerce } from '@/lib/api';
import { ApiModel } from '@/lib/framework';

/** A category of the shop. */
export class CategoryModel extends ApiModel {
  override url = (): string => commerce`/catalog/categories/${this.id}`;
}
