import { eventBus } from '@/lib/eventBus';
import { type Field, isTouched } from '@/lib/fields';
import { type Model, View } from '@/lib/framework';
import { whileLoading } from '@/lib/loading';
import { isAway, isMissing } from '@/lib/requests';
import { watchReads } from '@/lib/responseCache';
import loadFailure from './loadFailure.html?template';
import serviceDown from './serviceDown.html?template';

export type PageParams = Record<string, string | number>;
export type NavigationType = 'navigate' | 'back' | 'forward';

/**
 * The type of a page module's default export. It creates the view of the page, or returns undefined after it has
 * opened another page instead.
 */
export type MakePage = (
  params: PageParams,
  pageName: string,
  navigationType: NavigationType,
) => PageView | undefined;

/**
 * The base class of all pages. A page without `load()` shows its `template` at once. A page that needs data first has
 * a `load()`:
 *
 *     override async load(): Promise<void> {
 *       if (await this.hasLoaded(this.model.fetch())) this.fill();
 *     }
 *
 * A page that writes its content without `fill()` calls `announce()` afterwards.
 *
 * Most pages need nothing else. The others override `onPageCreate()`, `onEnter()`, `onUpdate()` or `onExit()`, which
 * the router calls when people open the page, come back to it or leave it.
 */
export class PageView<M extends Model = Model> extends View<M> {
  /** The name of the page in `screens.ts`, such as "pet/profile". The router sets it. */
  _name?: string;
  isRendered?: boolean;
  isTransitionFinished?: boolean;
  isReady?: boolean;
  /** If true, analytics also gets the category, the subcategory and the keywords of the page's model. */
  handleGaBehavior?: boolean;
  coePageModel?: Model;
  private hasAllLoaded?: boolean;
  /** Returns whether a change has made the data of the last `loadAll()` outdated. */
  private isOutdated = () => false;
  /** Counts the calls of `loadAll()`. */
  private loads = 0;
  getExtraAnalyticsProperties?(): object;
  load?(): unknown;

  /**
   * Whether people see this page now. After a request, check it before you change something outside of this page,
   * such as the address.
   */
  get isCurrent(): boolean {
    return globalThis.activePage?.[0] === this.el;
  }

  /** The element whose content `fill()` replaces. */
  get $content(): JQuery {
    return this.$('.dataRoleContent__inner').first();
  }

  /**
   * Runs each time the page opens, also when people come back to it. The place to show something outside of the page,
   * such as a panel beside it. `onExit()` has to remove it again.
   */
  onPageCreate(): void {}

  /**
   * Runs when people come back to the page. Loads it again if its data is outdated, unless people have typed
   * something. Managers also call it when there is news for the page on screen.
   */
  onEnter(): void {
    // The page on screen still has everything outside of it, such as a panel in which people have typed something.
    if (!this.isCurrent) this.onPageCreate();
    if (this.isOutdated() && !this.hasTypedText()) this.loadAll();
  }

  /**
   * Runs after `onEnter()` if the page that people come back from has asked for a refresh, with the parameter
   * `forcePageRefresh` of `app.navigate()`.
   */
  onUpdate(): void {
    if (this.load) this.loadAll();
  }

  onExit(): void {}

  /** Shows the page for the first time. The router calls it. */
  renderPage(_params?: PageParams): this {
    this.open();
    if (this.load) this.loadAll();
    else this.fill();
    return this;
  }

  /** Runs `load()`. If an earlier `load()` is still waiting for its data, its `hasLoaded()` then returns false. */
  protected loadAll(): void {
    this.loads += 1;
    this.isOutdated = watchReads(() => this.load!());
  }

  /** Inserts the page into the document, still without content. */
  open(): this {
    this.$el
      .attr('data-role', 'page')
      .html('<main data-role="content" class="scroll"><div class="dataRoleContent__inner"></div></main>')
      .appendTo('#page-container');
    return this;
  }

  /**
   * Replaces the content of the page, and calls `announce()`. The default content is the template with the data of
   * the model. `status` is the HTTP status that crawlers get for this page.
   */
  fill(content = this.template?.(this.model?.for_template() ?? {}) ?? '', status?: number): this {
    this.$content.html(content);
    return this.announce(status);
  }

  /**
   * Triggers the event "renderPage". Call it when the page has its content, so that the app can add the ads and
   * report the page to analytics.
   */
  announce(status?: number): this {
    eventBus.trigger('renderPage', this, status);
    return this;
  }

  /**
   * Shows the loading indicator until all requests have ended, and returns whether they have succeeded. If people
   * have left the page, the result comes when they are back.
   *
   * If a request fails, the page shows the error and a button to try again. If the page already had its data, or if
   * people have typed something, the content stays, and the error is shown in a banner.
   */
  protected async hasLoaded(...requests: PromiseLike<unknown>[]): Promise<boolean> {
    const { loads } = this;
    try {
      await this.when(whileLoading(Promise.all(requests)));
      if (loads !== this.loads) return false;
      this.hasAllLoaded = true;
      return true;
    } catch (failure) {
      const { status: statusCode = 0, statusText } = failure as Partial<JQueryXHR>;
      // The request was canceled, or the page has started to load again since.
      if (statusText === 'abort' || loads !== this.loads) return false;
      if (isMissing(failure as Partial<JQueryXHR>)) this.showMissing(failure);
      else if ((this.hasAllLoaded && this.$content.children().length) || this.hasTypedText())
        eventBus.trigger('loadFailure', failure);
      else
        this.offerToLoadAgain(isAway(statusCode) ? serviceDown({ statusCode, statusText }) : loadFailure());
      return false;
    }
  }

  /**
   * Runs when the record of the page doesn't exist, or when this person may not see it. Shows "not found". A page can
   * override it to open another page instead.
   */
  protected showMissing(failure: unknown): void {
    eventBus.trigger('notFound', failure);
  }

  /**
   * Returns whether people have changed a field of this page. They would lose their text if the page was drawn again.
   */
  hasTypedText(): boolean {
    // Radio buttons don't count, and neither do checkboxes with `data-unkept`, which are saved as soon as they change.
    const fields = this.$('textarea, input:not([type="radio"], [type="checkbox"][data-unkept])');
    return (fields.get() as Field[]).some(isTouched);
  }

  private offerToLoadAgain(content: string): void {
    this.fill(content, 503);
    this.$('.e-load-again').on('click', () =>
      app.navigate(`/${app.history.getFragment()}`, { params: { forceNavigate: true } }),
    );
  }
}
