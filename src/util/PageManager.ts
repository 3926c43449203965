import Backbone from 'backbone';
import $ from 'jquery';
import { parseParams } from '@/lib/pageParams';
import type { PageRecord } from '@/navigation/Navigator';
import { frontPage, isMarked } from '@/screens';
import { unpublishedQuestion } from '@/shared/utils/pendingQuestion';
import { AsideManager } from '@/util/AsideManager';
import { CitrusAdsManager } from '@/util/CitrusAdsManager';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { FooterManager } from '@/util/FooterManager';
import { SeoManager } from '@/util/SeoManager';
import { PendingQuestionView } from '@/views/PendingQuestion';

const scrollDuration = 200;
/** The scroll position at which the text of an article begins, below its heading. */
const articleTop = 360;
const regionTop = 150;

const isDesktop = (): boolean => document.body.classList.contains('desktopDevice');
const currentFragment = (): string => Backbone.history.getFragment();
const contentRegion = (): JQuery => $(activePageId).find('[data-role="content"]').first();

function scrollDocument(position: number): void {
  $('html, body').stop().animate({ scrollTop: position }, scrollDuration);
}

function scrollRegion(position: number): void {
  const region = contentRegion();
  if ((region.scrollTop() ?? 0) >= regionTop) region.animate({ scrollTop: position }, scrollDuration);
}

/**
 * Updates everything around the page, such as the header and the aside, when the page or the size of the window
 * changes.
 */
export const PageManager = Object.assign({} as Backbone.Events, Backbone.Events, {
  adjustPage(page: PageRecord): void {
    DeviceDetectionManager.setDeviceCssProperties();
    PageManager.setLoader();
    PageManager.setModalManager();
    PageManager.trigger('adjustPage:reloadMenu');
    AsideManager.adjust(page);
    FooterManager.render();
    CitrusAdsManager.reserve(page.view, page.name);
    $(window).trigger('scroll');
    SeoManager.setDefaultImage();
    SeoManager.setSeoMetaTags(page.name);
    SeoManager.setUnlistedTitle(page.name, page.view.el);
    SeoManager.setRobots(page.name);
    SeoManager.setCanonicalUrl(PageManager.getCanonicalUrl(page));
  },

  onResize(): void {
    DeviceDetectionManager.setDeviceCssProperties();
    PageManager.setLoader();
    PageManager.setModalManager();
    PageManager.trigger('onResize:adjustMenu');
    AsideManager.render();
    FooterManager.render();
    FooterManager.moveFooter();
  },

  getCanonicalUrl({ name, fragment, view }: PageRecord): string | undefined {
    const { origin, pathname, search } = location;
    if (isMarked(name, 'slugAddress')) return `${origin}/${name}/${view.model?.get('slug')}/`;
    if (isMarked(name, 'ownAddress')) return undefined;
    if (fragment === `${frontPage}/`) return `${origin}/`;
    const id = /id=\d+/.exec(search);
    return origin + pathname + (id ? `?${id[0]}` : '');
  },

  /** Moves the loading indicator, so that it covers the page in narrow windows, and the whole window in wide ones. */
  setLoader(): void {
    const loader = $('.loading').first();
    const isInPage = loader.closest('#page-container').length > 0;
    if (isDesktop() && isInPage) loader.appendTo(document.body);
    else if (!isDesktop() && !isInPage) loader.appendTo('#page-container');
  },

  setModalManager(): void {
    if (isDesktop()) $('#page-container #modalmanager').appendTo(document.body);
  },

  /** Scrolls up to `position`, or in narrow windows to the top of the page, if people have scrolled down. */
  scrollTo(position = 0): void {
    if (!isDesktop()) scrollRegion(0);
    else if (document.documentElement.scrollTop >= 180 || document.body.scrollTop >= 284) {
      scrollDocument(position);
    }
  },

  scrollTopArticles(): void {
    if (!isDesktop()) scrollRegion(regionTop);
    else if (Math.max(document.documentElement.scrollTop, document.body.scrollTop) >= articleTop) {
      scrollDocument(articleTop);
    }
  },

  onActiveThreadsList: (): boolean => currentFragment().includes('consultations/'),

  onChatScreen: (): boolean => currentFragment().includes('consultation/?'),

  /** Returns whether the chat of this consultation is on screen, or the payment page that comes before it. */
  onActualThread(threadId: number): boolean {
    const id = /id=\d+/.exec(currentFragment());
    const isOnScreen = PageManager.onChatScreen() || currentFragment().includes('consultation/payment/?');
    return isOnScreen && !!id && Number(parseParams(id[0]).id) === threadId;
  },

  /** Shows the reminder that a saved question isn't published yet, or removes it when there is no such question. */
  renderPendingQuestionNotification({ name }: PageRecord): void {
    if (!unpublishedQuestion()) activePage.find('.e-pending-question-notification').remove();
    else if (name !== 'similar-questions') new PendingQuestionView().render();
  },
});
