import Backbone from 'backbone';
import { config } from '@/config';

const { base, internalBase, nodeServer } = config.urls;

/** One path segment: whatever the value holds, it cannot reach another path. */
export function segment(value: unknown): string {
  return encodeURIComponent(String(value)).replace(/^\.{1,2}$/, (dots) => '%252E'.repeat(dots.length));
}

/** The addresses that contain no id or slug, such as that of all breeds. */
const fixedAddresses = new Set<string>();

/** Returns whether an address names no single record. When such an address isn't found, the service has an error. */
export const isFixed = (address: string): boolean => fixedAddresses.has(address.split('?')[0]!);

function path(base: string, parts: TemplateStringsArray, values: unknown[]): string {
  const address = base + parts.reduce((before, part, index) => before + segment(values[index - 1]) + part);
  if (!values.length) fixedAddresses.add(address);
  return address;
}

/** An address of the own API, each value one encoded segment: api`/api/pets/${id}.json` */
export function api(parts: TemplateStringsArray, ...values: unknown[]): string {
  return path(config.urls.base, parts, values);
}

/** The same for the e-commerce API: commerce`/order/${id}/` */
export function commerce(parts: TemplateStringsArray, ...values: unknown[]): string {
  return path(config.urls.ecommerceBase, parts, values);
}

/** An address with the access token in its query, for requests whose body cannot carry it. */
export function withToken(address: string): string {
  const token = localStorage.getItem('access_token');
  if (!token) return address;
  return `${address}${address.includes('?') ? '&' : '?'}access_token=${encodeURIComponent(token)}`;
}

interface AskOptions {
  /** Nobody waits for this request, so nobody is told of its failure. */
  quiet?: boolean;
}

export interface SendOptions extends AskOptions {
  method?: 'POST' | 'PUT' | 'PATCH' | 'DELETE' | 'GET';
  /** Addresses whose kept answers are old then, with all that begin like them. */
  stale?: string[];
  /** What is sent once more does no harm. */
  repeatable?: boolean;
  /** An upload or a charge: it may take minutes. */
  slow?: boolean;
  /** The few addresses of the own API that read JSON; it reads forms else, and the other services always JSON. */
  json?: boolean;
  /** How much of an upload has left, from 0 to 1. */
  onProgress?(part: number): void;
}

const second = 1000;
/** How long people wait before they are offered to try again. */
export const patience = 30 * second;
const longPatience = 300 * second;

// biome-ignore lint/suspicious/noExplicitAny: callers who use an answer name its type
type Answer = any;

/** Reads once from a service, for what no model or collection stands for: get(api`/api/x/${id}.json`, { limit: 3 }) */
export function get<T = Answer>(address: string, query: object = {}, options: AskOptions = {}) {
  return ask<T>({ url: address, data: query, quiet: options.quiet });
}

/**
 * Has a service do something: send(api`/api/pets/${id}/share.json`, { email }, { stale: [api`/api/pets`] }). Never answered
 * from a cache and never repeated, whatever the method.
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
    ...(onProgress && { xhr: () => reporting(onProgress) }),
  });
}

/** An answer that isn't JSON, such as the login page of a hotel's network, counts as a failure; an empty one doesn't. */
function ask<T>(request: JQuery.AjaxSettings): JQuery.jqXHR<T> {
  const converters = { 'text json': (text: string) => text && JSON.parse(text) };
  return Backbone.ajax({ dataType: 'json', converters, ...request }) as JQuery.jqXHR<T>;
}

function bodyOf(fields: object, isJson: boolean): JQuery.AjaxSettings {
  if (fields instanceof FormData) return { data: fields, processData: false, contentType: false };
  return isJson ? { data: JSON.stringify(fields), contentType: 'application/json' } : { data: fields };
}

function reporting(onProgress: (part: number) => void): XMLHttpRequest {
  const request = new XMLHttpRequest();
  request.upload.onprogress = ({ loaded, total }) => onProgress(loaded / total);
  return request;
}
