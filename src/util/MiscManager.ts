import { isSafeLink, ownDomain } from '@/lib/links';
import { phone } from '@/platform/phone';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';

export const MiscManager = {
  /** Opens an address outside the app: the phone's browser, or a new window that cannot reach this one. */
  openExternalLink(address: string): void {
    if (!isSafeLink(address)) return;
    if (DeviceDetectionManager.isNativeApp()) phone().browser?.open(address, '_system', 'location=yes');
    else window.open(address, /^(mailto|tel):/i.test(address) ? '_self' : '_blank', 'noopener');
  },

  /** Opens a link of the own site inside the app, any other outside. */
  openLink(address: string): void {
    const [, host, page] = /^((?:[^/]*:)?\/\/[^/]*\/)(.*)$/s.exec(address) ?? [];
    if (host?.includes(ownDomain)) app.navigate(page!);
    else MiscManager.openExternalLink(address);
  },

  /** Follows a store button, and reports which one it was. */
  openAppStore(link: Element): void {
    const read = (name: string): string => link.getAttribute(name) ?? '';
    AnalyticsManager.event('app-download', read('data-action'), read('data-label'));
    MiscManager.openExternalLink(read('href'));
  },
};
