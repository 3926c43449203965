import { isSafeLink, ownDomain } from '@/lib/links';
import { phone } from '@/platform/phone';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';

export const MiscManager = {
  /** Opens an address outside the app: in the phone's browser, or in a new window that has no access to this one. */
  openExternalLink(address: string): void {
    if (!isSafeLink(address)) return;
    if (DeviceDetectionManager.isNativeApp()) phone().browser?.open(address, '_system', 'location=yes');
    else window.open(address, /^(mailto|tel):/i.test(address) ? '_self' : '_blank', 'noopener');
  },

  /** Opens a link to this site inside the app, and any other link outside. */
  openLink(address: string): void {
    const [, host, page] = /^((?:[^/]*:)?\/\/[^/]*\/)(.*)$/s.exec(address) ?? [];
    if (host?.includes(ownDomain)) app.navigate(page!);
    else MiscManager.openExternalLink(address);
  },

  /** Opens the app store that a button links to, and reports the press to analytics. */
  openAppStore(link: Element): void {
    const read = (name: string): string => link.getAttribute(name) ?? '';
    AnalyticsManager.event('app-download', read('data-action'), read('data-label'));
    MiscManager.openExternalLink(read('href'));
  },
};
