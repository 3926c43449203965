import $ from 'jquery';
import { DAY } from '@/lib/durations';
import { View } from '@/lib/framework';
import { PetsCollection } from '@/shared/collections/PetsCollection';
import { PetItemView } from '@/views/PetItemView';

const WIDEST_WITHOUT_ARROWS = 991;

interface Options {
  /** The strip; its list gets the pets after what it already holds. */
  viewElement: JQuery;
  /** Large pictures, as on the own profile. */
  isLargeProfile?: boolean;
  /** Where the scroll arrows are, when not in the strip. */
  arrowsElement?: JQuery;
}

/** A row of the signed-in owner's pets, which it fetches itself. */
export class MyPetsSectionView extends View {
  pets!: PetsCollection;

  constructor(private options: Options) {
    super({ el: options.viewElement[0] });
    this.pets = new PetsCollection();
    this.listenTo(this.pets, 'sync', () => this.render());
    this.pets.fetch({ cache: true, expires: 5 * DAY });
  }

  override render(): this {
    if (!this.pets.length) return this;
    const { isLargeProfile, arrowsElement = this.$el } = this.options;
    if ($(document).width()! > WIDEST_WITHOUT_ARROWS) {
      arrowsElement.find('.leftArrow, .rightArrow').prop('hidden', false);
    }
    this.$('ul').append(this.renderItems(this.pets, PetItemView, { isLargeProfile }));
    return this;
  }
}
