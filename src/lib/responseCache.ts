import Backbone from 'backbone';
import $ from 'jquery';
import _ from 'underscore';
import { MINUTE } from '@/lib/durations';
import type { FetchOptions } from '@/lib/framework';

interface Entry {
  /** The response as JSON text, so that every caller gets a copy that it can change. */
  answer: string;
  /** In milliseconds since 1970. */
  expiresAt: number;
}

const storageKey = 'responseCache';
const defaultLifetime = 5 * MINUTE;

let entries: Map<string, Entry> | undefined;
/**
 * Counts how often responses were removed from the cache. If that happens while a request is running, its response
 * may be outdated, and isn't cached.
 */
let removals = 0;
/** The beginnings of all addresses whose responses have become outdated since the app started, the oldest first. */
const changes: string[] = [];
/** The addresses that are requested while `watchReads` runs. */
let reads: string[] | undefined;

/**
 * The cached responses of read requests, by address. Models and collections with a `lifetime` use the cache by
 * themselves. For others, `fetch` has the options `cache` and `expires`. The cache is in local storage, so it is
 * still there at the next start.
 */
export const ResponseCache = {
  storageKey,

  keys(): string[] {
    return [...loaded().keys()];
  },

  /** Returns the cached response for an address, or undefined. */
  read(address: string): unknown {
    const answer = find(keyOf(address));
    return answer && JSON.parse(answer);
  },

  /**
   * Adds a response to the cache, for later fetches of this address. It has to look like a response of the service.
   * `expires` is in seconds.
   */
  store(address: string, answer: unknown, expires = defaultLifetime): void {
    ResponseCache.storeAll([[address, answer]], expires);
  },

  /** Adds several responses to the cache, but writes to local storage only once. */
  storeAll(answers: [address: string, answer: unknown][], expires: number): void {
    const expiresAt = Date.now() + expires * 1000;
    for (const [address, answer] of answers) {
      loaded().set(keyOf(address), { answer: JSON.stringify(answer), expiresAt });
    }
    persist();
  },

  /** Removes the responses of exactly these addresses. */
  remove(...addresses: string[]): void {
    removals += 1;
    changes.push(...addresses.map((address) => keyOf(address)));
    for (const address of addresses) loaded().delete(keyOf(address));
    persist();
  },

  /** Removes the responses of all addresses that begin with one of these texts, such as all pages of a list. */
  removeBelow(...beginnings: string[]): void {
    changes.push(...beginnings);
    const isStale = (key: string) => beginnings.some((beginning) => key.startsWith(beginning));
    ResponseCache.remove(...ResponseCache.keys().filter(isStale));
  },

  clear(): void {
    removals += 1;
    entries = new Map();
    localStorage.removeItem(storageKey);
  },
};

/** Makes `fetch` use the cache, and makes `save` and `destroy` remove the responses that are outdated after them. */
export function installResponseCache(): void {
  window.addEventListener('storage', followOtherTabs);
  window.addEventListener('pageshow', followLaterDocuments);
  const send = Backbone.sync;
  Backbone.sync = (method, model, request) => {
    const options = (request ?? {}) as SyncOptions;
    if (method !== 'read') {
      const change: JQuery.AjaxSettings = { ...request, stale: staleWith(model) };
      return send(method, model, change as JQueryAjaxSettings);
    }
    const key = keyOf(options.url ?? addressOf(model), options.data);
    reads?.push(key);
    if (!options.cache && !options.expires) return send(method, model, request);
    const answer = options.cache && find(key);
    if (answer) return replay(answer, model, options);
    keepAnswer(key, options);
    return send(method, model, request);
  };
}

/**
 * Reads the cache again after another tab has changed it, perhaps for another account. The event has no key if that
 * tab has emptied the whole local storage.
 */
function followOtherTabs({ key }: StorageEvent): void {
  if (key !== storageKey && key !== null) return;
  removals += 1;
  entries = undefined;
}

/**
 * Reads the cache again when people go back to this document and the browser has kept it. Responses that later documents
 * have removed or replaced are outdated.
 */
function followLaterDocuments({ persisted }: PageTransitionEvent): void {
  if (!persisted) return;
  const before = loaded();
  removals += 1;
  entries = undefined;
  for (const [key, { answer }] of before) if (loaded().get(key)?.answer !== answer) changes.push(key);
}

type SyncOptions = Omit<JQueryAjaxSettings, 'success' | 'error' | 'xhr'> &
  Pick<FetchOptions, 'cache' | 'expires'> & {
    success?: (...answer: unknown[]) => void;
    error?: (...failure: unknown[]) => void;
    xhr?: JQueryXHR;
  };
type Fetched = Parameters<typeof Backbone.sync>[1];

function addressOf(model: Fetched): string {
  return _.result(model, 'url');
}

/**
 * Returns the beginnings of all addresses whose responses are outdated after a change of this record: those of the
 * record and its collection, and those in its `stale`.
 */
export function staleWith(model: Fetched): string[] {
  const { collection, stale } = model as Backbone.Model & { stale?(): string[] };
  const addresses = [model, collection].map((one) => one && _.result(one, 'url'));
  return [...addresses.filter(Boolean).map((address) => keyOf(address)), ...(stale?.call(model) ?? [])];
}

/**
 * Runs `ask`, which requests the data of a page. Returns a function that returns whether a change has made this data
 * outdated since then. Only counts the requests that `ask` sends at once, and not those that it sends after an
 * `await`.
 */
export function watchReads(ask: () => unknown): () => boolean {
  const own: string[] = [];
  const since = changes.length;
  reads = own;
  try {
    ask();
  } finally {
    reads = undefined;
  }
  return () => changes.slice(since).some((beginning) => own.some((key) => key.startsWith(beginning)));
}

/** Returns the address without the access token and the API version, so that a new token finds the same response. */
function keyOf(address: string, data?: unknown): string {
  const more = typeof data === 'string' ? data : $.param((data as object) ?? {});
  const [path, ...query] = address.split('?');
  const parameters = [...query, more].join('&').split('&');
  const own = parameters.filter((parameter) => parameter && !/^(access_token|version)=/.test(parameter));
  return own.length ? `${path}?${own.join('&')}` : path!;
}

function find(key: string): string | undefined {
  const entry = loaded().get(key);
  return entry && entry.expiresAt > Date.now() ? entry.answer : undefined;
}

function keepAnswer(key: string, options: SyncOptions): void {
  const { success, expires } = options;
  const asked = removals;
  options.success = (answer, ...more) => {
    if (asked === removals) ResponseCache.store(key, answer, expires);
    success?.(answer, ...more);
  };
}

/** Answers a fetch with a cached response. Calls the callbacks and resolves the promise later, like a real request. */
function replay(text: string, model: Fetched, options: SyncOptions): JQueryXHR {
  const request = $.Deferred();
  const xhr = request.promise({
    status: 200,
    readyState: 4,
    responseText: text,
    abort: () => request.reject(xhr, 'abort', 'abort'),
  }) as unknown as JQueryXHR;
  options.xhr = xhr;
  request.done(options.success!).fail(options.error!);
  model.trigger('request', model, xhr, options);
  const answer = () => request.resolve(JSON.parse(text), 'success', xhr);
  if (options.async === false) answer();
  else queueMicrotask(answer);
  return xhr;
}

function loaded(): Map<string, Entry> {
  entries ??= read();
  return entries;
}

function read(): Map<string, Entry> {
  try {
    return new Map(Object.entries(JSON.parse(localStorage.getItem(storageKey) ?? '{}')));
  } catch {
    return new Map();
  }
}

function persist(): void {
  const now = Date.now();
  const good = [...loaded()].filter(([, entry]) => entry.expiresAt > now);
  localStorage.setItem(storageKey, JSON.stringify(Object.fromEntries(good)));
}
