import { commerce } from '@/lib/api';
import type { Attributes } from '@/lib/framework';
import { ProductModel } from '@/shared/models/ProductModel';

/** A product of the shop. */
export class Product extends ProductModel {
  override url = (): string => commerce`/catalog/products/${this.id}`;

  hasVariants(): number {
    return this.getVariantsValues().length;
  }

  override for_template(): Attributes {
    return {
      ...super.for_template(),
      getChildId: () => this.getChildId(),
      hasVariants: () => this.hasVariants(),
      getCurrentPageVariant: () => this.getCurrentPageVariant(),
    };
  }
}
