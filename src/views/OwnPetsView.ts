import $ from 'jquery';
import { View } from '@/lib/framework';
import { MyPetsSectionView } from '@/views/MyPetsSectionView';
import section from './ownPets.html?template';
import './ownPets.scss';

/** The signed-in owner's pets under a title, after the place for a new one. */
export class OwnPetsView extends View {
  constructor(private options: { title: string }) {
    super({ attributes: { 'aria-label': options.title } });
  }

  override preinitialize(): void {
    this.tagName = 'section';
    this.className = 'ownPets';
    this.events = { 'click .leftArrow, .rightArrow': this.move };
  }

  override render(): this {
    this.$el.html(section(this.options));
    this.own(
      new MyPetsSectionView({
        isLargeProfile: true,
        viewElement: this.$('.module__scrollingProfiles'),
        arrowsElement: this.$('.module__scrollingControls'),
      }),
    );
    return this;
  }

  /** Scrolls the pets by one. */
  move(event: JQuery.TriggeredEvent): void {
    event.preventDefault();
    const list = this.$('.myPets__list');
    const step = list.children().first().outerWidth(true)!;
    const isLeft = $(event.currentTarget).hasClass('leftArrow');
    list[0]!.scrollBy({ left: isLeft ? -step : step });
  }
}
