import $ from 'jquery';
import { View } from '@/lib/framework';
import type { PageRecord } from '@/navigation/Navigator';
import { EventsManager } from '@/util/EventsManager';
import panel from './filterAside.html?template';
import './filterAside.scss';

export interface FilterSection {
  id: string;
  title: string;
  /** Whether people can select several options. */
  multiple: boolean;
  /**
   * True for a sort order, which always needs a selected option. When people clear it, the first option is selected.
   */
  isOrder?: boolean;
  /** False when the section is closed at first. */
  opened?: boolean;
  items: { value: string; label: string; isSelected?: boolean }[];
}

/** The filters of a page. The page sends them with the event `fillFilterItems`. */
export interface FilterData {
  filterSectionList: FilterSection[];
  onFilter(choice: { value: string; section: string }): void;
  /** Receives the id of the section that people have cleared, or "all". */
  onResetFilter?(section: string): void;
}

/**
 * The panel with the filters for a list. The page on screen defines the filters, and its callbacks receive each choice.
 */
export class FilterAsideComponent extends View {
  private readonly page: PageRecord;
  private filters?: FilterData;

  constructor({ page }: { page: PageRecord }) {
    super();
    this.page = page;
    this.listenTo(EventsManager, 'fillFilterItems', this.render);
    this.listenTo(EventsManager, 'removeFilters', this.remove);
  }

  override preinitialize(): void {
    this.className = 'filters__content';
    this.events = {
      'click .module__filters .titleLink': this.toggleFilterSection,
      'click .e-clear-all-filters, .e-clear-sort-filters': this.resetFilters,
      'click input': this.selectFilter,
    };
  }

  /**
   * Shows the filters of a page. Ignores data without sections: the shop's pages send such data with the same event,
   * and `SearchFiltersComponent` handles it.
   */
  override render(data?: Partial<FilterData> | object | false): this {
    if (!data || !('filterSectionList' in data && 'onFilter' in data)) return this;
    if (!data.filterSectionList || !data.onFilter) return this;
    this.filters = data as FilterData;
    return this.renderPage();
  }

  renderPage(): this {
    // When jQuery replaces the content around the panel, it removes the panel's event handlers. `detach` keeps them.
    this.$el.detach().html(panel({ sections: this.filters!.filterSectionList }));
    if (document.body.classList.contains('desktopDevice')) {
      const box = $('<div class="page-aside__filters page-aside__box search__products">');
      $('#page-container > .page-aside').html('').append(box.append(this.el));
    } else {
      const { view } = this.page;
      view.$('.filters__content').remove();
      view.$('.filters__mobilePlaceholder').empty().append(this.el);
    }
    return this.resetAllButtons();
  }

  /** Closes the sections and selects the options that the page has defined as closed or selected. */
  resetAllButtons(): this {
    for (const { id, opened, items } of this.filters!.filterSectionList) {
      if (opened === false)
        this.toggle(this.$('.titleLink').filter((_index, link) => link.id === `${id}Toggle`));
      const selected = new Set(items.filter(({ isSelected }) => isSelected).map(({ value }) => value));
      this.options(id)
        .filter((_index, { dataset }) => selected.has(dataset['value']!))
        .prop('checked', true);
    }
    return this;
  }

  selectFilter({ currentTarget }: JQuery.TriggeredEvent): void {
    const { value, section } = currentTarget.dataset;
    this.filters!.onFilter({ value, section });
  }

  resetFilters({ currentTarget }: JQuery.TriggeredEvent): void {
    const { section } = currentTarget.dataset;
    this.options(section).prop('checked', false);
    for (const { id, isOrder } of this.filters!.filterSectionList)
      if (isOrder && !this.options(id).is(':checked')) this.options(id).first().prop('checked', true);
    this.filters!.onResetFilter?.(section);
  }

  toggleFilterSection(event: JQuery.TriggeredEvent): void {
    event.preventDefault();
    this.toggle($(event.currentTarget));
  }

  private toggle(title: JQuery): void {
    const block = title.closest('.module__filters').toggleClass('active');
    title.attr('aria-expanded', String(block.hasClass('active')));
  }

  /** Returns the options of a section. For "all", returns the options of all sections. */
  private options(section: string): JQuery {
    return this.$('input').filter(
      (_index, { dataset }) => section === 'all' || dataset['section'] === section,
    );
  }
}
