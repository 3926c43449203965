import { Brindlo } from '@/brindlo';
import { eventBus } from '@/lib/eventBus';
import type { PageView } from '@/lib/PageView';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { CitrusAdsManager } from '@/util/CitrusAdsManager';
import { FooterManager } from '@/util/FooterManager';
import { SeoManager } from '@/util/SeoManager';
import { UrlManager } from '@/util/UrlManager';

declare global {
  /** The call-tracking script, on pages that have loaded it. */
  var CallTrk: { swap(): void } | undefined;
}

/** The app's event bus. It triggers "pageReady" once a page's content is in place and its transition has ended. */
export const EventsManager = Object.assign(eventBus, {
  init(): void {
    EventsManager.on('renderPage', EventsManager.renderPage);
    EventsManager.on('pageReady', EventsManager.pageReady);
  },

  /** Runs when the content of a page is in place. */
  renderPage(view?: PageView, statusCode?: number): void {
    if (!view) return;
    view.isRendered = true;
    CitrusAdsManager.reserve(view);
    // If people have left the page before it got its content, "pageReady" is triggered when they come back.
    if (view.isTransitionFinished && view.isCurrent) EventsManager.trigger('pageReady', view, statusCode);
  },

  /** Runs everything that needs the finished page, such as ads and analytics. */
  pageReady(view: PageView, statusCode = 200): void {
    view.isReady = true;
    globalThis.prerenderReady = true;
    Brindlo.changePrerenderStatusCode(statusCode);
    SeoManager.setUnlistedTitle(view._name ?? '', view.el);
    view.trigger('pageReady');
    CitrusAdsManager.renderAds(view);
    reportPageView(view);
    globalThis.CallTrk?.swap();
    FooterManager.moveFooter();
  },
});

function reportPageView(view: PageView): void {
  const address = UrlManager.getPathUrl() + location.search;
  AnalyticsManager.changePage(address, view.getExtraAnalyticsProperties?.());
  const content = view.model ?? view.coePageModel;
  if (!view.getExtraAnalyticsProperties && view.handleGaBehavior && content) {
    AnalyticsManager.trackCategorySubcategoryKeywords(content);
  }
}
