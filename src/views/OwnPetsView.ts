import $ from 'jquery';
import { View } from '@/lib/framework';
import { watchReads } from '@/lib/responseCache';
import { MyPetsSectionView } from '@/views/MyPetsSectionView';
import section from './ownPets.html?template';
import './ownPets.scss';

/** A section with the pets of the signed-in owner. The first entry of its row is a link to add a pet. */
export class OwnPetsView extends View {
  private pets?: MyPetsSectionView;
  /** Whether a pet was added, changed or deleted since the pets were loaded. */
  private isOutdated = () => false;

  constructor(private options: { title: string }) {
    super({ attributes: { 'aria-label': options.title } });
  }

  override preinitialize(): void {
    this.tagName = 'section';
    this.className = 'ownPets';
    this.events = { 'click .leftArrow, .rightArrow': this.move };
  }

  override render(): this {
    this.pets?.remove();
    this.$el.html(section(this.options));
    this.isOutdated = watchReads(() => {
      this.pets = this.own(
        new MyPetsSectionView({
          isLargeProfile: true,
          viewElement: this.$('.module__scrollingProfiles'),
          arrowsElement: this.$('.module__scrollingControls'),
        }),
      );
    });
    return this;
  }

  /** Loads the pets again if they have changed. Call it when people come back to the page. */
  refresh(): void {
    if (this.isOutdated()) this.render();
  }

  /** Scrolls the row by the width of one entry. */
  move(event: JQuery.TriggeredEvent): void {
    event.preventDefault();
    const list = this.$('.myPets__list');
    const step = list.children().first().outerWidth(true)!;
    const isLeft = $(event.currentTarget).hasClass('leftArrow');
    list[0]!.scrollBy({ left: isLeft ? -step : step });
  }
}
