import Backbone from 'backbone';
import $ from 'jquery';
import { config } from '@/config';
import { isFixed, patience } from '@/lib/api';
import { ResponseCache } from '@/lib/responseCache';

declare global {
  namespace JQuery {
    interface AjaxSettings {
      /** What this request changes: kept answers whose addresses begin so are dropped when it ends. */
      stale?: string[];
      /** Its failure is for the log, or for whoever asks, and for no banner. */
      quiet?: boolean;
      /** The same again does no harm: nobody has to look first whether a lost one has arrived. */
      repeatable?: boolean;
    }
  }
}

/** Why the service refuses a refresh token that is too old: nothing but signing in again helps. */
export const expiredRefreshToken = 'Refresh token has expired';
const expiredToken = 'The access token provided has expired.';

/** Whether a service refused because it has ended the sign-in. */
export const isSignedOut = ({ responseJSON }: Partial<JQueryXHR>): boolean =>
  [expiredToken, expiredRefreshToken].includes(responseJSON?.error_description);

const { base, internalBase, nodeServer, ecommerceBase, preventiveCareBase, citrusAdsBase } = config.urls;

/** Whether an address belongs to one of the given services. */
const isOf = (address: string, ...services: string[]): boolean =>
  services.some((service) => address.includes(service));

/** The pages by id: a new one takes over the id of one that is gone, but not the answers to its requests. */
const pages = new Map<string, object>();
const pagesOfRequests = new WeakMap<object, object | undefined>();

/** A page is about to be made: what is asked for from now on is asked for by it. */
export function startPage(id: string): void {
  globalThis.activePageId = id;
  pages.set(id, {});
}

/** Whether the page that sent this request is still the one on screen. */
export function isOfPageOnScreen(request: object): boolean {
  const page = pagesOfRequests.get(request);
  return !page || page === pages.get(globalThis.activePageId);
}

const toFixedAddresses = new WeakSet<object>();

/** Returns whether a request failed because the record doesn't exist, or because this person may not see it. */
export const isMissing = (failure: Partial<JQueryXHR>): boolean =>
  failure.status === 403 || (failure.status === 404 && !toFixedAddresses.has(failure));

/** The product's own servers carry its name in their host or path. */
const isOwnServer = (address: string): boolean => address.split('?')[0]!.includes('brindlo');

const authorization = (): string => `token ${localStorage.getItem('access_token')}`;

/**
 * Adds to every request what its service expects: the access token and the API version, or the JSON headers.
 * `hasUser` tells whether an account record is stored.
 */
export function decorateRequests(hasUser: () => boolean): void {
  Backbone.ajax = (request = {}) => $.ajax(withCredentials(request, hasUser));
  $.ajaxPrefilter((request, _original, xhr) => {
    pagesOfRequests.set(xhr, pages.get(globalThis.activePageId));
    if (isFixed(request.url!)) toFixedAddresses.add(xhr);
    request.timeout ??= patience;
    if (!isRead(request)) followChange(xhr, request.stale);
    if (countsTwice(request)) onceOnly.add(xhr);
    const address = request.url!;
    if (isOf(address, nodeServer, base, internalBase)) addVersion(request);
    if (!isOf(address, ecommerceBase, citrusAdsBase)) return;
    request.contentType = 'application/json';
    if (isOf(address, ecommerceBase) && hasUser()) xhr.setRequestHeader('Authorization', authorization());
    return 'json';
  });
  $.ajaxTransport('+*', shareRead);
}

/** Whether an answer comes from what stands before a service while that is down. */
export const isAway = (status = 0): boolean => [502, 503, 504].includes(status);

/** An action can be a GET, too. */
export const isRead = ({ type, stale }: JQuery.AjaxSettings): boolean =>
  type!.toUpperCase() === 'GET' && !stale;

const onceOnly = new WeakSet<object>();

/** Visitors have no place to look whether something has arrived, and offline nothing has left. */
const countsTwice = (request: JQuery.AjaxSettings): boolean =>
  !request.repeatable &&
  !isRead(request) &&
  ['GET', 'POST'].includes(request.type!.toUpperCase()) &&
  navigator.onLine &&
  !!localStorage.getItem('access_token');

/** Whether the service may have done what it was asked for, but its answer got lost: the same again would do it twice. */
export const mayBeDone = (failure: Partial<JQueryXHR>): boolean =>
  onceOnly.has(failure) && (failure.status! < 300 || failure.status === 504);

const readsUnderWay = new Map<string, JQuery.jqXHR>();

/** Also one that fails may have changed something. What was asked for before it may be old. */
function followChange(xhr: JQuery.jqXHR, stale: string[] = []): void {
  readsUnderWay.clear();
  xhr.always(() => {
    readsUnderWay.clear();
    if (stale.length) ResponseCache.removeBelow(...stale);
  });
}

/** Two identical reads under way are one request: the later one gets a copy of the first one's answer. */
function shareRead(
  request: JQuery.AjaxSettings,
  _original: JQuery.AjaxSettings,
  xhr: JQuery.jqXHR,
): JQuery.Transport | undefined {
  if (!isRead(request) || request.async === false) return;
  const address = request.url!;
  const first = readsUnderWay.get(address);
  if (!first) {
    readsUnderWay.set(address, xhr);
    xhr.always(() => readsUnderWay.get(address) === xhr && readsUnderWay.delete(address));
    return;
  }
  return {
    send: (_headers, complete) =>
      first.always(() => {
        const { status, statusText, responseText } = first;
        complete(
          status,
          statusText as JQuery.Ajax.TextStatus,
          { text: responseText },
          first.getAllResponseHeaders(),
        );
      }),
    abort: () => {},
  };
}

function withCredentials(request: JQuery.AjaxSettings, hasUser: () => boolean): JQuery.AjaxSettings {
  const address = request.url!;
  const access_token = localStorage.getItem('access_token');
  if (!access_token || /[?&]access_token=/.test(address)) return request;
  if (isOf(address, ecommerceBase, preventiveCareBase)) {
    const headers: Record<string, string> = {
      Accept: 'application/json',
      'Content-Type': 'application/json',
    };
    if (hasUser()) headers.Authorization = authorization();
    return { ...request, headers };
  }
  // The text of a saved model stays as it is: such models put the token into their address.
  const data = request.data ?? {};
  if (!isOwnServer(address) || !$.isPlainObject(data)) return request;
  return { ...request, data: { ...(data as object), access_token }, processData: true };
}

function addVersion(request: JQuery.AjaxSettings): void {
  const version = `version=${config.api.version}`;
  const method = request.type!.toUpperCase();
  if (method === 'GET') {
    const data = typeof request.data === 'object' ? $.param(request.data) : request.data;
    request.data = data ? `${data}&${version}` : version;
  } else if (method === 'POST' || method === 'PUT') {
    request.url += (request.url!.includes('?') ? '&' : '?') + version;
  }
}
