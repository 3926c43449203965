import _ from 'underscore';
import { noteDialog } from '@/lib/dialogs';
import type { View } from '@/lib/framework';
import { PageView } from '@/lib/PageView';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { ErrorManager } from '@/util/ErrorManager';
import { PageManager } from '@/util/PageManager';
import { SeoManager } from '@/util/SeoManager';
import { UserManager } from '@/util/UserManager';
import { AskAVetFloatWidget } from '@/views/AskAVetFloatWidgetView';
import { EducationalCenterModel } from '../shared/models/EducationalCenterModel';
import { EducationalCenterManager } from '../shared/utils/EducationalCenterManager';
import {
  type ChoiceField,
  type FilterRecord,
  fromStart,
  keepFilters,
  readFilters,
} from '../shared/utils/filterRecord';
import type { EducationalCenterFiltersView, FilterTag } from '../shared/views/EducationalCenterFiltersView';
import { toggle } from '../shared/views/filters/choices';
import filterMenu from './filterMenu.html?template';
import { LandingView } from './LandingView';
import loading from './loading.html?template';
import { ResultsView } from './ResultsView';
import './educationalCenter.scss';

const panel = () => globalThis.educationalCenterFilters as EducationalCenterFiltersView | undefined;

/**
 * The search and the landing pages of the educational center. When people filter a landing page, this view shows a
 * search instead.
 */
export class EducationalCenterView extends PageView<EducationalCenterModel> {
  /**
   * The filters of the content that this page shows or loads. They are stored again when people come back to the page.
   */
  private filters: FilterRecord = {};
  private request?: JQueryXHR;
  /** The address that belongs to the content on screen. */
  private address = '';
  private content?: View;
  private tags: FilterTag[] = [];
  private floatWidget = new AskAVetFloatWidget({ startClosed: true });
  private sheet = { hide: () => this.showFilters(false) };

  constructor(
    private query: string,
    /** The page number in the address, or 0 if it has none. */
    private pageIndex: number,
  ) {
    super({ model: new EducationalCenterModel() });
    this.listenTo(PageManager, 'onResize:adjustMenu', this.movePanel);
    document.addEventListener('visibilitychange', this.storeFiltersAgain);
    this.onRemove(() => document.removeEventListener('visibilitychange', this.storeFiltersAgain));
  }

  override preinitialize(): void {
    this.className = 'educationalCenter';
    this.events = {
      'click .e-toggle-filters': this.toggleFilters,
      'keydown .filterMenu': (event) => event.key === 'Escape' && this.toggleFilters(),
      'click .applyFilters': this.applyMobileFilters,
      'click .e-remove-filter': this.removeFilter,
      'click .e-remove-all-filters': this.removeAllFilters,
      'submit .e-search-content': this.searchContent,
    };
  }

  override open(): this {
    super.open();
    this.$el.append(filterMenu());
    this.$content.html(loading());
    this.takeOver();
    return this;
  }

  /**
   * Loads the content for the address and the stored filters, and cancels an earlier request that is still running.
   * Returns whether the content has loaded.
   */
  override async load(): Promise<boolean> {
    // Removes the error of an earlier attempt.
    if (this.content) ErrorManager.clearErrors();
    const model = new EducationalCenterModel();
    this.keep(model.filters);
    this.request?.abort();
    const request = model.fetch();
    this.request = request;
    const hasLoaded = await this.hasLoaded(request);
    const isLatest = this.request === request && _.isEqual(readFilters(), model.filters);
    if (hasLoaded) {
      this.model = model;
      this.render();
    } else if (this.content && isLatest) this.restoreShownFilters();
    return hasLoaded;
  }

  private keep(filters: FilterRecord): void {
    this.filters = filters;
    app.history.note({ filters });
  }

  /** After a failed request, restores the address and the filters of the content that is still on screen. */
  private restoreShownFilters(): void {
    // `navigate` replaces the state of the history entry, so call it only if the address has changed.
    if (app.history.getFragment() !== this.address)
      app.navigate(this.address, { trigger: false, replace: true });
    this.keep(this.model.filters);
    keepFilters(this.filters);
    // If the sheet with the filters is open, it keeps the new selection, so that people can try again.
    if (!this.$('.filterMenu').hasClass('active')) panel()?.restoreFilters();
  }

  override render(): this {
    const { landing } = this.model;
    this.address = app.history.getFragment();
    this.content?.remove();
    this.content = this.own(
      landing ? new LandingView(landing, this.model) : new ResultsView(this.query, this.model),
    );
    this.$content.empty().append(this.content.render().el);
    this.renderFilterTags();
    if (this.pageIndex && this.isCurrent) SeoManager.indexPage(false, true);
    return this.announce();
  }

  /** Stores the filters of this page again when people come back to its tab: another tab may have stored others. */
  private storeFiltersAgain = (): void => {
    if (!document.hidden && this.isCurrent) keepFilters(this.filters);
  };

  override onEnter(): void {
    keepFilters(this.filters);
    if (!this.isCurrent) this.takeOver();
    if (UserManager.isExpert() && EducationalCenterManager.getCenter() === 'questions' && !this.query)
      this.load();
  }

  override onExit(): void {
    keepFilters(fromStart(readFilters()));
    this.floatWidget.empty();
  }

  private takeOver(): void {
    globalThis.educationalCenterView = this;
    this.floatWidget.render();
  }

  renderFilterTags(): void {
    this.tags = panel()?.tags ?? [];
    if (this.content instanceof ResultsView) this.content.renderFilterTags(this.tags);
  }

  removeFilter({ currentTarget }: JQuery.TriggeredEvent): void {
    this.changeFilters(this.tags[currentTarget.dataset.index]!.remove(readFilters()));
  }

  removeAllFilters(): void {
    const { query, dogPage, catPage } = readFilters();
    this.changeFilters({ query, dogPage, catPage });
  }

  toggleFilter(field: ChoiceField, name: string): void {
    const option = panel()?.options.find((one) => one.field === field && one.tag === name);
    if (!option) return;
    const filters = toggle(readFilters(), option);
    // A filter turns a landing page into a search, which has another address.
    if (this.model.landing) this.changeFilters(filters);
    else this.loadFiltered(filters);
  }

  private changeFilters(filters: FilterRecord): void {
    EducationalCenterManager.changePageIfIsContentCenter();
    this.loadFiltered(filters);
  }

  private loadFiltered(filters: FilterRecord): void {
    keepFilters(fromStart(filters));
    panel()?.restoreFilters();
    this.load();
  }

  /** Handles the search fields of the dog and cat pages. Each of them searches only one type of content. */
  searchContent(event: JQuery.TriggeredEvent): void {
    event.preventDefault();
    const query = String(this.$(event.currentTarget).find('input').val());
    if (!query) return;
    const value = Number(event.currentTarget.dataset.contentType);
    this.query = query;
    app.navigate(`/search/?query=${encodeURIComponent(query)}`, { trigger: false });
    this.changeFilters({ ...readFilters(), query, contentTypes: [{ value }] });
  }

  /** Opens or closes the sheet with the filters, which exists only in narrow windows. */
  toggleFilters(): void {
    this.showFilters(!this.$('.filterMenu').hasClass('active'));
  }

  private showFilters(isOpen: boolean): void {
    noteDialog(this.sheet, isOpen);
    this.$('.filterMenu').toggleClass('active', isOpen);
    this.$('[data-role="content"]').prop('inert', isOpen);
    // The floating panel for asking a vet would cover the button "Apply".
    if (isOpen) this.floatWidget.empty();
    else this.floatWidget.render();
    if (isOpen) panel()?.restoreFilters();
    this.$(isOpen ? '.filterMenu__close' : '.e-toggle-filters')
      .first()
      .trigger('focus');
  }

  async applyMobileFilters({ currentTarget }: JQuery.TriggeredEvent): Promise<void> {
    const button = this.$(currentTarget).attr('aria-busy', 'true');
    EducationalCenterManager.openSearchAddress();
    const hasLoaded = await panel()!.applyFilters({ normalFetch: true });
    button.removeAttr('aria-busy');
    if (!hasLoaded) return;
    this.showFilters(false);
    this.$('[data-role="content"]').scrollTop(0);
  }

  /**
   * Moves the filter panel between the aside and the sheet when the window gets wider or narrower, for example when
   * people turn a tablet.
   */
  private movePanel(): void {
    const isInPage = this.$('.centerFilters').length > 0;
    const isWide = DeviceDetectionManager.getScreenDeviceType() === 'desktopDevice';
    if (!this.isCurrent || isInPage !== isWide) return;
    if (this.$('.filterMenu').hasClass('active')) this.toggleFilters();
    panel()?.render();
  }
}
