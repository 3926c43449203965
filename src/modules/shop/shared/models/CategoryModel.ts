import { commerce } from '@/lib/api';
import { ApiModel } from '@/lib/framework';

export class CategoryModel extends ApiModel {
  override url = (): string => commerce`/catalog/categories/${this.id}`;
}
