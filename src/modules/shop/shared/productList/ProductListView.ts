import $ from 'jquery';
import { noteDialog } from '@/lib/dialogs';
import { Collection, View } from '@/lib/framework';
import { PageView } from '@/lib/PageView';
import { currentAddress } from '@/navigation/returnAddress';
import type { Facets, ProductsCollection } from '@/shared/collections/ProductsCollection';
import { ProductItemComponent } from '@/shared/components/productItemComponent/ProductItemComponent';
import { EventsManager } from '@/util/EventsManager';
import './productList.scss';

/** A page of products that can be narrowed down and continued. What it says counts from the moment when the answer is there. */
export abstract class ProductListView extends PageView {
  abstract readonly products: ProductsCollection;
  /** What the panel offers for as long as this page lives. */
  facets: Facets | false = false;
  private grid?: View;
  private request?: JQueryXHR;
  /** What the list on screen was asked for; the page's own address may be ahead of it. */
  private address!: string;
  private filterPanel = { hide: () => this.toggleFilters(false) };

  override preinitialize(): void {
    this.className = 'productList';
    this.events = {
      'click .e-load-more': this.loadMore,
      'click .e-toggle-filters': () => this.toggleFilters(),
      'click [data-role="content"]': this.closeFiltersOutside,
      'keydown .productList__bar': (event) => event.key === 'Escape' && this.toggleFilters(false),
    };
  }

  /** The request for the products that these choices leave, as a part of the query; none when all were cleared. */
  protected abstract addressOfFilter(search?: string): string;
  protected abstract addressOfMore(page: number): string;
  /** What stands in the place of the products when there are none. */
  protected abstract renderNothing(place: JQuery): void;
  protected hasFiltered(_search: string): void {}
  protected hasLoadedMore(): void {}

  /** Only the list on screen hears of the filters panel. */
  override onPageCreate(): void {
    this.listenTo(EventsManager, 'filter', this.filter);
  }

  override onExit(): void {
    this.stopListening(EventsManager);
  }

  /** Draws the products of the first answer, and tells the panel what to offer. */
  protected start(): void {
    this.address = currentAddress();
    this.facets = this.products.facets;
    this.renderProducts();
    EventsManager.trigger('fillFilterItems', this.facets);
  }

  private async filter(change?: { search: string }): Promise<void> {
    const search = change?.search.replace(/^\?/, '');
    const isLoaded = this.fetch(this.addressOfFilter(search));
    const { request } = this;
    if (!(await isLoaded)) {
      if (this.request === request) this.keepChoices();
      return;
    }
    this.address = currentAddress();
    this.products.page = 1;
    this.hasFiltered(search ?? '');
    this.grid?.remove();
    this.grid = undefined;
    this.renderProducts();
    this.announce();
  }

  /** The list stays as it was: so do its address, and what the panel marks. */
  private keepChoices(): void {
    app.navigate(this.address, { trigger: false, replace: true });
    EventsManager.trigger('fillFilterItems', this.facets);
  }

  private async loadMore(event: JQuery.TriggeredEvent): Promise<void> {
    // Where it is a link, it can be opened in another tab.
    if (event.ctrlKey || event.metaKey) return;
    event.preventDefault();
    if (this.request?.state() === 'pending') return;
    const page = this.products.page + 1;
    if (!(await this.fetch(this.addressOfMore(page)))) return;
    this.products.page = page;
    this.renderProducts();
    this.hasLoadedMore();
  }

  /** A newer wish takes the place of an older one. */
  private fetch(url: string): Promise<boolean> {
    this.request?.abort();
    this.request = this.products.fetch({ url });
    return this.hasLoaded(this.request);
  }

  /** Adds what the last answer holds to the products on screen. */
  private renderProducts(): void {
    const { products } = this;
    const place = this.$('.productList__products');
    if (!this.grid) {
      this.grid = this.own(new View({ tagName: 'ul', className: 'cards cards--small' }));
      place.html(this.grid.el);
    }
    // A list of its own for every page: the tiles of the earlier ones stay.
    const tiles = this.grid.renderItems(new Collection(products.models), ProductItemComponent);
    this.grid.$el.append(tiles);
    if (!products.length && products.page === 1) this.renderNothing(place);
    this.$('.productList__heading').prop('hidden', !products.total_items);
    this.$('.productList__total').text(products.total_items ?? 0);
    this.$('.e-load-more').prop('hidden', !products.more_pages);
  }

  private toggleFilters(isOpen = !this.$('.filters__mobilePlaceholder').hasClass('active')): void {
    noteDialog(this.filterPanel, isOpen);
    this.$('.filters__mobilePlaceholder').toggleClass('active', isOpen);
    this.$('.e-toggle-filters').attr('aria-expanded', String(isOpen));
  }

  private closeFiltersOutside({ target }: JQuery.TriggeredEvent): void {
    if (!$(target).closest('.filters__mobilePlaceholder, .e-toggle-filters').length)
      this.toggleFilters(false);
  }
}
