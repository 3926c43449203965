import { type Attributes, ViewWith } from '@/lib/framework';
import { whileLoading } from '@/lib/loading';
import { openCartIfMissing } from '@/modules/shop/shared/hasCart';
import type { PetsCollection } from '@/shared/collections/PetsCollection';
import type { CartLine, CartModel } from '@/shared/models/CartModel';
import { ErrorManager, metaOf } from '@/util/ErrorManager';
import type { RelatedVetsCollection } from '../../collections/RelatedVetsCollection';
import { getPetForm, getVetForm } from '../../prescriptionForm';
import { type Choices, SelectorsItemComponent } from '../selectorsItemComponent/SelectorsItemComponent';
import item from './prescriptionProductItem.html?template';

interface Options {
  line: CartLine;
  cart: CartModel;
  pets: PetsCollection;
  vets: RelatedVetsCollection;
  choices: Choices;
}

/** A prescription product of the cart, with the selection of its pet and vet. */
export class PrescriptionProductItemComponent extends ViewWith<Options> {
  private selectors: SelectorsItemComponent;
  private isLeaving = false;

  constructor(options: Options) {
    super(options);
    this.selectors = this.own(new SelectorsItemComponent(options));
  }

  override preinitialize(): void {
    this.tagName = 'li';
    this.className = 'card';
    this.events = { 'click .e-remove': this.deleteItself };
  }

  override render(): this {
    this.$el.html(item(this.options.line)).append(this.selectors.render().el);
    return this;
  }

  validate(): Record<string, string> {
    return this.selectors.validate();
  }

  /**
   * Returns the data of the selected pet and vet, as the shop expects it for this product. Call it only when `validate`
   * has found no errors.
   */
  getProductForms(): Attributes {
    const { line, choices } = this.options;
    const values = { ...getPetForm(choices.pet!.attributes), ...getVetForm(choices.vet!.attributes) };
    return { [line.product_id]: { values } };
  }

  /**
   * Removes the product from the cart. `PrescriptionView` then removes it from the page, because it listens to the
   * cart.
   */
  private async deleteItself(): Promise<void> {
    if (this.isLeaving) return;
    this.isLeaving = true;
    const { cart, line } = this.options;
    try {
      await whileLoading(cart.deleteItem(line.id));
      if (cart.isEmpty()) localStorage.removeItem('cart');
      menu?.renderBagItemsNumber(cart.attributes);
    } catch (failure) {
      this.isLeaving = false;
      if (!openCartIfMissing(failure)) ErrorManager.renderErrorsInModal(metaOf(failure));
    }
  }
}
