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

/** A page module's default export makes the page's view; one that leads elsewhere instead makes none. */
export type MakePage = (
  params: PageParams,
  pageName: string,
  navigationType: NavigationType,
) => PageView | undefined;

/**
 * A page's view, whose element is the page: `export default () => new PetView()`. It shows its template at once. A page
 * that needs something first says in `load()` what, and draws itself then:
 *
 *     override async load(): Promise<void> {
 *       if (await this.hasLoaded(this.model.fetch())) this.fill(); // or draws itself, and says `announce()`
 *     }
 *
 * Most pages need no more. The router tells the others that they come on screen (`onPageCreate`), that people are back
 * (`onEnter`, and `onUpdate` when the page before asks for a refresh), and that they leave (`onExit`).
 */
export class PageView<M extends Model = Model> extends View<M> {
  /** The page name, set by the router at every showing. */
  _name?: string;
  isRendered?: boolean;
  isTransitionFinished?: boolean;
  isReady?: boolean;
  /** Adds the content's category, subcategory and keywords to the page view that analytics gets. */
  handleGaBehavior?: boolean;
  coePageModel?: Model;
  private hasAllLoaded?: boolean;
  private isOutdated = () => false;
  private loads = 0;
  getExtraAnalyticsProperties?(): object;
  load?(): unknown;

  /** Whether people see this page now. An answer that comes later must not touch the one that they see instead. */
  get isCurrent(): boolean {
    return globalThis.activePage?.[0] === this.el;
  }

  /** The part of the page that `fill` writes. */
  get $content(): JQuery {
    return this.$('.dataRoleContent__inner').first();
  }

  /** The page comes on screen, for the first time or again: what stands around it comes with it, until `onExit`. */
  onPageCreate(): void {}

  /** People are back, or something came for the page that they see: it loads again what has changed. Typed text stays. */
  onEnter(): void {
    this.onPageCreate();
    if (this.isOutdated() && !this.hasTypedText()) this.loadAll();
  }

  /** After that, when the page before asks for all of it anew. */
  onUpdate(): void {
    if (this.load) this.loadAll();
  }

  onExit(): void {}

  renderPage(_params?: PageParams): this {
    this.open();
    if (this.load) this.loadAll();
    else this.fill();
    return this;
  }

  /** What an earlier `load` still waits for is old then, and never comes. */
  protected loadAll(): void {
    this.loads += 1;
    this.isOutdated = watchReads(() => this.load!());
  }

  /** Puts the page into the page container, with an empty content region. */
  open(): this {
    this.$el
      .attr('data-role', 'page')
      .html('<main data-role="content" class="scroll"><div class="dataRoleContent__inner"></div></main>')
      .appendTo('#page-container');
    return this;
  }

  /** Writes the content: the template over the model unless given. `status` is the page's status for crawlers. */
  fill(content = this.template?.(this.model?.for_template() ?? {}) ?? '', status?: number): this {
    this.$content.html(content);
    return this.announce(status);
  }

  /** Tells the app that the page's content is in place. */
  announce(status?: number): this {
    eventBus.trigger('renderPage', this, status);
    return this;
  }

  /**
   * Whether what the page is made of has come; meanwhile the loading indicator shows. A page that fails to get it offers to
   * try again, unless it has been complete before or holds typed text: then it stays, and a banner tells.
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
      // A newer request has taken its place.
      if (statusText === 'abort' || loads !== this.loads) return false;
      if (isMissing(failure as Partial<JQueryXHR>)) this.showMissing(failure);
      else if ((this.hasAllLoaded && this.$content.children().length) || this.hasTypedText())
        eventBus.trigger('loadFailure', failure);
      else
        this.offerToLoadAgain(isAway(statusCode) ? serviceDown({ statusCode, statusText }) : loadFailure());
      return false;
    }
  }

  /** What the page is about isn't there: it says so, unless it knows better where to go. */
  protected showMissing(failure: unknown): void {
    eventBus.trigger('notFound', failure);
  }

  hasTypedText(): boolean {
    // A switch is saved as soon as it changes; a choice of one among several is no text.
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
