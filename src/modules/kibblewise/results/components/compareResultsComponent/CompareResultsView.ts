import $ from 'jquery';
import { View } from '@/lib/framework';
import type { KibblewiseProductModel } from '@/shared/models/KibblewiseProductModel';
import { ScorePieComponent } from '@/shared/views/scorePieComponent/ScorePieComponent';
import { type PetKind, QuestionnaireModel } from '../../../shared/models/QuestionnaireModel';
import { FindMyFoodModalComponent } from '../findMyFoodModalComponent/FindMyFoodModalComponent';
import template from './compareResults.html?template';
import './compareResults.scss';

/** Stays at the window's edge below the foods: what the pet eats now, to compare its score with theirs. */
export class CompareResultsView extends View {
  private dialog: FindMyFoodModalComponent;
  /** Another run may have begun since. */
  private readonly pet_name = QuestionnaireModel.petName;

  constructor(pet_type: PetKind) {
    super();
    const onProductSelect = (product: KibblewiseProductModel) =>
      this.render(product).$('.e-find-food').trigger('focus');
    this.dialog = this.own(
      new FindMyFoodModalComponent({ pet_type, pet_name: this.pet_name, onProductSelect }),
    );
  }

  override preinitialize(): void {
    this.className = 'compareFoods';
    this.events = { 'click .e-find-food': () => this.dialog.show(), 'click .e-fold': this.fold };
  }

  override render(product?: KibblewiseProductModel): this {
    this.$el.html(template({ food: product?.toJSON(), pet_name: this.pet_name }));
    if (product) new ScorePieComponent({ el: this.$('.e-pie'), scoreValue: product.get('score')! });
    return this;
  }

  /** Takes its place in the page frame, as long as its page is on screen. */
  show(): void {
    $('.floatWidget__placeholder').append(this.el);
  }

  empty(): void {
    this.$el.detach();
  }

  private fold(): void {
    const isFolded = this.$el.toggleClass('compareFoods--folded').hasClass('compareFoods--folded');
    this.$('.e-fold').attr('aria-expanded', String(!isFolded));
  }
}
