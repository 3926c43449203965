import $ from 'jquery';
import { config } from '@/config';
import type { Model } from '@/lib/framework';
import type { PageView } from '@/lib/PageView';
import { partial } from '@/lib/partials';
import { markedAs } from '@/screens';
import { type Banner, type Banners, CitrusAdsModel, type Slots } from '@/shared/models/CitrusAdsModel';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import './CitrusAdsManager.scss';

type PageType = 'content' | 'category';
/** Pages of the educational center have these members. On its home page, only the model has a `categorySlug`. */
type AdsPage = PageView & { coePageModel?: Model & { categorySlug?: string }; categorySlug?: string };

const sessionKey = 'CITRUS_SESSION_ID';
/** The id of the banners of Hollenby, the company behind Brindlo. Their impressions and clicks aren't reported. */
const inHouseBanner = 'hollenbyId';

/** The containers for banners: first those around the page, then those inside it. */
const frameTop = '#ad-doubleclick-top-desktop';
const frameBottom = '#ad-doubleclick-bottom-desktop';
const aside = '#ad-doubleclick-bottom-aside-desktop, #ad-doubleclick-top-aside-desktop';
const pageTop = '#ad-doubleclick-top';
const pageContent = '#ad-doubleclick-content-ad';
const pageBottom = '#ad-doubleclick-bottom';
const [centerTop, centerMiddle, centerBottom] = ['.e-ad-top', '.e-ad-middle', '.e-ad-bottom'] as const;

/** The containers that get a banner, by page type and layout. Tablets and televisions show no banners. */
const places: Record<PageType, { desktop: string[]; phone: string[] }> = {
  content: { desktop: [frameTop, frameBottom, aside], phone: [pageTop, pageContent, pageBottom] },
  category: { desktop: [centerTop, centerMiddle, centerBottom], phone: [centerTop, centerBottom] },
};

let view: AdsPage;
let model = new CitrusAdsModel();
let watched: Element[] = [];
let reportedAds = new Set<string>();
/** The containers that got no banner last time, because none is booked or the service failed. They reserve no space. */
const vacant = new Set<string>();

/** Shows the sponsored banners of the web site, and reports which of them people saw or clicked. */
export const CitrusAdsManager = {
  /** Reserves space for the banners that the page will get, so that its content doesn't move when they appear. */
  reserve(page: AdsPage, name = page._name): void {
    if (!page.isCurrent || DeviceDetectionManager.isNativeApp()) return;
    const { type, category } = describe(page, name);
    const isBooked = !hasLayout('noAds') && hasMembers(model.getSlots(name, category));
    const expected = isBooked ? placesOf(type).filter((place) => !vacant.has(place)) : [];
    $(elementsAround(page)).removeClass('ad-space').filter(expected.join()).addClass('ad-space');
  },

  renderAds(page: AdsPage): void {
    if (DeviceDetectionManager.isNativeApp()) return;
    view = page;
    model = new CitrusAdsModel();
    reportedAds = new Set();
    // `init` loads another site in a hidden frame. This takes a while, so it waits until the browser is idle.
    (window.requestIdleCallback ?? setTimeout)(CitrusAdsManager.init);
    CitrusAdsManager.emptyAds();
    CitrusAdsManager.reserve(page);
    const { type, category } = describe(page, page._name);
    CitrusAdsManager.refreshAds(model.getSlots(page._name, category), type);
  },

  /** Gets this browser's ad session from Hollenby's site, through a hidden frame. The frame is created only once. */
  init(): void {
    if (document.getElementById('iframeHollenby')) return;
    const src = config.urls.citrusHollenbySharedSession;
    const { origin } = new URL(src);
    const frame = document.createElement('iframe');
    Object.assign(frame, { id: 'iframeHollenby', width: '0', height: '0', hidden: true, src });
    const askForSession = () => {
      window.addEventListener('message', ({ source, origin: sender, data }) => {
        if (source !== frame.contentWindow || sender !== origin || typeof data !== 'string') return;
        localStorage.setItem(sessionKey, JSON.stringify({ id: data }));
      });
      frame.contentWindow!.postMessage({ type: 'GET_CITRUS_SESSION_ID' }, origin);
    };
    frame.addEventListener('load', askForSession, { once: true });
    document.body.append(frame);
  },

  async refreshAds(slots: Slots, type?: PageType): Promise<void> {
    if (hasLayout('noAds')) return;
    CitrusAdsManager.registerImpressions(CitrusAdsManager.allAdsElements());
    if (type === 'category') CitrusAdsManager.renderAdsCategoryPage(slots);
    if (type !== 'content') return;
    if (hasLayout('phoneDevice')) CitrusAdsManager.renderAdsContentPageMobile(slots);
    if (!hasLayout('desktopDevice')) return;
    const banners = await askForBanners(Object.values(slots) as string[]);
    if (banners) CitrusAdsManager.renderAdsContentPage(banners);
  },

  renderAdsContentPage(banners: Banners): void {
    show(frameTop, banners.top?.desktop, 'adCitrusPartialInHouse');
    show(frameBottom, banners.bottom?.desktop);
    show(aside, banners.aside?.desktop);
  },

  async renderAdsContentPageMobile(slots: Slots): Promise<void> {
    if (!hasMembers(slots)) return;
    const banners = await askForBanners([slots.mobile ?? null, slots.mobileSmall ?? null]);
    if (!banners) return;
    show(pageTop, banners.mobileBottom?.mobile);
    show(pageContent, banners.mobileTop?.mobile);
    show(pageBottom, banners.mobileBottom?.mobile);
  },

  /** Sends a request for each container, so that each can get a different banner. */
  renderAdsCategoryPage(slots: Slots): void {
    for (const place of placesOf('category')) {
      if (view.$(place).length) renderCategoryAd(place, slots);
    }
  },

  /**
   * Watches these containers for banners that come into view. It listens to every scrolling element, since on phones the
   * page scrolls and not the window.
   */
  registerImpressions(containers: Element[]): void {
    watched = containers;
    window.addEventListener('scroll', reportSeenAds, { capture: true, passive: true });
    window.addEventListener('touchmove', reportSeenAds, { passive: true });
  },

  reportImpression(id?: string): void {
    const sessionId = getSessionId();
    if (!id || id === inHouseBanner || reportedAds.has(id) || !sessionId) return;
    reportedAds.add(id);
    model.impression({ adId: id, sessionId });
  },

  reportClick({ currentTarget }: Pick<JQuery.TriggeredEvent, 'currentTarget'>): void {
    const sessionId = getSessionId();
    const { id } = currentTarget as Element;
    if (id !== inHouseBanner && sessionId) model.click({ adId: id, sessionId });
  },

  /** Returns all banner containers around the page on screen and inside it. */
  allAdsElements: (): Element[] => elementsAround(view),

  emptyAds(): void {
    $(CitrusAdsManager.allAdsElements()).empty();
  },
};

const hasLayout = (name: string): boolean => document.body.classList.contains(name);
const hasMembers = (slots: Slots): boolean => Object.keys(slots).length > 0;

function placesOf(type?: PageType): string[] {
  if (!type) return [];
  if (hasLayout('desktopDevice')) return places[type].desktop;
  return hasLayout('phoneDevice') ? places[type].phone : [];
}

function elementsAround(page: AdsPage): Element[] {
  const inPage = [pageTop, pageContent, pageBottom, centerTop, centerMiddle, centerBottom];
  return [...$([frameTop, frameBottom, aside].join()), ...page.$(inPage.join())];
}

/** Returns the page's type and category for ads. The type is missing when the page shows no banners. */
function describe(page: AdsPage, name = ''): { type?: PageType; category?: string } {
  const { coePageModel } = page;
  if (coePageModel) return { type: 'category', category: page.categorySlug || coePageModel.categorySlug };
  const marked = markedAs(name, 'ads');
  if (!page.model && !marked) return {};
  const category = page.model?.get('category');
  return { type: 'content', category: marked ?? (category?.parent ?? category)?.slug ?? 'profile' };
}

/** Loads the banners for these slots. Returns {} if the service fails, and undefined if people have left the page. */
async function askForBanners(slots: Slots | (string | null)[]): Promise<Banners | undefined> {
  const asked = model;
  const banners = await model.generateBanners(slots).then(
    (answer) => answer?.composeBanners ?? {},
    () => ({}),
  );
  return asked === model && view.isCurrent ? banners : undefined;
}

async function renderCategoryAd(place: string, slots: Slots): Promise<void> {
  const banners = await askForBanners(slots);
  if (!banners) return;
  show(place, hasLayout('desktopDevice') ? banners.bottom?.desktop : banners.mobileTop?.mobile);
}

/** Shows a banner in its container. Without a banner, empties the container and removes its reserved space. */
function show(place: string, banner?: Banner, name = 'adCitrusPartial'): void {
  const isValid = /^https?:\/\//i.test(banner?.linkUrl ?? '');
  const containers = $(elementsAround(view)).filter(place);
  if (isValid) vacant.delete(place);
  else if (containers.is('.ad-space')) vacant.add(place);
  containers
    .html(isValid ? partial(name, { banner }) : '')
    .toggleClass('ad-space', isValid)
    .find('.e-citrus-report')
    .on('click', CitrusAdsManager.reportClick);
}

function reportSeenAds(): void {
  for (const element of watched) {
    const id = element.querySelector('.e-citrus-report')?.id;
    // An element that isn't displayed has an empty box, which `isOnScreen` would take for visible.
    if (!id || reportedAds.has(id) || !element.getClientRects().length) continue;
    if ($(element).isOnScreen()) CitrusAdsManager.reportImpression(id);
  }
}

const getSessionId = (): string | undefined => JSON.parse(localStorage.getItem(sessionKey) ?? '{}').id;
