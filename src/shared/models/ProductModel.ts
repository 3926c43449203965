import { commerce, get } from '@/lib/api';
import { type Attributes, Model } from '@/lib/framework';

/** One of a product's variants, which is a product itself: a "child" of the family's "parent". */
export interface Variant {
  variant_id: number | string;
  /** The one that stands for the family. */
  default?: boolean;
  /** What makes it different, by label: { Weight: '6 LB' }. Some may lack a label of the family. */
  values: Record<string, string>;
}

/** A product with its family of variants, in the shop and in the food tool. */
export class ProductModel<A extends Attributes = Attributes> extends Model<A> {
  override defaults(): Partial<A> {
    return { thumbnail_image: '', hasVerifiedStock: false, variants: [] } as Attributes as Partial<A>;
  }

  getVariantsValues(): Variant[] {
    const variants = this.get('variants');
    return (Array.isArray(variants) ? variants : variants?.values) ?? [];
  }

  /** Whether it stands for a family and isn't sold itself. */
  isParent(): boolean {
    const variants = this.getVariantsValues();
    return variants.length > 0 && !variants.some((variant) => this.isSame(variant));
  }

  isDefault(): number {
    return this.getVariantsValues().filter((variant) => this.isSame(variant) && variant.default === true)
      .length;
  }

  /** The number of what is sold: of a parent, its default child's. */
  getChildId(): number | string {
    const variants = this.getVariantsValues();
    const standing = variants.find((variant) => variant.default === true) ?? variants[0];
    return this.isParent() && standing ? standing.variant_id : this.id!;
  }

  getCurrentPageVariant(): Pick<Variant, 'values'> {
    return this.getVariantsValues().find((variant) => this.isSame(variant)) ?? { values: {} };
  }

  /** Asks how many of its child there are: `stock` says it then. Without a number the stock stays unknown. */
  async checkStock(): Promise<void> {
    const { item_quantity } = await get(commerce`/catalog/inventory/${this.getChildId()}`);
    if (typeof item_quantity === 'number')
      this.set({ stock: item_quantity, hasVerifiedStock: true } as Attributes as Partial<A>);
  }

  private isSame({ variant_id }: Variant): boolean {
    return variant_id === this.id;
  }
}
