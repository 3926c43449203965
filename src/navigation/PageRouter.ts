import $ from 'jquery';
import { hideDialog } from '@/lib/dialogs';
import { leaveLoading, whileLoading } from '@/lib/loading';
import type { NavigationType, PageParams, PageView } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import { startPage } from '@/lib/requests';
import { layOutPage } from '@/navigation/layoutClasses';
import { Navigator, nowhere, type PageRecord } from '@/navigation/Navigator';
import { moveFocus } from '@/navigation/pageFocus';
import { type LoadedPage, loadPage, MissingPage } from '@/navigation/pageModules';
import { settlePages } from '@/navigation/pageTransition';
import { isEntrance } from '@/navigation/returnAddress';
import { Routes } from '@/screens';
import { ErrorManager } from '@/util/ErrorManager';
import { EventsManager } from '@/util/EventsManager';
import { startAgain } from '@/util/onDemand';
import { PageManager } from '@/util/PageManager';
import { SeoManager } from '@/util/SeoManager';

/** The number of pages that are kept, so that people can go back and forward to them. Other pages are created again. */
const keptPages = 10;

/** Creates the pages, and keeps them so that people can go back and forward to them. */
export abstract class PageRouter extends Navigator {
  /** The number of moves so far. A page that has loaded is shown only if no newer move has begun. */
  private moves = 0;

  pageExists = (pageName: string): boolean => Routes.includes(pageName);

  /** Returns the HTTP status that crawlers get for a page. */
  getStatuscode = (pageName: string): number => {
    if (pageName === '503') return 503;
    return this.pageExists(pageName) ? 200 : 404;
  };

  /**
   * Removes the kept pages when people log in or out, because these pages don't belong to the new account. The page on
   * screen stays until the next page replaces it.
   */
  forgetPages(): void {
    this.dropPagesFrom(0);
    if (this.actualPage) this.actualPage.place = nowhere;
    // Removes the entries of the login and registration pages, so that no back button leads to them.
    const isPage = (entry?: { name: string }) => entry && !isEntrance(`/${entry.name}`);
    this.navigationHistory = this.navigationHistory.map((entry) => (isPage(entry) ? entry : undefined));
    this.saveNavigationHistory();
  }

  /** Returns whether an element is in the document, or in a page that people can come back to. */
  holds = (element: Element): boolean =>
    element.isConnected || this.cachedPages.some(({ view }) => view.el.contains(element));

  protected async showPage(pageName: string, params: PageParams): Promise<void> {
    this.moves += 1;
    const move = this.moves;
    this.navigationType = this.getNavigationType();
    if (!this.isNavigate) this.params = undefined;
    if (!this.isNavigate && this.actualPage?.place === this.place) return this.stay();

    // The header and the aside are drawn before the first page is ready, so they need its layout now.
    if (!this.actualPage) layOutPage(pageName);
    hideDialog();
    ErrorManager.clearConfirmation();
    const loading = loadPage(pageName).catch((failure) => this.loadErrorPage(failure));
    try {
      const page = await (this.navigationType === 'navigate' ? whileLoading(loading) : loading);
      if (move === this.moves) this.enter(page, params);
    } catch (error) {
      console.error(error);
      globalThis.Logger?.send(error as Error);
      if (move === this.moves) this.giveUp(error);
    }
  }

  /**
   * Loads the error page in place of a page that failed to load, if people can't stay on the current page or if the
   * module of the first page doesn't exist. Passes on all other failures, which `giveUp` handles.
   */
  private loadErrorPage(failure: unknown): Promise<LoadedPage> {
    const needsErrorPage = this.actualPage ? this.params?.leaveAnyway : failure instanceof MissingPage;
    if (!needsErrorPage) throw failure;
    console.error(failure);
    globalThis.Logger?.send(failure as Error);
    this.history.forgetAddress();
    return loadPage('503');
  }

  /** Runs when people go back from a page that never appeared to the page that is still on screen. */
  private stay(): void {
    if (this.isUnseen) this.dropPagesFrom(this.place + 1);
    this.isUnseen = false;
    ErrorManager.clearRetry();
    leaveLoading();
  }

  /**
   * Shows an error with a retry button when a page couldn't be loaded, and keeps the page on screen. The app presses a
   * button with the class `e-load-again` by itself when the connection is back.
   */
  private giveUp(error: unknown): void {
    if (this.params?.isRetry) this.startAgainIfPossible(/https?:\S+/.exec(String(error))?.[0]);
    this.params = undefined;
    this.history.forgetAddress();
    globalThis.activePageId = `#page-${this.actualPage?.id}`;
    if (this.actualPage) {
      const open = () =>
        app.navigate(`/${this.history.getFragment()}`, { replace: true, params: { isRetry: true } });
      ErrorManager.offerRetry(t('page.error'), open).find('.btn').addClass('e-load-again');
    } else this.failToStart();
  }

  /**
   * Firefox and Safari don't request a script again after it has failed to load, until the app starts again. If the server
   * can't be reached, or if people have gone on to another page, the page on screen stays.
   */
  private async startAgainIfPossible(file = '/'): Promise<void> {
    const { moves } = this;
    const answer = await fetch(file, { method: 'HEAD', cache: 'no-cache' }).catch(() => undefined);
    if (answer?.ok && moves === this.moves) startAgain();
  }

  private failToStart(): void {
    $('#start-failure').prop('hidden', false);
    SeoManager.indexPage(false, false);
    Brindlo.changePrerenderStatusCode(503);
    globalThis.prerenderReady = true;
  }

  private enter(loaded: LoadedPage, params: PageParams): void {
    settlePages();
    const leaving = this.actualPage;
    leaving?.view.onExit();
    leaveLoading();
    const page = this.choosePage(loaded, params);
    if (!page) {
      globalThis.activePageId = `#page-${leaving?.id}`;
      return;
    }
    this.isUnseen = false;
    ErrorManager.clearRetry();
    $('#start-failure').prop('hidden', true);
    globalThis.activePageId = `#page-${page.id}`;
    page.view._name = loaded.pageName;
    this.changePage(page);
  }

  /**
   * Returns the page to show: a kept one if people went back or forward, or else a new one. Returns undefined when the
   * module of the page opens another page instead.
   */
  private choosePage(loaded: LoadedPage, params: PageParams): PageRecord | undefined {
    const { actualPage, place, navigationType: type } = this;
    if (actualPage && this.params?.forceNavigate) {
      actualPage.view.remove();
      const view = this.makeView(loaded, params, actualPage.id);
      return view && Object.assign(actualPage, { view, place });
    }
    const kept = this.cachedPages.findLast((page) => page.place === place);
    if (kept && type !== 'navigate') return this.reenter(kept, type);

    if (type === 'navigate') this.dropPagesFrom(place);
    const id = Math.max(-1, ...this.cachedPages.map((page) => page.id)) + 1;
    const view = this.makeView(loaded, params, id);
    if (!view) return undefined;
    const page = { id, view, name: loaded.pageName, fragment: this.history.getFragment(), place };
    this.insert(page);
    return page;
  }

  private makeView({ makePage, pageName }: LoadedPage, params: PageParams, id: number): PageView | undefined {
    startPage(`#page-${id}`);
    const view = makePage(params, pageName, this.navigationType);
    view?.renderPage(params).onPageCreate();
    view?.$el.attr('id', `page-${id}`);
    return view;
  }

  private insert(page: PageRecord): void {
    const above = this.cachedPages.findIndex(({ place }) => place > page.place);
    this.cachedPages.splice(above < 0 ? this.cachedPages.length : above, 0, page);
    if (this.cachedPages.length <= keptPages) return;
    const farthest = this.cachedPages[0] === page ? this.cachedPages.pop() : this.cachedPages.shift();
    farthest?.view.remove();
  }

  private reenter(page: PageRecord, type: NavigationType): PageRecord {
    globalThis.activePageId = `#page-${page.id}`;
    page.view.$el.appendTo('#page-container');
    page.view.onEnter();
    if (type === 'back' && globalThis.forcePageRefresh) page.view.onUpdate();
    return page;
  }

  changePage(page: PageRecord): void {
    $('.tooltip').remove();
    const leaving = this.actualPage;
    if (leaving) {
      this.leavePage(leaving);
      // A new page starts at its top. `restore` below scrolls a page that people have come back to.
      $('html, body').stop().scrollTop(0);
      moveFocus(page.view, leaving.view);
      // The new page has replaced the history entry of the old one, so people can't go back to the old page.
      if (leaving !== page && leaving.place === page.place) leaving.place = nowhere;
    }
    globalThis.activePage = page.view.$el;
    layOutPage(page.name);
    this.transition(page);
    this.renderNavigationButtons(page);
    PageManager.adjustPage(page);
    PageManager.renderPendingQuestionNotification(page);
    // This has to come last, because the header, the footer and the ads around a page change its scroll position.
    if (this.navigationType !== 'navigate') page.restore?.();
    page.view.el.dispatchEvent(new Event('shown'));
  }

  finishPage({ view, name }: PageRecord): void {
    this.dropPagesFrom(nowhere);
    view.isTransitionFinished = true;
    if (view.isRendered) EventsManager.trigger('pageReady', view, this.getStatuscode(name));
  }
}
