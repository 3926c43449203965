import { type Attributes, ViewWith } from '@/lib/framework';
import { whileLoading } from '@/lib/loading';
import { leftCart } from '@/modules/shop/shared/hasCart';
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

/** A prescription product of the cart, with the questions about it. */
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

  /** This product's part of the prescription form. */
  getProductForms(): Attributes {
    const { line, choices } = this.options;
    const values = { ...getPetForm(choices.pet!.attributes), ...getVetForm(choices.vet!.attributes) };
    return { [line.product_id]: { values } };
  }

  /** The page follows the cart. After a failure the product stays. */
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
      if (!leftCart(failure)) ErrorManager.renderErrorsInModal(metaOf(failure));
    }
  }
}
