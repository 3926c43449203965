import $ from 'jquery';
import { config } from '@/config';
import slotData from '@/shared/data/citrusAdsSlotData.json';

export interface Banner {
  id: string;
  linkUrl: string;
  imageUrl: string;
  size: { width: number; height: number };
  altText: string;
}

/** The banners for one page, by their place on the page. An empty object for a place means that it has no banner. */
export interface Banners {
  top?: { desktop?: Banner };
  bottom?: { desktop?: Banner };
  aside?: { desktop?: Banner };
  mobileTop?: { mobile?: Banner };
  mobileBottom?: { mobile?: Banner };
}

/** The ids of the ad slots of a page, by the name of the slot: { top: 'health-top' }. */
export type Slots = Partial<Record<string, string>>;

/** The data that is reported when somebody sees or clicks an ad. The ads service gives each browser a `sessionId`. */
export interface AdReport {
  adId: string;
  sessionId: string;
}

/** In milliseconds. The time is short, because a page reserves space for its banners until the request has ended. */
const requestTimeout = 5000;

/** The requests to the service that delivers ads. */
export class CitrusAdsModel {
  /** Returns the ad slots for a page and the category of its content. If several entries match, the last one counts. */
  getSlots(pageName?: string, category?: string): Slots {
    return (
      slotData.pageTypes
        .filter(({ pages }) => pages.some((name) => name === pageName))
        .flatMap(({ slots }) => slots)
        .findLast((slot) => slot.category === category)?.data ?? {}
    );
  }

  generateBanners(bannerSlotIds: Slots | (string | null)[]): JQuery.jqXHR<{ composeBanners?: Banners }> {
    const options = { filterMode: 'AndOr' };
    const data = { pageType: 'Home', options, productFilters: [], bannerSlotIds, maxNumberOfAds: 0 };
    return post('/banners', { type: 'ad', data });
  }

  impression(report: AdReport): JQuery.jqXHR {
    return post('/impressions', report);
  }

  click(report: AdReport): JQuery.jqXHR {
    return post('/clicks', report);
  }
}

/** Sends data to the ads service. Because of `global: false`, people see no error message when an ad fails. */
function post(path: string, body: object): JQuery.jqXHR {
  const url = config.urls.citrusAdsBase + path;
  return $.post({ url, data: JSON.stringify(body), global: false, timeout: requestTimeout });
}
