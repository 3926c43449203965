import Backbone from 'backbone';
import { config } from '@/config';

const { base, internalBase, nodeServer } = config.urls;

/** Encodes a value as one segment of a path. Even a value with "/" or ".." can't lead to another path. */
export function segment(value: unknown): string {
  return encodeURIComponent(String(value)).replace(/^\.{1,2}$/, (dots) => '%252E'.repeat(dots.length));
}

/** The addresses that exist whatever records there are, such as the address of the list of pet types. */
const fixedAddresses = new Set<string>();

/** Marks an address as fixed although it contains a value: fixed(api`/api/pets/${type}/breeds.json`) */
export function fixed(address: string): string {
  fixedAddresses.add(address);
  return address;
}

/** Returns whether an address is fixed. A 404 for such an address means that the service has failed, not that a record is missing. */
export const isFixed = (address: string): boolean => fixedAddresses.has(address.split('?')[0]!);

function path(base: string, parts: TemplateStringsArray, values: unknown[]): string {
  const address = base + parts.reduce((before, part, index) => before + segment(values[index - 1]) + part);
  return values.length ? address : fixed(address);
}

/** Returns an address of Brindlo's own API, with every value encoded: api`/api/pets/${id}.json` */
export function api(parts: TemplateStringsArray, ...values: unknown[]): string {
  return path(config.urls.base, parts, values);
}

/** Returns an address of the e-commerce API, with every value encoded: commerce`/order/${id}/` */
export function commerce(parts: TemplateStringsArray, ...values: unknown[]): string {
  return path(config.urls.ecommerceBase, parts, values);
}

/** Adds the access token to the query of an address, for requests whose body can't contain it. */
export function withToken(address: string): string {
  const token = localStorage.getItem('access_token');
  if (!token) return address;
  return `${address}${address.includes('?') ? '&' : '?'}access_token=${encodeURIComponent(token)}`;
}

interface AskOptions {
  /**
   * Shows no error if the request fails. For callers that show it themselves, and for requests that people don't
   * notice.
   */
  quiet?: boolean;
}

export interface SendOptions extends AskOptions {
  method?: 'POST' | 'PUT' | 'PATCH' | 'DELETE' | 'GET';
  /** The beginnings of all addresses whose cached responses are outdated after this request. */
  stale?: string[];
  /** True if the request does no harm when it is sent twice. See `mayBeDone`. */
  repeatable?: boolean;
  /** Allows the request several minutes, for example for a payment. Uploads always have them. */
  slow?: boolean;
  /** Sends JSON to Brindlo's own API, which expects form data at most addresses. All other services always get JSON. */
  json?: boolean;
  /** Receives the part of an upload that has been sent, from 0 to 1. */
  onProgress?(part: number): void;
}

const second = 1000;
/** The time limit of a request, in milliseconds. After it, the request fails, and people can try again. */
export const patience = 30 * second;
const longPatience = 300 * second;

// biome-ignore lint/suspicious/noExplicitAny: callers that use the response name its type
type Answer = any;

/** Reads data that has no model or collection: get(api`/api/x/${id}.json`, { limit: 3 }) */
export function get<T = Answer>(address: string, query: object = {}, options: AskOptions = {}) {
  return ask<T>({ url: address, data: query, quiet: options.quiet });
}

/**
 * Sends a request that changes something. If it changes a model, use the model's `sendTo` instead.
 *
 *     send(api`/api/pets/${id}/share.json`, { email }, { stale: [api`/api/pets`] });
 *
 * The request is always sent, and never answered from a cache, even if the service expects the method GET.
 */
export function send<T = Answer>(address: string, fields: object = {}, options: SendOptions = {}) {
  const { method = 'POST', quiet, repeatable, slow, stale = [], onProgress } = options;
  const isOwn = [base, internalBase, nodeServer].some((service) => address.startsWith(service));
  return ask<T>({
    url: isOwn ? withToken(address) : address,
    type: method,
    ...(method === 'GET' ? { data: fields } : bodyOf(fields, options.json ?? !isOwn)),
    cache: false,
    quiet,
    repeatable,
    timeout: slow || fields instanceof FormData ? longPatience : patience,
    stale,
    ...(onProgress && { xhr: () => requestWithProgress(onProgress) }),
  });
}

/**
 * Sends a request for JSON. It fails if the response is something else, such as the login page of a hotel's Wi-Fi. An
 * empty response is allowed.
 */
function ask<T>(request: JQuery.AjaxSettings): JQuery.jqXHR<T> {
  const converters = { 'text json': (text: string) => text && JSON.parse(text) };
  return Backbone.ajax({ dataType: 'json', converters, ...request }) as JQuery.jqXHR<T>;
}

function bodyOf(fields: object, isJson: boolean): JQuery.AjaxSettings {
  if (fields instanceof FormData) return { data: fields, processData: false, contentType: false };
  return isJson ? { data: JSON.stringify(fields), contentType: 'application/json' } : { data: fields };
}

function requestWithProgress(onProgress: (part: number) => void): XMLHttpRequest {
  const request = new XMLHttpRequest();
  request.upload.onprogress = ({ loaded, total }) => onProgress(loaded / total);
  return request;
}
