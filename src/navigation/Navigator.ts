import Backbone from 'backbone';
import $ from 'jquery';
import type { NavigationType, PageView } from '@/lib/PageView';
import { keepScroll } from '@/lib/scrolling';
import { History } from '@/navigation/History';
import { movePages, type Transition } from '@/navigation/pageTransition';
import { isMarked, LandingPages } from '@/screens';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { SeoManager } from '@/util/SeoManager';

/** A page of the stack. */
export interface PageRecord {
  id: number;
  view: PageView;
  name: string;
  fragment: string;
  /** Its place in the browser's history; `nowhere` when nobody can come back to it. */
  place: number;
  /** Once it was left: scrolls it to where it was then, and writes its head tags again. */
  restore?: () => void;
}

/** The place of a page that ends as soon as another one has taken the screen. */
export const nowhere = Number.POSITIVE_INFINITY;

export interface MoveParams {
  /** "slide" counts on narrow windows only. */
  transition?: Transition['transition'];
  reverse?: boolean;
  /** Moves even to the address on screen, whose page is then made anew. */
  forceNavigate?: boolean;
  /** Goes back instead, if that leads to a page, which then refreshes itself. */
  forcePageRefresh?: 'back';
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
  /** The pages shown so far, by their place in the browser's history. */
  navigationHistory: (HistoryEntry | undefined)[] = JSON.parse(
    sessionStorage.getItem('navigationHistory') ?? '[]',
  );
  navigationType: NavigationType = 'navigate';
  isNavigate = false;
  params?: MoveParams;
  /** The address was navigated to, but its page still loads or couldn't: the next move takes the entry over. */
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

  /** Where the address stands in the browser's history, counted from the tab's first entry. */
  get place(): number {
    return this.history.getCurrentNavigationId();
  }

  /** Marks the end of a page's transition. */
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
   * Goes back to the page before; someone who came from outside the app goes on to `route` instead. `entries` are those
   * that the page has in the browser's history, with what a frame in it added.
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

  /** The page on screen has another address now. When that got an entry of its own, the one before has no page any more. */
  private renamePage(page: PageRecord): void {
    if (page.place !== this.place) this.dropPagesFrom(this.place);
    page.place = this.place;
    this.notePage(page);
  }

  /** Ends the pages at places that nobody can go to any more, or where something else will stand. */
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

  /** The user went back or forward, or followed a link within the page: that makes an entry, too, but no move. */
  setNavigationType({ state }: Pick<PopStateEvent, 'state'>): void {
    const { history, place } = this;
    if (state?.navigationId === undefined) {
      // The browser itself has made this entry: those after it are gone. In the phone app it may lead to another page.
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
    // A page remade in place has nothing to slide against.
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

  /** Notes what the page on screen needs to be shown again as it was. */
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
