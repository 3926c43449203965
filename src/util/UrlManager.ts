import { decoded } from '@/lib/addresses';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';

type QueryValue = string | number | boolean | null | undefined | object;

/** Encodes a value for a query. Returns "" for an empty value and for an object that isn't a list. */
function encodeValue(value: QueryValue): string {
  if (Array.isArray(value)) return value.map(encodeURIComponent).join(',');
  return value && typeof value !== 'object' ? encodeURIComponent(value) : '';
}

export const UrlManager = {
  /**
   * Returns the path of the page on screen, in the same form on the web and in the phone app. In the phone app it
   * includes the query.
   */
  getPathUrl(): string {
    return DeviceDetectionManager.isNativeApp() ? location.hash.replace('#', '/') : location.pathname;
  },

  getQueryParams(query: string): Record<string, string> {
    const pairs = query.replaceAll('+', ' ').matchAll(/[?&]?([^=]+)=([^&]*)/g);
    return Object.fromEntries(Array.from(pairs, ([, name, value]) => [decoded(name!), decoded(value!)]));
  },

  getParamFromQuery(name: string): string | undefined {
    return UrlManager.getQueryParams(location.search)[name];
  },

  /** Returns whether the query of an address contains this flow, as in `flow=membership`. */
  isInFlow(address: string | null | undefined, flow: string): boolean {
    return UrlManager.getQueryParams(address?.split('?')[1] ?? '')['flow'] === flow;
  },

  /** Adds parameters to an address. Empty ones are left out, and lists are joined by commas. */
  addParamsToUrl(address: string, params: Record<string, QueryValue>): string {
    const pairs = Object.entries(params)
      .map(([name, value]) => [name, encodeValue(value)])
      .filter(([, value]) => value)
      .map(([name, value]) => `${encodeURIComponent(name!)}=${value}`);
    return `${address}?${pairs.join('&')}`;
  },
};
