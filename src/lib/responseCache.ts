import Backbone from 'backbone';
import $ from 'jquery';
import _ from 'underscore';
import { MINUTE } from '@/lib/durations';
import type { FetchOptions } from '@/lib/framework';

interface Entry {
  /** The answer as JSON text: whoever gets it may change their copy. */
  answer: string;
  /** In milliseconds since 1970. */
  expiresAt: number;
}

const storageKey = 'responseCache';
const defaultLifetime = 5 * MINUTE;

let entries: Map<string, Entry> | undefined;
/** Counts removals: an answer asked for before one may be stale and isn't kept. */
let removals = 0;
/** What the addresses begin with whose answers have become old, in order. */
const changes: string[] = [];
let reads: string[] | undefined;

/**
 * Answers of reading requests, by address. Models and collections use it by their `lifetime`; a fetch can say otherwise
 * with `cache` and `expires` (seconds).
 * It outlives a launch in local storage, as far as that has room.
 */
export const ResponseCache = {
  storageKey,

  keys(): string[] {
    return [...loaded().keys()];
  },

  /** The answer that a fetch of this address would get without asking the server. */
  read(address: string): unknown {
    const answer = find(keyOf(address));
    return answer && JSON.parse(answer);
  },

  /** Keeps an answer, as the server would send it, for later fetches of this address. */
  store(address: string, answer: unknown, expires = defaultLifetime): void {
    ResponseCache.storeAll([[address, answer]], expires);
  },

  /** The same for several addresses: local storage is written once. */
  storeAll(answers: [address: string, answer: unknown][], expires: number): void {
    const expiresAt = Date.now() + expires * 1000;
    for (const [address, answer] of answers) {
      loaded().set(keyOf(address), { answer: JSON.stringify(answer), expiresAt });
    }
    persist();
  },

  remove(...addresses: string[]): void {
    removals += 1;
    changes.push(...addresses.map((address) => keyOf(address)));
    for (const address of addresses) loaded().delete(keyOf(address));
    persist();
  },

  /** Removes the answers of all addresses that begin like one of these: paged lists and what stands below, too. */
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

/** Lets the cache answer the fetches that allow it, and drops what a save or delete makes old. */
export function installResponseCache(): void {
  window.addEventListener('storage', followOtherTabs);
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

/** Another tab keeps or drops answers, perhaps as someone else by now; without a key it emptied the whole store. */
function followOtherTabs({ key }: StorageEvent): void {
  if (key !== storageKey && key !== null) return;
  removals += 1;
  entries = undefined;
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

/** What a change of this record makes old: its own answer, that of its list, and what it names itself as `stale`. */
export function staleWith(model: Fetched): string[] {
  const { collection, stale } = model as Backbone.Model & { stale?(): string[] };
  const addresses = [model, collection].map((one) => one && _.result(one, 'url'));
  return [...addresses.filter(Boolean).map((address) => keyOf(address)), ...(stale?.call(model) ?? [])];
}

/**
 * Runs what asks for a page's data; the result tells whether a change has made any of that old since, wherever it was made.
 * Only what is asked for at once counts.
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

/** The request's address without what differs between sessions and versions. */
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

/** Answers as a request does: later, the callbacks first and then the promise. */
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
