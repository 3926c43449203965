import Backbone from 'backbone';
import $ from 'jquery';
import type { NavigationType, PageView } from '@/lib/PageView';
import { keepScroll } from '@/lib/scrolling';
import { History } from '@/navigation/History';
import { movePages, type Transition } from '@/navigation/pageTransition';
import { isMarked, LandingPages } from '@/screens';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { SeoManager } from '@/util/SeoManager';

/** A page that is on screen, or is kept so that people can go back to it. */
export interface PageRecord {
  id: number;
  view: PageView;
  name: string;
  fragment: string;
  /** The position of the page in the browser's history, or `nowhere` when people can't come back to it. */
  place: number;
  /** Scrolls the page to where it was when people left it, and writes its head tags again. */
  restore?: () => void;
}

/** The `place` of a page that is removed as soon as the next page has replaced it on screen. */
export const nowhere = Number.POSITIVE_INFINITY;

export interface MoveParams {
  /** "slide" has an effect only in narrow windows. */
  transition?: Transition['transition'];
  reverse?: boolean;
  /** Creates the page again if its address is already the current one. */
  forceNavigate?: boolean;
  /** Goes back to the previous page, which then loads again. Opens the address only if there is no previous page. */
  forcePageRefresh?: 'back';
  /**
   * True when people must not stay on the current page, for example on the login page after they have logged in. If the
   * next page can't be loaded, an error page is shown.
   */
  leaveAnyway?: boolean;
  /** True when people try again to open a page that couldn't be loaded. */
  isRetry?: boolean;
}

export interface NavigateOptions {
  /** With false, only the address changes, and the page on screen stays. */
  trigger?: boolean;
  /** Replaces the current entry of the browser's history instead of adding a new one. */
  replace?: boolean;
  params?: MoveParams;
}

interface HistoryEntry {
  fragment: string;
  name: string;
  scrollPosition?: number;
}

const slideMaxWidth = 760;

/**
 * Goes back to the previous page. `entries` is the number of history entries of the current page, including those of
 * its frames. Newer browsers have `navigation`, which skips the entries of frames by itself.
 */
const goBack = (entries: number): unknown =>
  entries > 1 && globalThis.navigation ? navigation.back() : window.history.go(-entries);

/**
 * Moves between pages: changes the address, finds out whether people went back or forward, remembers the pages shown so
 * far, and starts the transition to the next page.
 */
export abstract class Navigator extends Backbone.Router {
  /** The page on screen. */
  actualPage?: PageRecord;
  nextPage?: PageRecord;
  cachedPages: PageRecord[] = [];
  /** The addresses and names of the pages shown in this tab, by their position in the browser's history. */
  navigationHistory: (HistoryEntry | undefined)[] = JSON.parse(
    sessionStorage.getItem('navigationHistory') ?? '[]',
  );
  navigationType: NavigationType = 'navigate';
  isNavigate = false;
  params?: MoveParams;
  /**
   * True while the page of the current address isn't on screen, because it is still loading or couldn't be loaded. The
   * next navigation then replaces its history entry.
   */
  protected isUnseen = true;
  private poppedType?: NavigationType;

  override preinitialize(): void {
    Object.assign(Backbone, { history: new History() });
  }

  override initialize(): void {
    window.history.scrollRestoration = 'manual';
    this.history.checkUrl = (event) => this.setNavigationType(event);
  }

  get history(): History {
    return Backbone.history as History;
  }

  /** The position of the current address in the browser's history. The first entry of the tab has 0. */
  get place(): number {
    return this.history.getCurrentNavigationId();
  }

  /** Called when the transition to a page has ended. */
  abstract finishPage(page: PageRecord): void;

  override navigate(route: string, options: NavigateOptions = {}): this {
    const { trigger = true, replace = false } = options;
    const params = { ...options.params };
    if (params.forcePageRefresh) {
      globalThis.forcePageRefresh = true;
      this.goBackOr(route);
      return this;
    }
    this.params = params;
    if (!trigger) {
      if (this.history.navigate(route, { replace }) && this.actualPage) this.renamePage(this.actualPage);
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
   * Goes back to the previous page. If there is none, because people opened the current page from outside the app,
   * opens `route` instead. `entries` is the number of history entries of the current page: its own, and those that a
   * frame in it has added.
   */
  goBackOr(route: string, entries = 1): void {
    if (this.place > 0) goBack(entries);
    else this.navigate(route, { replace: true });
  }

  private moveTo(route: string, replace: boolean): boolean {
    const { isUnseen } = this;
    this.isUnseen = true;
    const moved = this.history.navigate(route, { trigger: true, replace: replace || isUnseen });
    if (!moved) this.isUnseen = isUnseen;
    return moved;
  }

  /** Updates the record of the page on screen after its address has changed without opening another page. */
  private renamePage(page: PageRecord): void {
    if (page.place !== this.place) this.dropPagesFrom(this.place);
    page.place = this.place;
    this.notePage(page);
  }

  /**
   * Removes the kept pages from the position `first` on, except the one on screen. People can't go to these pages any
   * more, or another page takes their position.
   */
  protected dropPagesFrom(first: number): void {
    const isGone = (page: PageRecord) => page.place >= first && page !== this.actualPage;
    for (const { view } of this.cachedPages.filter(isGone)) view.remove();
    this.cachedPages = this.cachedPages.filter((page) => !isGone(page));
  }

  private notePage(page: PageRecord): void {
    page.fragment = this.history.getFragment();
    this.navigationHistory[this.place] = { fragment: page.fragment, name: page.name };
    this.saveNavigationHistory();
  }

  protected saveNavigationHistory(): void {
    sessionStorage.setItem('navigationHistory', JSON.stringify(this.navigationHistory));
  }

  /**
   * Runs after people went back or forward. Also runs after they followed a link to a part of the same page, which adds
   * a history entry but doesn't open another page.
   */
  setNavigationType({ state }: Pick<PopStateEvent, 'state'>): void {
    const { history, place } = this;
    if (state?.navigationId === undefined) {
      // An entry without a position comes from a link that the browser has opened itself. The browser has removed all
      // later entries. In the phone app, where addresses are hashes, the link can lead to another page.
      const isElsewhere = history.getFragment() !== history.fragment;
      history.note({ navigationId: place + Number(isElsewhere) });
      this.dropPagesFrom(place + 1);
    }
    const id = history.state.navigationId!;
    if (id === place) return;
    history.setCurrentNavigationId(id);
    this.poppedType = id < place ? 'back' : 'forward';
    history.loadUrl();
  }

  getNavigationType(): NavigationType {
    return (!this.isNavigate && this.poppedType) || 'navigate';
  }

  getTransitionOptions(): Transition {
    const reverse = !!this.params?.reverse || this.navigationType === 'back';
    const canSlide = !!this.actualPage && DeviceDetectionManager.windowWidth() < slideMaxWidth;
    // A page that is created again doesn't slide, because it replaces only itself.
    if (!canSlide || this.params?.forceNavigate) return { transition: 'none', reverse };
    return { transition: this.params?.transition ?? 'slide', reverse };
  }

  transition(page: PageRecord): void {
    const options = this.getTransitionOptions();
    const leaving = this.actualPage?.view.$el ?? $();
    this.notePage(page);
    this.actualPage = page;
    this.nextPage = page;
    this.params = undefined;
    globalThis.forcePageRefresh = false;
    movePages(page.view.$el, leaving, options, () => this.finishPage(page));
  }

  /** Stores the scroll position and the head tags of the page on screen, for when people come back to it. */
  protected leavePage(page: PageRecord): void {
    const scrollBack = keepScroll(page.view.el);
    const head = SeoManager.readHead();
    page.restore = () => {
      scrollBack();
      SeoManager.writeHead(head);
    };
    const entry = this.navigationHistory[page.place];
    if (entry) entry.scrollPosition = window.scrollY;
  }

  renderNavigationButtons({ name }: PageRecord): void {
    const before = this.navigationHistory[this.place - 1];
    const hasBackButton =
      !!before &&
      !LandingPages.includes(name) &&
      !isMarked(name, 'noBack') &&
      !isMarked(before.name, 'noBackTo');
    document.body.classList.toggle('header--wBackButton', hasBackButton);
  }
}
