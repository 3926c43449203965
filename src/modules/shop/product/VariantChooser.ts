import _ from 'underscore';
import type { ProductModel, Variant } from '@/shared/models/ProductModel';

type Values = Variant['values'];

/**
 * The customer's selection among the variants of a product: one value for each label, such as "Size". When the customer
 * changes a value, the selection starts again with this value, and the other labels are cleared.
 */
export class VariantChooser {
  /** The values that the customer has selected. */
  private variantSelection: Values = {};
  /** The selected values, completed with the values of the variant on screen. */
  private chosen: Values = {};
  private labels: string[] = [];
  private variants: Variant[] = [];

  /** Takes over the variant that the page now shows. The values that the customer has selected stay selected. */
  show(product: ProductModel): void {
    this.labels = product.get('variants')?.labels ?? [];
    this.variants = product.getVariantsValues();
    this.chosen = { ...product.getCurrentPageVariant().values, ...this.variantSelection };
  }

  /**
   * Clears the selection and shows the values of `product` again. Needed when the selected variant couldn't be loaded.
   */
  reset(product: ProductModel): void {
    this.variantSelection = {};
    this.show(product);
  }

  /** Returns each label with the values that occur in the variants. */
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

  /** Whether a variant exists with this value and the selected values of the other labels. */
  isAvailable(label: string, value: string): boolean {
    const wanted = { ...this.variantSelection, [label]: value };
    return this.variants.some(({ values }) => _.isMatch(values, wanted));
  }

  /** Returns the labels for which no value is selected. */
  getMissingLabels(): string[] {
    return this.labels.filter((label) => !(label in this.chosen));
  }

  hasSelectedAllVariants(): boolean {
    return !this.getMissingLabels().length;
  }

  /** True when every label has a selected value, but no variant has this combination. */
  isImpossible(): boolean {
    return !!this.labels.length && this.hasSelectedAllVariants() && !this.getSelectedMixedVariant();
  }

  /** Returns the variant with all selected values. Not every combination of values exists as a variant. */
  getSelectedMixedVariant(): Variant | undefined {
    return this.variants.find(({ values }) => _.isMatch(values, this.chosen));
  }
}
