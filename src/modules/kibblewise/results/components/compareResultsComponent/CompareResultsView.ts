import $ from 'jquery';
import { View } from '@/lib/framework';
import type { KibblewiseProductModel } from '@/shared/models/KibblewiseProductModel';
import { ScorePieComponent } from '@/shared/views/scorePieComponent/ScorePieComponent';
import { type PetKind, QuestionnaireModel } from '../../../shared/models/QuestionnaireModel';
import { FindMyFoodModalComponent } from '../findMyFoodModalComponent/FindMyFoodModalComponent';
import template from './compareResults.html?template';
import './compareResults.scss';

/**
 * The comparison bar at the lower edge of the window. It shows the food that the pet eats now, so that owners can compare
 * its score with those of the suggested foods.
 */
export class CompareResultsView extends View {
  private dialog: FindMyFoodModalComponent;
  /** Stored here, because the name in session storage changes when the owner starts the questions again. */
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

  /**
   * Adds the bar to the page frame. The results page calls this whenever it comes on screen, and `empty()` when people
   * leave it.
   */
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
