import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { UrlManager } from '@/util/UrlManager';

/**
 * The path and query on screen, on the web and in the phone app alike. A path that a link began with "//" begins with one:
 * as an address of its own it would name another site.
 */
export const currentAddress = (): string =>
  DeviceDetectionManager.isNativeApp()
    ? UrlManager.getPathUrl()
    : location.pathname.replace(/^\/+/, '/') + location.search;

/** Whether a page is only there for getting in. */
export const isEntrance = (path: string): boolean =>
  /\/(login|register|(forgot|reset|create)-password)\/?$/.test(path);

// The page that people wanted before they had to sign in: a reload on their way doesn't forget it.
globalThis.previousUrl = sessionStorage.getItem('previousUrl') || null;
window.addEventListener('pagehide', () => sessionStorage.setItem('previousUrl', previousUrl ?? ''));

/** Where a sign-in returns to: a page of this site, unless it is the root or only there for getting in. */
export function returnAddress(): string | undefined {
  const path = previousUrl?.split('?')[0] ?? '';
  const isOwnPage = /^\/[^/\\]/.test(path);
  return isOwnPage && !isEntrance(path) ? previousUrl! : undefined;
}
