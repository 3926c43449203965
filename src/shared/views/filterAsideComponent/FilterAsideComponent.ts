import $ from 'jquery';
import { View } from '@/lib/framework';
import type { PageRecord } from '@/navigation/Navigator';
import { EventsManager } from '@/util/EventsManager';
import panel from './filterAside.html?template';
import './filterAside.scss';

export interface FilterSection {
  id: string;
  title: string;
  /** Several options may be chosen. */
  multiple: boolean;
  /** One is chosen at any time: the first, unless people choose. */
  isOrder?: boolean;
  /** False starts the section folded. */
  opened?: boolean;
  items: { value: string; label: string; isSelected?: boolean }[];
}

/** What a page with a list sends as `fillFilterItems`. */
export interface FilterData {
  filterSectionList: FilterSection[];
  onFilter(choice: { value: string; section: string }): void;
  /** Gets a section's id, or "all". */
  onResetFilter?(section: string): void;
}

/** The filters beside a list: the page on screen defines them and hears of every choice. */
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

  /** Other lists send their filters by the same event in a form of their own: those are for other panels. */
  override render(data?: Partial<FilterData> | object | false): this {
    if (!data || !('filterSectionList' in data && 'onFilter' in data)) return this;
    if (!data.filterSectionList || !data.onFilter) return this;
    this.filters = data as FilterData;
    return this.renderPage();
  }

  renderPage(): this {
    // Replacing content around the panel would take its handlers away.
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

  /** Folds the sections and checks the options as the page defined them. */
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

  /** A section's options, or those of "all". */
  private options(section: string): JQuery {
    return this.$('input').filter(
      (_index, { dataset }) => section === 'all' || dataset['section'] === section,
    );
  }
}
