import $ from 'jquery';
import type { PageView } from '@/lib/PageView';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';

/** Sponsored banners: the slots of the host page and of the page on screen. */
export const CitrusAdsManager = {
  /** No banner is booked: the slots stay empty, so that no page keeps another one's. */
  renderAds(_view: PageView): void {
    if (!DeviceDetectionManager.isNativeApp()) $('[id^="ad-doubleclick-"]').empty();
  },
};
