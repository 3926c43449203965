import { commerce, get } from '@/lib/api';
import { type Attributes, Model } from '@/lib/framework';

/**
 * A variant of a product, such as one size of a food. Each variant is also a product with its own page. The code calls
 * the variants "children", and the product that groups them their "parent".
 */
export interface Variant {
  variant_id: number | string;
  /** True for the variant that customers see when they open the parent. */
  default?: boolean;
  /** The properties in which the variants differ, by label: { Weight: '6 LB' }. A variant can lack some labels. */
  values: Record<string, string>;
}

/** The base of products in the shop and of foods in the food tool. It handles the variants and the stock. */
export class ProductModel<A extends Attributes = Attributes> extends Model<A> {
  override defaults(): Partial<A> {
    return { thumbnail_image: '', hasVerifiedStock: false, variants: [] } as Attributes as Partial<A>;
  }

  getVariantsValues(): Variant[] {
    const variants = this.get('variants');
    return (Array.isArray(variants) ? variants : variants?.values) ?? [];
  }

  /** True when this product only groups its variants. Customers can buy only the variants. */
  isParent(): boolean {
    const variants = this.getVariantsValues();
    return variants.length > 0 && !variants.some((variant) => this.isSame(variant));
  }

  isDefault(): number {
    return this.getVariantsValues().filter((variant) => this.isSame(variant) && variant.default === true)
      .length;
  }

  /** Returns the id of the product that customers can buy. For a parent, this is its default variant. */
  getChildId(): number | string {
    const variants = this.getVariantsValues();
    const child = variants.find((variant) => variant.default === true) ?? variants[0];
    return this.isParent() && child ? child.variant_id : this.id!;
  }

  getCurrentPageVariant(): Pick<Variant, 'values'> {
    return this.getVariantsValues().find((variant) => this.isSame(variant)) ?? { values: {} };
  }

  /**
   * Loads the number of items in stock, and sets it as `stock`. If the service knows no number, `hasVerifiedStock`
   * stays false.
   */
  async checkStock(): Promise<void> {
    const { item_quantity } = await get(commerce`/catalog/inventory/${this.getChildId()}`);
    if (typeof item_quantity === 'number')
      this.set({ stock: item_quantity, hasVerifiedStock: true } as Attributes as Partial<A>);
  }

  private isSame({ variant_id }: Variant): boolean {
    return variant_id === this.id;
  }
}
