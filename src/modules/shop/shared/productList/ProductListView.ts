import $ from 'jquery';
import { noteDialog } from '@/lib/dialogs';
import { Collection, View } from '@/lib/framework';
import { PageView } from '@/lib/PageView';
import { currentAddress } from '@/navigation/returnAddress';
import type { Facets, ProductsCollection } from '@/shared/collections/ProductsCollection';
import { ProductItemComponent } from '@/shared/components/productItemComponent/ProductItemComponent';
import { EventsManager } from '@/util/EventsManager';
import './productList.scss';

/**
 * The base of pages with a list of products. Customers can filter the list and load more products. The page changes
 * only when the response has arrived.
 */
export abstract class ProductListView extends PageView {
  abstract readonly products: ProductsCollection;
  /** The available filters. They come from the first response, and don't change when customers filter the list. */
  facets: Facets | false = false;
  private grid?: View;
  private request?: JQueryXHR;
  /**
   * The address that the page had when the products on screen arrived. The browser's address changes earlier, as soon
   * as customers select a filter.
   */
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

  /**
   * Returns the address of the request for the filtered products. `search` contains the selected filters as a query,
   * and is undefined when customers have cleared all filters.
   */
  protected abstract addressOfFilter(search?: string): string;
  protected abstract addressOfMore(page: number): string;
  /** Shows a message in `place` when there are no products. */
  protected abstract renderNothing(place: JQuery): void;
  protected hasFiltered(_search: string): void {}
  protected hasLoadedMore(): void {}

  /** Starts to listen to the filter panel. The panel is only for the page on screen, so `onExit` stops this. */
  override onPageCreate(): void {
    this.listenTo(EventsManager, 'filter', this.filter);
  }

  override onExit(): void {
    this.stopListening(EventsManager);
  }

  /** Shows the products of the first response, and sends the available filters to the panel. */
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

  /**
   * Restores the address and the selected filters when a request has failed, so that they match the products on screen.
   */
  private keepChoices(): void {
    app.navigate(this.address, { trigger: false, replace: true });
    EventsManager.trigger('fillFilterItems', this.facets);
  }

  private async loadMore(event: JQuery.TriggeredEvent): Promise<void> {
    // In the catalog, the button is a link, so customers can open it in another tab.
    if (event.ctrlKey || event.metaKey) return;
    event.preventDefault();
    if (this.request?.state() === 'pending') return;
    const page = this.products.page + 1;
    if (!(await this.fetch(this.addressOfMore(page)))) return;
    this.products.page = page;
    this.renderProducts();
    this.hasLoadedMore();
  }

  /**
   * Loads the products. Cancels a request that is still running, so that its late response can't replace the new one.
   */
  private fetch(url: string): Promise<boolean> {
    this.request?.abort();
    this.request = this.products.fetch({ url });
    return this.hasLoaded(this.request);
  }

  /** Adds the products of the last response to the products on screen. */
  private renderProducts(): void {
    const { products } = this;
    const place = this.$('.productList__products');
    if (!this.grid) {
      this.grid = this.own(new View({ tagName: 'ul', className: 'cards cards--small' }));
      place.html(this.grid.el);
    }
    // `renderItems` removes the earlier items of the same collection. A new collection keeps the products of the
    // earlier pages.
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
