import { View } from '@/lib/framework';
import { t } from '@/lib/phrases';
import { PetsCollection } from '@/shared/collections/PetsCollection';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { PetItemView } from '@/views/PetItemView';
import { offerAgain } from '@/views/partFailure';

interface Options {
  /** The element with the list. The pets are added after the entries that are already in the list. */
  viewElement: JQuery;
  /** Gives the names of the pets the class "title" instead of "name". */
  isLargeProfile?: boolean;
  /** The element with the scroll arrows. The default is `viewElement`. */
  arrowsElement?: JQuery;
}

/** A row with the pets of the signed-in owner. It loads the pets itself. */
export class MyPetsSectionView extends View {
  pets!: PetsCollection;

  constructor(private options: Options) {
    super({ el: options.viewElement[0] });
    this.pets = new PetsCollection();
    offerAgain(this, this.pets, t('partFailure.pets'));
    this.listenTo(this.pets, 'sync', () => this.render());
    this.pets.fetch();
    this.showArrowsWhereNeeded();
  }

  override render(): this {
    if (!this.pets.length) return this;
    const { isLargeProfile } = this.options;
    this.$('ul').append(this.renderItems(this.pets, PetItemView, { isLargeProfile }));
    return this;
  }

  /** In wide windows, shows arrows while the row is too long. An arrow is disabled when it can't scroll any farther. */
  private showArrowsWhereNeeded(): void {
    const { arrowsElement = this.$el } = this.options;
    const strip = this.$('ul')[0]!;
    const update = () => {
      const isNeeded = !DeviceDetectionManager.isSmallScreen() && strip.scrollWidth > strip.clientWidth;
      arrowsElement.find('.leftArrow, .rightArrow').prop('hidden', !isNeeded);
      arrowsElement.find('.leftArrow').prop('disabled', strip.scrollLeft < 1);
      const rest = strip.scrollWidth - strip.clientWidth - strip.scrollLeft;
      arrowsElement.find('.rightArrow').prop('disabled', rest < 1);
    };
    strip.addEventListener('scroll', update);
    const sizes = new ResizeObserver(update);
    sizes.observe(strip);
    this.onRemove(() => sizes.disconnect());
    this.listenTo(this.pets, 'sync', update);
  }
}
