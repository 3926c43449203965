import { t } from '@/lib/phrases';
import type { KibblewiseProductModel } from '@/shared/models/KibblewiseProductModel';
import { ModalComponent } from '@/shared/views/modalComponent/ModalComponent';
import { offerAgain } from '@/views/partFailure';
import type { PetKind } from '../../../shared/models/QuestionnaireModel';
import { KibblewiseProductsCollection } from '../../collections/KibblewiseProductsCollection';
import items from './findMyFoodItems.html?template';
import template from './findMyFoodModal.html?template';
import './findMyFood.scss';

interface Data {
  pet_type: PetKind;
  pet_name: string;
  onProductSelect(product: KibblewiseProductModel): void;
}

const pageSize = 50;
const typingPause = 200;

/** The dialog in which owners search for the food that the pet eats now, by its name. */
export class FindMyFoodModalComponent extends ModalComponent<Data> {
  private products = new KibblewiseProductsCollection();
  private cancelSearch?: () => void;

  constructor(data: Data) {
    super(data);
    offerAgain(this, this.products, t('kibblewise.results.findMyFood.failure'));
    this.listenTo(this.products, 'sync', this.renderList);
  }

  override preinitialize(): void {
    this.modalId = '#findMyFood';
    this.template = template;
    this.events = {
      'input input': this.searchSoon,
      'submit form': (event: JQuery.TriggeredEvent) => event.preventDefault(),
      'click .e-food': this.choose,
    };
  }

  override htmlData(): object {
    return { pet_name: this.data.pet_name };
  }

  /** Opens the dialog. The list of foods is loaded when it opens for the first time. */
  override show(): this {
    super.show();
    if (!this.products.length) this.search();
    return this;
  }

  private searchSoon(): void {
    this.cancelSearch?.();
    this.cancelSearch = this.later(typingPause, () => this.search());
  }

  private search(): void {
    const { pet_type } = this.data;
    const searchString = String(this.$('input').val());
    this.products.getProducts({ filter: { pet_type }, searchString, pageSize });
  }

  private renderList(): void {
    this.$('ul').html(items({ products: this.products.toJSON() }));
  }

  private choose({ currentTarget }: JQuery.TriggeredEvent): void {
    this.$('.e-food').attr('aria-pressed', 'false');
    currentTarget.setAttribute('aria-pressed', 'true');
    this.hide();
    this.data.onProductSelect(this.products.get(currentTarget.dataset.sku)!);
  }
}
