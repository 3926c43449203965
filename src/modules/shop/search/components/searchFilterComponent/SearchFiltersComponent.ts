import { View } from '@/lib/framework';
import type { PageRecord } from '@/navigation/Navigator';
import { currentAddress } from '@/navigation/returnAddress';
import type { Facets } from '@/shared/collections/ProductsCollection';
import { FilterAsideComponent } from '@/shared/views/filterAsideComponent/FilterAsideComponent';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { EventsManager } from '@/util/EventsManager';
import { PageManager } from '@/util/PageManager';
import { UrlManager } from '@/util/UrlManager';
import { relevant, sectionsOf } from './sections';

/**
 * The panel with which customers sort and filter the products of a page. It writes the selection into the page's
 * address.
 */
export class SearchFiltersComponent extends View {
  private page?: PageRecord;
  private panel?: FilterAsideComponent;
  private facets: Facets | false = false;
  private layout = '';

  override initialize(): void {
    this.listenTo(EventsManager, 'fillFilterItems', this.render);
    this.listenTo(EventsManager, 'removeFilters', this.remove);
    this.listenTo(EventsManager, 'renderPage', this.showCount);
    this.listenTo(PageManager, 'onResize:adjustMenu', this.followLayout);
  }

  /**
   * Shows the panel for a page. If the page has already loaded its products, it has the available filters in `facets`.
   */
  renderPage(page: PageRecord, facets = (page.view as { facets?: Facets | false }).facets): this {
    this.page = page;
    this.panel = this.own(new FilterAsideComponent({ page }));
    return this.render(facets);
  }

  override render(facets: Facets | false = false): this {
    this.facets = facets;
    this.layout = DeviceDetectionManager.getScreenDeviceType();
    this.panel?.render({
      filterSectionList: sectionsOf(facets, currentAddress().split('?')[1] ?? ''),
      onFilter: () => this.apply(),
      onResetFilter: (section: string) => this.reset(section),
    });
    return this.showCount();
  }

  private get choices(): string[] {
    const checked = this.panel?.$('input:checked').get() ?? [];
    return checked.map(({ dataset }) => dataset['value']!);
  }

  private reset(section: string): void {
    if (section === 'all' || section === 'orderBy') this.panel!.$(`#${relevant}`).prop('checked', true);
    this.apply(section !== 'all');
  }

  /**
   * Sends the selection to the page, and writes it into the address. If customers have cleared all filters, the event
   * contains no data, and the page loads its original list.
   */
  private apply(hasChoices = true): void {
    const [path, query = ''] = currentAddress().split('?');
    const { keyword } = UrlManager.getQueryParams(query);
    const words = keyword === undefined ? [] : [`keyword=${encodeURIComponent(keyword)}`];
    const search = [...words, ...this.choices.filter((choice) => choice !== relevant)].join('&');
    PageManager.scrollTo();
    EventsManager.trigger(
      'filter',
      ...(hasChoices ? [{ search: words.length ? `?${search}` : search }] : []),
    );
    app.navigate(search ? `${path}?${search}` : path!, { trigger: false });
  }

  /**
   * Shows the number of selected options at the button that opens the panel in narrow windows. The number is at least
   * 1, because a sort order is always selected.
   */
  private showCount(): this {
    this.page?.view.$('.e-filter-count').text(this.choices.length || 1);
    return this;
  }

  private followLayout(): void {
    if (this.layout !== DeviceDetectionManager.getScreenDeviceType()) this.render(this.facets);
  }
}
