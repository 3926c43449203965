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

/** The banners for one page, by place. An empty record is no banner. */
export interface Banners {
  top?: { desktop?: Banner };
  bottom?: { desktop?: Banner };
  aside?: { desktop?: Banner };
  mobileTop?: { mobile?: Banner };
  mobileBottom?: { mobile?: Banner };
}

/** Slot ids by slot name. */
export type Slots = Partial<Record<string, string>>;
/** An ad that was seen or clicked, and in which ad session. */
export interface AdReport {
  adId: string;
  sessionId: string;
}

/** How long a page keeps room for banners that don't come. */
const patience = 5000;

/** What one page asks of the ads gateway. */
export class CitrusAdsModel {
  /** The slots booked for a page and what it is about; of several entries the last counts. */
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

/** Not `global`: a person needs no message about an advertisement that failed. */
function post(path: string, body: object): JQuery.jqXHR {
  const url = config.urls.citrusAdsBase + path;
  return $.post({ url, data: JSON.stringify(body), global: false, timeout: patience });
}
