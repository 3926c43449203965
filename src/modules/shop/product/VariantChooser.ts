import _ from 'underscore';
import type { ProductModel, Variant } from '@/shared/models/ProductModel';

type Values = Variant['values'];

/**
 * What people choose of a product's variants, one value a label. Whoever changes a choice begins anew from there: the other
 * labels then offer what exists with it.
 */
export class VariantChooser {
  /** What people have chosen themselves. */
  private variantSelection: Values = {};
  /** With what the product on screen is. */
  private chosen: Values = {};
  private labels: string[] = [];
  private variants: Variant[] = [];

  /** A child is on screen. The selection that led to it stays. */
  show(product: ProductModel): void {
    this.labels = product.get('variants')?.labels ?? [];
    this.variants = product.getVariantsValues();
    this.chosen = { ...product.getCurrentPageVariant().values, ...this.variantSelection };
  }

  /** The child that was chosen can't be shown. */
  reset(product: ProductModel): void {
    this.variantSelection = {};
    this.show(product);
  }

  /** The values of each label, as the family lists them; a variant may lack one. */
  getDefaultVariantsAndValues(): [label: string, values: string[]][] {
    return this.labels.map((label) => [
      label,
      _.uniq(this.variants.map(({ values }) => values[label]!).filter(Boolean)),
    ]);
  }

  selectVariantType(label: string, value: string): void {
    const isChange = this.labels.length > 1 && (label in this.chosen || !this.isAvailable(label, value));
    if (isChange) {
      this.variantSelection = {};
      this.chosen = {};
    }
    this.variantSelection[label] = value;
    this.chosen[label] = value;
  }

  isChosen = (label: string, value: string): boolean => this.chosen[label] === value;

  /** Whether it exists with what is selected of the other labels. */
  isAvailable(label: string, value: string): boolean {
    const wanted = { ...this.variantSelection, [label]: value };
    return this.variants.some(({ values }) => _.isMatch(values, wanted));
  }

  /** The labels that still need a choice. */
  getMissingLabels(): string[] {
    return this.labels.filter((label) => !(label in this.chosen));
  }

  hasSelectedAllVariants(): boolean {
    return !this.getMissingLabels().length;
  }

  /** Everything is chosen, but nothing is like that. */
  isImpossible(): boolean {
    return !!this.labels.length && this.hasSelectedAllVariants() && !this.getSelectedMixedVariant();
  }

  /** The variant that has everything chosen; a family needn't have every combination. */
  getSelectedMixedVariant(): Variant | undefined {
    return this.variants.find(({ values }) => _.isMatch(values, this.chosen));
  }
}
