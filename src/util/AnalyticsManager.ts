import { config } from '@/config';
import type { Model } from '@/lib/framework';
import { uuid } from '@/lib/utilities';
import { beacon, type Hit, tracker } from '@/platform/analytics';
import { phone } from '@/platform/phone';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { UserManager } from '@/util/UserManager';

const { GOOGLE_TRACKING_ID, GOOGLE_COOKIE_DOMAIN } = config.constants;
const { NATIVE_GA, SIFT_SCIENCE } = config.toggleConfig;

interface Product {
  /**
   * Lists of categories, each from the most general to the most specific one. A product that is in several places of
   * the shop has several lists.
   */
  category_breadcrumbs?: { name: string }[][];
}

/** Does nothing. It replaces the reports to a customer-data platform, because no such platform is connected. */
const collect = (..._record: unknown[]): void => {};

/** Reports page views and events to web analytics, and visits to the fraud detection. */
export const AnalyticsManager = {
  init(): void {
    if (NATIVE_GA) createTracker();
    if (!sessionStorage.getItem('sessionId')) sessionStorage.setItem('sessionId', uuid());
    signal('_setSessionId', sessionStorage.getItem('sessionId')!);
    AnalyticsManager.setUserId();
    if (NATIVE_GA) tracker.set('dimension1', phone().device?.platform ?? 'web');
  },

  /** Adds the id of the signed-in account to all further reports. */
  setUserId(): void {
    const id = UserManager.getUserId();
    if (id && NATIVE_GA) tracker.set('&uid', String(id));
    signal('_setUserId', id ? String(id) : '');
  },

  /**
   * Reports a page view. `EventsManager` calls this for every page that opens. Other code calls it only when people see
   * new content on the same page, such as the next slide of an article.
   */
  changePage(page?: string, _properties?: object): void {
    if (!page) return;
    signal('_trackPageview');
    send({ type: 'pageview', page });
  },

  event(category: string, action: string, label?: string, value?: number): void {
    send({ type: 'event', category, action, label, value: label === undefined ? undefined : value });
  },

  /** Reports the category and keywords of the content on screen. `changePage` has already reported its address. */
  trackCategorySubcategoryKeywords(content: Model): void {
    const category = content.get('category');
    const parent = category?.parent;
    send({
      type: 'pageview',
      dimension2: (parent ?? category)?.name ?? null,
      dimension3: parent ? category.name : null,
      dimension4: joinKeywords(content.get('keywords')),
    });
  },

  /** Returns the most specific category of a product. */
  getCategory: (product: Product): string | undefined => product.category_breadcrumbs?.[0]?.at(-1)?.name,

  _track: collect,
  trackEvent: collect,
  trackEventSearchedProduct: collect,
  trackEventProductList: collect,
  trackEventProductListFiltered: collect,
  trackEventProductClicked: collect,
  trackEventProductViewed: collect,
  trackEventProductAddedToCart: collect,
  trackEventProductAddedToCartNoDescription: collect,
  trackEventProductRemovedFromCart: collect,
  trackEventCartViewed: collect,
  trackEventOrderCompleted: collect,
  trackAskVetWidgetOpened: collect,
  trackAskVetWidgetSent: collect,
};

/**
 * Starts the tracker. In the phone app, it must not use cookies or check for a web address, because the app has
 * neither.
 */
function createTracker(): void {
  if (DeviceDetectionManager.isNativeApp()) {
    tracker.create(GOOGLE_TRACKING_ID, { storage: 'none', clientId: phone().device?.uuid });
    tracker.set('checkProtocolTask', null);
  } else {
    tracker.create(GOOGLE_TRACKING_ID, { cookieDomain: GOOGLE_COOKIE_DOMAIN });
  }
}

function send(hit: Hit): void {
  if (NATIVE_GA) tracker.send(hit);
}

function signal(command: string, value?: string): void {
  if (SIFT_SCIENCE) beacon.push([command, value]);
}

/** Returns the keywords as one text: "flea control" and "cats" become "flea-control cats". */
function joinKeywords(keywords?: ({ keyword?: string } | null)[]): string {
  const words = keywords?.map((record) => record?.keyword?.trim().replace(' ', '-')) ?? [];
  return words.join(' ').trim();
}
