import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { UrlManager } from '@/util/UrlManager';

/**
 * Returns the path and query of the current page, in the same form on the web site and in the phone app. A path that
 * begins with several slashes gets a single one, because an address that begins with "//" leads to another site.
 */
export const currentAddress = (): string =>
  DeviceDetectionManager.isNativeApp()
    ? UrlManager.getPathUrl()
    : location.pathname.replace(/^\/+/, '/') + location.search;

/** Returns whether a page is only for logging in, registering or setting a password. */
export const isEntrance = (path: string): boolean =>
  /\/(login|register|(forgot|reset|create)-password)\/?$/.test(path);

// `previousUrl` is the address that opens after a login. It is stored, so that it is still known after a reload.
globalThis.previousUrl = sessionStorage.getItem('previousUrl') || null;
window.addEventListener('pagehide', () => sessionStorage.setItem('previousUrl', previousUrl ?? ''));

/** Returns the address that opens after a login. Returns undefined for the front page, a login page or another site. */
export function returnAddress(): string | undefined {
  const path = previousUrl?.split('?')[0] ?? '';
  const isOwnPage = /^\/[^/\\]/.test(path);
  return isOwnPage && !isEntrance(path) ? previousUrl! : undefined;
}
