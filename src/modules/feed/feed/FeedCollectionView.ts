import type { FeedCollection } from '@/collections/feedCollection';
import { type Model, View } from '@/lib/framework';
import { PageView } from '@/lib/PageView';
import { FeedItemView, hasLook } from '@/modules/feed/views/feedItemView/FeedItemView';
import { PetsCollection } from '@/shared/collections/PetsCollection';
import { sendSearch } from '@/shared/utils/openSearch';
import { ADAManager } from '@/util/ADAManager';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { startMarkdown } from '@/util/startMarkdown';
import { UserManager } from '@/util/UserManager';
import page from './feed.html?template';
import './feed.scss';

const ALL = -1;

/** The feed: articles and other cards for everybody, which owners can narrow down to one of their pets. */
export class FeedCollectionView extends PageView {
  declare collection: FeedCollection;
  private pets?: PetsCollection;
  /** The id of the pet for which the cards are chosen, or `ALL`. */
  private chosen = ALL;
  private gallery?: View;
  private request?: JQueryXHR;

  override preinitialize(): void {
    this.className = 'feed fullPage';
    this.events = {
      'click .e-show-pets': this.showPets,
      'click .feed__pets li button': this.selectedPet,
      'click .e-load-more': this.loadMore,
      'submit .feed__search': this.search,
    };
  }

  override async load(): Promise<void> {
    if (UserManager.hasUser()) {
      this.pets = new PetsCollection();
      if (!(await this.hasLoaded(this.pets.fetch({ cache: false }), startMarkdown()))) return;
    }
    await this.showFirstPage(ALL);
  }

  private async showFirstPage(pet: number): Promise<boolean> {
    if (!(await this.fetchPage(1, pet))) return false;
    this.chosen = pet;
    this.gallery?.remove();
    this.gallery = this.own(new View({ tagName: 'ul', className: 'cards feed__gallery' }));
    const pets = this.pets?.map((model) => model.for_template()) ?? [];
    this.$content.html(
      page({
        pets: pets.sort((one, other) => Number(other.id === pet) - Number(one.id === pet)),
        chosen: pet,
        hasUser: UserManager.hasUser(),
        hasCards: this.collection.length > 0,
      }),
    );
    this.$('.feed__cards').prepend(this.gallery.el);
    this.append(this.collection.models);
    return true;
  }

  /** Loads a page of the feed, and returns whether that succeeded. A request that is still running is canceled. */
  private fetchPage(number: number, pet: number): Promise<boolean> {
    this.request?.abort();
    this.request = this.collection.fetchPage(number, pet === ALL ? undefined : pet);
    return this.hasLoaded(this.request, startMarkdown());
  }

  private append(cards: Model[]): void {
    const gallery = this.gallery!;
    const items = cards.filter(hasLook).map((model) => gallery.own(new FeedItemView({ model })).render().el);
    gallery.$el.append(items);
    this.$('.e-load-more').prop('hidden', !this.collection.hasMore());
    this.announce();
    for (const card of cards) AnalyticsManager.event(card.get('content_type').slug, 'render', 'feed');
  }

  async loadMore(): Promise<void> {
    const { length, nextPage } = this.collection;
    if (!(await this.fetchPage(nextPage, this.chosen))) return;
    this.append(this.collection.slice(length));
  }

  async selectedPet(event: JQuery.TriggeredEvent): Promise<void> {
    const pet = Number(event.currentTarget.dataset.id);
    if (pet === this.chosen) this.showPets();
    else if (await this.showFirstPage(pet)) this.$('.e-show-pets').trigger('focus');
  }

  showPets(): void {
    this.$('.feed__pets').toggleClass('open');
    ADAManager.toogleAriaExpand(this.$('.e-show-pets'));
  }

  search(event: JQuery.TriggeredEvent): void {
    if (sendSearch(event)) AnalyticsManager.event('feed-search', 'click', '');
  }
}
