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

/** Search and listings of the educational centre: the same page turns from one into the other as people filter. */
export class EducationalCenterView extends PageView<EducationalCenterModel> {
  /** The filters of what is on screen, for the return to this page. */
  private filters: FilterRecord = {};
  private request?: JQueryXHR;
  /** Where the content on screen was asked for. */
  private address = '';
  private content?: View;
  private tags: FilterTag[] = [];
  private floatWidget = new AskAVetFloatWidget({ startClosed: true });
  private sheet = { hide: () => this.showFilters(false) };

  constructor(
    private query: string,
    /** The page of a listing that the address named; 0 for none. */
    private pageIndex: number,
  ) {
    super({ model: new EducationalCenterModel() });
    this.listenTo(PageManager, 'onResize:adjustMenu', this.movePanel);
    document.addEventListener('visibilitychange', this.takeFiltersBack);
    this.onRemove(() => document.removeEventListener('visibilitychange', this.takeFiltersBack));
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

  /** Shows what the address and the stored filters ask for; a newer wish takes the place of an older one. */
  override async load(): Promise<boolean> {
    // What failed before is being tried again.
    if (this.content) ErrorManager.clearErrors();
    const model = new EducationalCenterModel();
    this.keep(model.filters);
    this.request?.abort();
    const request = model.fetch();
    this.request = request;
    const hasLoaded = await this.hasLoaded(request);
    const isLastWish = this.request === request && _.isEqual(readFilters(), model.filters);
    if (hasLoaded) {
      this.model = model;
      this.render();
    } else if (this.content && isLastWish) this.takeBack();
    return hasLoaded;
  }

  private keep(filters: FilterRecord): void {
    this.filters = filters;
    app.history.note({ filters });
  }

  /** What didn't come wasn't chosen either: address and filters are again those of what is on screen. */
  private takeBack(): void {
    // To go where one is would forget what the entry knows of this search.
    if (app.history.getFragment() !== this.address)
      app.navigate(this.address, { trigger: false, replace: true });
    this.keep(this.model.filters);
    keepFilters(this.filters);
    // The sheet stays open with what was chosen there.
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

  /** Another tab may have searched for something else meanwhile. */
  private takeFiltersBack = (): void => {
    if (!document.hidden && this.isCurrent) keepFilters(this.filters);
  };

  override onEnter(): void {
    keepFilters(this.filters);
    this.takeOver();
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
    // A listing knows no filters.
    if (this.model.landing) this.changeFilters(filters);
    else this.showOthers(filters);
  }

  private changeFilters(filters: FilterRecord): void {
    EducationalCenterManager.changePageIfIsContentCenter();
    this.showOthers(filters);
  }

  private showOthers(filters: FilterRecord): void {
    keepFilters(fromStart(filters));
    panel()?.restoreFilters();
    this.load();
  }

  /** The boxes of the dog and cat pages search one kind of content. */
  searchContent(event: JQuery.TriggeredEvent): void {
    event.preventDefault();
    const query = String(this.$(event.currentTarget).find('input').val());
    if (!query) return;
    const value = Number(event.currentTarget.dataset.contentType);
    this.query = query;
    app.navigate(`/search/?query=${encodeURIComponent(query)}`, { trigger: false });
    this.changeFilters({ ...readFilters(), query, contentTypes: [{ value }] });
  }

  /** Opens and closes the sheet of narrow windows. */
  toggleFilters(): void {
    this.showFilters(!this.$('.filterMenu').hasClass('active'));
  }

  private showFilters(isOpen: boolean): void {
    noteDialog(this.sheet, isOpen);
    this.$('.filterMenu').toggleClass('active', isOpen);
    this.$('[data-role="content"]').prop('inert', isOpen);
    // The widget would cover the sheet's button.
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

  /** A tablet that is turned has the panel elsewhere. */
  private movePanel(): void {
    const isInPage = this.$('.centerFilters').length > 0;
    const isWide = DeviceDetectionManager.getScreenDeviceType() === 'desktopDevice';
    if (!this.isCurrent || isInPage !== isWide) return;
    if (this.$('.filterMenu').hasClass('active')) this.toggleFilters();
    panel()?.render();
  }
}
