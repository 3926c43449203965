import Backbone from 'backbone';
import $ from 'jquery';
import { config } from '@/config';
import { isFixed, patience } from '@/lib/api';
import { ResponseCache } from '@/lib/responseCache';

declare global {
  namespace JQuery {
    interface AjaxSettings {
      /** The beginnings of all addresses whose cached responses are removed when this request ends. */
      stale?: string[];
      /** If the request fails, the error is logged, but no banner is shown. */
      quiet?: boolean;
      /** True if the request does no harm when it is sent twice. See `mayBeDone`. */
      repeatable?: boolean;
    }
  }
}

/** The error of Brindlo's own API for a refresh token that is too old. People have to sign in again. */
export const expiredRefreshToken = 'Refresh token has expired';
const expiredToken = 'The access token provided has expired.';

/** Returns whether a request has failed because the sign-in has expired. */
export const isSignedOut = ({ responseJSON }: Partial<JQueryXHR>): boolean =>
  [expiredToken, expiredRefreshToken].includes(responseJSON?.error_description);

/** For each request, the access token that was stored when it was sent. */
const tokens = new WeakMap<object, string | null>();

/**
 * Returns whether the present sign-in has expired. A late response can also be about an earlier one: people may have
 * logged in again since, or the app may have renewed the token.
 */
export function endsSession(failure: Partial<JQueryXHR>): boolean {
  const present = localStorage.getItem('access_token');
  return isSignedOut(failure) && (tokens.get(failure) ?? present) === present;
}

const { base, internalBase, nodeServer, ecommerceBase, preventiveCareBase, citrusAdsBase } = config.urls;

/** Returns whether an address belongs to one of the given services. */
const isOf = (address: string, ...services: string[]): boolean =>
  services.some((service) => address.includes(service));

/**
 * An object for each page, by the id of the page. A new page can get the id of a page that has been removed. It then
 * also gets a new object, so that the requests of the two can be told apart.
 */
const pages = new Map<string, object>();
/** For each request, the object of the page that has sent it. */
const pagesOfRequests = new WeakMap<object, object | undefined>();

/** Assigns all following requests to a new page. Call it before you create the page. */
export function startPage(id: string): void {
  globalThis.activePageId = id;
  pages.set(id, {});
}

/** Returns whether people still see the page that has sent this request. */
export function isOfPageOnScreen(request: object): boolean {
  const page = pagesOfRequests.get(request);
  return !page || page === pages.get(globalThis.activePageId);
}

/** The requests to addresses without an id or slug, see `isFixed`. */
const toFixedAddresses = new WeakSet<object>();

/** Returns whether a request failed because the record doesn't exist, or because this person may not see it. */
export const isMissing = (failure: Partial<JQueryXHR>): boolean =>
  failure.status === 403 || (failure.status === 404 && !toFixedAddresses.has(failure));

/** Returns whether an address belongs to one of Brindlo's own servers, whose host or path contains the name. */
const isOwnServer = (address: string): boolean => address.split('?')[0]!.includes('brindlo');

const authorization = (): string => `token ${localStorage.getItem('access_token')}`;

/**
 * Prepares jQuery and Backbone, so that every request contains what its service expects: the access token and the API
 * version, or the headers for JSON. If you call `$.ajax` directly, Brindlo's own API gets no access token. `hasUser`
 * returns whether the data of an account is stored.
 */
export function decorateRequests(hasUser: () => boolean): void {
  Backbone.ajax = (request = {}) => $.ajax(withCredentials(request, hasUser));
  $.ajaxPrefilter((request, _original, xhr) => {
    pagesOfRequests.set(xhr, pages.get(globalThis.activePageId));
    tokens.set(xhr, localStorage.getItem('access_token'));
    if (isFixed(request.url!)) toFixedAddresses.add(xhr);
    request.timeout ??= patience;
    if (!isRead(request)) followChange(xhr, request.stale);
    if (isUnsafeToRepeat(request)) unsafeToRepeat.add(xhr);
    const address = request.url!;
    if (isOf(address, nodeServer, base, internalBase)) addVersion(request);
    if (!isOf(address, ecommerceBase, citrusAdsBase)) return;
    request.contentType = 'application/json';
    if (isOf(address, ecommerceBase) && hasUser()) xhr.setRequestHeader('Authorization', authorization());
    return 'json';
  });
  $.ajaxTransport('+*', shareRead);
}

/** Returns whether a response has a status that means that the service is down. */
export const isAway = (status = 0): boolean => [502, 503, 504].includes(status);

/**
 * Returns whether the service has refused the request itself. With any other failure there was no usable response: none
 * at all, an error of the service, or a page from somewhere else, such as the login page of a hotel's Wi-Fi.
 */
export const isRefused = (status = 0): boolean => status >= 400 && status < 500;

/**
 * Returns whether a request only reads data. The requests of `send` can change something, even those with the method
 * GET. They always have a `stale`, which can be empty.
 */
export const isRead = ({ type, stale }: JQuery.AjaxSettings): boolean =>
  type!.toUpperCase() === 'GET' && !stale;

const unsafeToRepeat = new WeakSet<object>();

/**
 * Returns whether people should check whether a lost request has arrived before they send it again. PUT and DELETE
 * requests can always be sent again. Visitors can't check anything, because they have no account to look at. Without
 * a connection, nothing is sent at all.
 */
const isUnsafeToRepeat = (request: JQuery.AjaxSettings): boolean =>
  !request.repeatable &&
  !isRead(request) &&
  ['GET', 'POST'].includes(request.type!.toUpperCase()) &&
  navigator.onLine &&
  !!localStorage.getItem('access_token');

/**
 * Returns whether the service may have made a change although the request has failed, because only the response got
 * lost. If people send the request again, the change could be made twice, such as a second payment.
 */
export const mayBeDone = (failure: Partial<JQueryXHR>): boolean =>
  unsafeToRepeat.has(failure) && (failure.status! < 300 || failure.status === 504);

const runningReads = new Map<string, JQuery.jqXHR>();

/**
 * Removes the outdated responses from the cache when a change has ended. A request that fails may have changed
 * something, too. New reads are no longer combined with earlier ones, whose data may be from before the change.
 */
function followChange(xhr: JQuery.jqXHR, stale: string[] = []): void {
  runningReads.clear();
  xhr.always(() => {
    runningReads.clear();
    if (stale.length) ResponseCache.removeBelow(...stale);
  });
}

/**
 * Combines identical reads that run at the same time: only the first one is sent, and the others get a copy of its
 * response.
 */
function shareRead(
  request: JQuery.AjaxSettings,
  _original: JQuery.AjaxSettings,
  xhr: JQuery.jqXHR,
): JQuery.Transport | undefined {
  if (!isRead(request) || request.async === false) return;
  const address = request.url!;
  const first = runningReads.get(address);
  if (!first) {
    runningReads.set(address, xhr);
    xhr.always(() => runningReads.get(address) === xhr && runningReads.delete(address));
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
  // Backbone's `save` sends a JSON text, to which nothing can be added. The models that it saves have the access token
  // in their address.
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
