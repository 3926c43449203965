import { decoded } from '@/lib/addresses';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';

type QueryValue = string | number | boolean | null | undefined | object;

/** A parameter's value as a query holds it; empty for one that says nothing. */
function written(value: QueryValue): string {
  if (Array.isArray(value)) return value.map(encodeURIComponent).join(',');
  return value && typeof value !== 'object' ? encodeURIComponent(value) : '';
}

export const UrlManager = {
  /** The path on screen in the same form everywhere; the phone app's carries its query. */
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

  /** Whether an address belongs to a flow: `flow=membership` in its query. */
  isInFlow(address: string | null | undefined, flow: string): boolean {
    return UrlManager.getQueryParams(address?.split('?')[1] ?? '')['flow'] === flow;
  },

  /** The address with the parameters that say something; a list is joined by commas. */
  addParamsToUrl(address: string, params: Record<string, QueryValue>): string {
    const pairs = Object.entries(params)
      .map(([name, value]) => [name, written(value)])
      .filter(([, value]) => value)
      .map(([name, value]) => `${encodeURIComponent(name!)}=${value}`);
    return `${address}?${pairs.join('&')}`;
  },
};
