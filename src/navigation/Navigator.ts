import Backbone from 'backbone';
import $ from 'jquery';
import type { NavigationType, PageModule, PageView } from '@/lib/PageView';
import { keepScroll } from '@/lib/scrolling';
import { History } from '@/navigation/History';
import { movePages, type Transition } from '@/navigation/pageTransition';
import { isMarked, LandingPages } from '@/screens';
import { CacheManager } from '@/util/CacheManager';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { PageManager } from '@/util/PageManager';
import { SeoManager } from '@/util/SeoManager';

/** A page of the stack: its module's operations, and what the router knows of it. */
export interface PageRecord extends PageModule {
  id: number;
  view: PageView;
  name: string;
  fragment: string;
  /** Its place in the browser's history. Of two pages at one place, the later one took it over. */
  place: number;
  /** Once it was left: scrolls it to where it was then, and writes its head tags again. */
  restore?: () => void;
  /** Another account has taken over: the page ends when it is left. */
  isForgotten?: boolean;
}

export interface MoveParams {
  /** "slide" counts on narrow windows only. */
  transition?: Transition['transition'];
  reverse?: boolean;
  /** Moves even to the address on screen, whose page is then made anew. */
  forceNavigate?: boolean;
  /** "back" makes the move a back move, and the page that it reaches refreshes itself. */
  forcePageRefresh?: 'back' | boolean;
  /** The page on screen has done its work: nobody is left there when the next one can't be shown. */
  leaveAnyway?: boolean;
}

export interface NavigateOptions {
  /** False only changes the address. */
  trigger?: boolean;
  /** Replaces the browser's history entry. */
  replace?: boolean;
  params?: MoveParams;
}

interface HistoryEntry {
  fragment: string;
  name: string;
  scrollPosition?: number;
}

const slideMaxWidth = 760;

/** Newer browsers find the entry before this page's themselves. */
const goBack = (entries: number): unknown =>
  entries > 1 && globalThis.navigation ? navigation.back() : window.history.go(-entries);

/** Moves between pages: the address, the kinds of moves, the pages shown so far, and the way they take turns. */
export abstract class Navigator extends Backbone.Router {
  /** The page on screen. */
  actualPage?: PageRecord;
  nextPage?: PageRecord;
  cachedPages: PageRecord[] = [];
  navigationHistory: HistoryEntry[] = JSON.parse(sessionStorage.getItem('navigationHistory') ?? '[]');
  navigationType: NavigationType = 'navigate';
  isNavigate = false;
  params?: MoveParams;
  /** Where the address stands in the browser's history, counted from the entry that the app was started at. */
  place = 0;
  /** The address was navigated to, but its page still loads or couldn't: the next move takes the entry over. */
  protected isUnseen = true;
  private poppedType?: NavigationType;

  override preinitialize(): void {
    Object.assign(Backbone, { history: new History() });
  }

  override initialize(): void {
    window.history.scrollRestoration = 'manual';
    window.addEventListener('popstate', (event) => {
      // A link to a place within the page makes an entry too, but no move.
      if (this.history.getFragment() !== this.history.fragment) this.setNavigationType(event);
    });
  }

  get history(): History {
    return Backbone.history as History;
  }

  /** Marks the end of a page's transition. */
  abstract finishPage(page: PageRecord): void;

  override navigate(route: string, options: NavigateOptions = {}): this {
    const { trigger = true, replace = false } = options;
    const params = { ...options.params };
    this.params = params;
    if (replace && !this.isUnseen) this.renameLastEntry(route);
    if (!trigger) {
      const moved = this.history.navigate(route, { replace });
      if (moved && !replace) this.moveAlong();
      return this;
    }
    this.isNavigate = true;
    const moved = this.moveTo(route, replace && !params.forceNavigate);
    if (moved) params.forceNavigate = false;
    else if (params.forceNavigate) this.history.loadUrl(route);
    this.isNavigate = false;
    return this;
  }

  /**
   * Goes back to the page before; someone who came from outside the app goes on to `route` instead. `entries` are those
   * that the page has in the browser's history, with what a frame in it added.
   */
  goBackOr(route: string, entries = 1): void {
    if (this.place > 0 || window.history.state?.navigationId) goBack(entries);
    else this.navigate(route, { replace: true });
  }

  private moveTo(route: string, replace: boolean): boolean {
    const { place, isUnseen } = this;
    const takesOver = replace || isUnseen;
    this.place += takesOver ? 0 : 1;
    this.isUnseen = true;
    const moved = this.history.navigate(route, { trigger: true, replace: takesOver });
    if (!moved) Object.assign(this, { place, isUnseen });
    return moved;
  }

  /** The page on screen got a further entry: the one before it has no page any more. */
  private moveAlong(): void {
    this.place += 1;
    if (this.actualPage) this.actualPage.place = this.place;
  }

  private renameLastEntry(route: string): void {
    const last = this.navigationHistory.at(-1);
    if (!last) return;
    last.fragment = route.replace(/^\//, '');
    this.saveNavigationHistory();
  }

  protected saveNavigationHistory(): void {
    if (!CacheManager.isLocalStorageAvailable()) return;
    sessionStorage.setItem('navigationHistory', JSON.stringify(this.navigationHistory));
  }

  /** Tells back from forward: on the web by the number of the browser's history entry; the tab's first has none. */
  setNavigationType({ state }: Pick<PopStateEvent, 'state'>): void {
    const id: number | undefined = state ? state.navigationId : 0;
    const isForward = DeviceDetectionManager.isNativeApp()
      ? this.history.getFragment() !== this.addressBefore()
      : !!id && this.history.getCurrentNavigationId() < id;
    this.poppedType = isForward ? 'forward' : 'back';
    this.place += isForward ? 1 : -1;
    if (id !== undefined) this.history.setCurrentNavigationId(id);
  }

  /** Where going back from the last address leads. A page that took another one's place has two entries. */
  private addressBefore(): string | undefined {
    return this.navigationHistory.findLast(({ fragment }) => fragment !== this.history.fragment)?.fragment;
  }

  getNavigationType(): NavigationType {
    if (this.isNavigate) return this.params?.forcePageRefresh === 'back' ? 'back' : 'navigate';
    return this.poppedType ?? 'navigate';
  }

  getTransitionOptions(): Transition {
    const reverse = !!this.params?.reverse || this.navigationType === 'back';
    const canSlide = window.innerWidth < slideMaxWidth && !!this.actualPage;
    // A page remade in place has nothing to slide against.
    if (!canSlide || this.params?.forceNavigate) return { transition: 'none', reverse };
    return { transition: this.params?.transition ?? 'slide', reverse };
  }

  transition(page: PageRecord): void {
    const options = this.getTransitionOptions();
    const leaving = this.actualPage?.view.$el ?? $();
    movePages(page.view.$el, leaving, options, () => this.finishPage(page));
    const isShownAgain = this.navigationType !== 'navigate' && page.restore;
    if (options.transition === 'none' && !isShownAgain) PageManager.scrollTo();
    this.noteMove(page, options.reverse);

    this.actualPage = page;
    this.nextPage = page;
    this.params = undefined;
    globalThis.forcePageRefresh = false;
  }

  /** Notes what the page on screen needs to be shown again as it was. */
  protected leavePage(page: PageRecord): void {
    const scrollBack = keepScroll(page.view.el);
    const head = SeoManager.readHead();
    page.restore = () => {
      scrollBack();
      SeoManager.writeHead(head);
    };
    const entry = this.navigationHistory[page.id];
    if (entry) entry.scrollPosition = window.scrollY;
  }

  private noteMove(page: PageRecord, reverse: boolean): void {
    const entries = this.navigationHistory;
    const fragment = this.history.getFragment();
    const isNoted = entries.at(-1)?.fragment === page.fragment;
    if (isNoted && (!this.params || this.params.forceNavigate)) return;
    if (reverse) {
      const earlier = entries.slice(0, -1).findLastIndex((entry) => entry.fragment === fragment);
      entries.splice(earlier < 0 ? -1 : earlier + 1);
    } else {
      entries.push({ fragment, name: page.name });
    }
    this.saveNavigationHistory();
  }

  renderNavigationButtons(page: PageRecord): void {
    const [before, last] = this.navigationHistory.slice(-2);
    const hasBackButton =
      !!last &&
      !LandingPages.includes(page.name) &&
      !isMarked(last.name, 'noBack') &&
      !isMarked(before!.name, 'noBackTo');
    document.body.classList.toggle('header--wBackButton', hasBackButton);
  }
}
