import Backbone from 'backbone';
import $ from 'jquery';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { config } from '@/config';
import { ApiCollection, ApiModel } from '@/lib/framework';
import { installResponseCache, ResponseCache } from '@/lib/responseCache';
import { CacheManager } from './CacheManager';
import { CookieManager } from './CookieManager';

class Pets extends ApiCollection {
  override url = () => 'https://brindlo.test/api/pets.json';
}

/** The server. It answers every request with another pet, and always asynchronously. */
const server = vi.fn();
const frameworkSync = Backbone.sync;

beforeEach(() => {
  let id = 0;
  server.mockImplementation(({ success }) => {
    const request = $.Deferred().done(success);
    id += 1;
    const answer = { data: [{ id }] };
    setTimeout(() => request.resolve(answer));
    return request.promise();
  });
  vi.spyOn($, 'ajax').mockImplementation(server);
  installResponseCache();
});

afterEach(() => {
  Backbone.sync = frameworkSync;
  CacheManager.clearSessionRelatedData();
  server.mockReset();
  vi.useRealTimers();
});

test('a fetch with `cache: true` gets the cached response, with the same events as after a request', async () => {
  await new Pets().fetch({ cache: true, expires: 60 });
  const pets = new Pets();
  const events: string[] = [];
  pets.on('sync', () => events.push('sync'));
  const request = pets.fetch({ cache: true }).then(() => events.push('promise'));
  expect(events).toEqual([]);
  await request;
  expect(events).toEqual(['sync', 'promise']);
  expect(pets.pluck('id')).toEqual([1]);
  expect(server).toHaveBeenCalledTimes(1);
  await pets.fetch();
  expect(pets.pluck('id')).toEqual([2]);
});

test('an expired response, or one for other parameters, is requested again', async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  const pets = new Pets();
  await pets.fetch({ cache: true, expires: 60, data: { access_token: 'a', page: 1 } });
  await pets.fetch({ cache: true, expires: 60, data: { access_token: 'b', page: 1 } });
  expect(server).toHaveBeenCalledTimes(1);
  await pets.fetch({ cache: true, expires: 60, data: { page: 2 } });
  expect(server).toHaveBeenCalledTimes(2);
  vi.setSystemTime(Date.now() + 61_000);
  await pets.fetch({ cache: true, data: { page: 1 } });
  expect(server).toHaveBeenCalledTimes(3);
});

test('saving a record always sends a request', async () => {
  class Pet extends ApiModel {
    override url = () => 'https://brindlo.test/api/pets/1.json';
  }
  ResponseCache.store('https://brindlo.test/api/pets/1.json', { data: { name: 'Old' } });
  await new Pet({ id: 1 }).save({ name: 'New' }, { cache: true } as object);
  expect(server).toHaveBeenCalledTimes(1);
});

test('a response that arrives after its address was cleared is not cached', async () => {
  const pets = new Pets();
  const request = pets.fetch({ cache: true });
  CacheManager.clearItem(pets.url());
  await request;
  expect(ResponseCache.keys()).toEqual([]);
});

test('a sign-in or sign-out in another tab empties the cache', async () => {
  await new Pets().fetch({ cache: true });
  localStorage.clear();
  window.dispatchEvent(new StorageEvent('storage', { key: null }));
  expect(ResponseCache.keys()).toEqual([]);
});

test('cached responses are removed by the start of their address', () => {
  const base = 'https://brindlo.test';
  const kept = [`${base}/api/pets.json`, `https://other.test/?from=${base}/api/pets/1.json`];
  for (const address of [...kept, `${base}/api/pets/1.json`, `${base}/api/pets/1/reminders.json?page=2`]) {
    ResponseCache.store(address, {});
  }
  expect(CacheManager.clearByRegExp(`^${base}/api/pets/`)).toBe(true);
  expect(ResponseCache.keys()).toEqual(kept);
});

test.each([
  [null, '2.6.8', true],
  ['2.6.8', '2.6.8', false],
  ['2.6.8', '2.10.0', true],
  ['2.6.8', '2.6.10', true],
  ['2.7.0', '2.6.10', false],
])('an update from version %s to %s empties the cache: %s', (last, current, dropped) => {
  vi.spyOn(config, 'constants', 'get').mockReturnValue({ ...config.constants, CLIENT_VERSION: current });
  if (last) localStorage.setItem('client_version', last);
  ResponseCache.store('https://brindlo.test/api/pets.json', {});
  CacheManager.clearCache();
  expect(ResponseCache.keys()).toHaveLength(dropped ? 0 : 1);
  expect(localStorage.getItem('client_version')).toBe(dropped ? current : last);
});

test('adding an existing cookie changes nothing, and a value is read only up to an "="', () => {
  CookieManager.addCookie('zipCodeModal', 'shown=today', 60);
  CookieManager.addCookie('zipCodeModal', 'other', 60);
  expect(CookieManager.getCookie('zipCodeModal')).toEqual({ name: 'zipCodeModal', value: 'shown' });
  expect(CookieManager.hasCookie('zipCode')).toBe(false);
});
