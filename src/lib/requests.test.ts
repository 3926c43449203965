import Backbone from 'backbone';
import $ from 'jquery';
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { config } from '@/config';
import { Collection, Model } from '@/lib/framework';
import { installResponseCache, ResponseCache } from '@/lib/responseCache';
import { api, commerce, get, send } from './api';
import { decorateRequests } from './requests';

const { base, ecommerceBase, preventiveCareBase, citrusAdsBase } = config.urls;
const json = 'application/json';
let hasUser = false;
let sent: { url: string; method: string; body: unknown; headers: Record<string, string> };
let requests: FakeRequest[] = [];

class FakeRequest {
  status = 0;
  responseText = '';
  onload?: () => void;
  open(method: string, url: string) {
    sent = { url, method, body: null, headers: {} };
    requests.push(this);
  }
  answer(data: unknown, status = 200) {
    Object.assign(this, { status, responseText: JSON.stringify(data) }).onload?.();
  }
  setRequestHeader(name: string, value: string) {
    sent.headers[name.toLowerCase()] = value;
  }
  getAllResponseHeaders = () => '';
  abort() {}
  send(body: unknown) {
    sent.body = body;
  }
}

beforeAll(() => {
  decorateRequests(() => hasUser);
  installResponseCache();
  $.ajaxSetup({ xhr: () => new FakeRequest() as unknown as XMLHttpRequest });
});
beforeEach(() => localStorage.setItem('access_token', 'tok'));
afterEach(() => {
  for (const request of requests) request.answer({});
  requests = [];
  ResponseCache.clear();
  localStorage.clear();
  hasUser = false;
});

const record = (url: string) => Object.assign(new Backbone.Model({ id: 1 }), { url });

test("a fetch from Brindlo's own API contains the API version, and the access token if there is one", () => {
  record(`${base}/api/pets.json`).fetch();
  expect(sent.url).toBe(`${base}/api/pets.json?access_token=tok&version=3.8`);

  localStorage.clear();
  record(`${base}/api/pets.json`).fetch();
  expect(sent.url).toBe(`${base}/api/pets.json?version=3.8`);
});

test('a save sends its JSON unchanged, and a delete sends the access token as form data', () => {
  record(`${base}/api/pets/1.json?access_token=tok`).save();
  expect(sent).toMatchObject({
    url: `${base}/api/pets/1.json?access_token=tok&version=3.8`,
    body: '{"id":1}',
  });

  record(`${base}/api/pets/1.json`).destroy();
  expect(sent).toMatchObject({ url: `${base}/api/pets/1.json`, method: 'DELETE', body: 'access_token=tok' });
});

test('a request that is sent with jQuery itself gets only the API version', () => {
  $.post(`${base}/api/users.json`, { email: 'a@b.c' });
  expect(sent).toMatchObject({ url: `${base}/api/users.json?version=3.8`, body: 'email=a%40b.c' });
});

test('the other services get JSON headers, and only those that need it get the access token', () => {
  record(`${ecommerceBase}/cart/`).fetch();
  expect(sent.headers).toMatchObject({ accept: json, 'content-type': json });
  expect(sent.headers).not.toHaveProperty('authorization');

  hasUser = true;
  $.post(`${ecommerceBase}/search/`, 'brindlo');
  expect(sent.headers).toMatchObject({ authorization: 'token tok', 'content-type': json });

  record(`${preventiveCareBase}pets`).fetch();
  expect(sent).toMatchObject({ url: `${preventiveCareBase}pets`, headers: { authorization: 'token tok' } });

  $.post(`${citrusAdsBase}/banners`, '{}');
  expect(sent.headers['content-type']).toBe(json);
  expect(sent.headers).not.toHaveProperty('authorization');
});

test("`send` sends form data to Brindlo's own API and JSON to the shop, with the access token", () => {
  send(api`/api/pets/${'1/2'}/share.json`, { email: 'a@b.c' });
  expect(sent).toMatchObject({
    url: `${base}/api/pets/1%2F2/share.json?access_token=tok&version=3.8`,
    method: 'POST',
    body: 'email=a%40b.c',
  });

  hasUser = true;
  send(commerce`/order/${7}/`, { size: 2 }, { method: 'PUT' });
  expect(sent).toMatchObject({ url: `${ecommerceBase}/order/7/`, body: '{"size":2}' });
  expect(sent.headers).toMatchObject({ authorization: 'token tok', 'content-type': json });

  get(api`/api/search.json`, { query: 'a b' });
  expect(sent.url).toBe(`${base}/api/search.json?query=a%20b&access_token=tok&version=3.8`);
});

test('two identical reads at the same time are sent only once, unless a change is sent between them', async () => {
  const address = api`/api/pets.json`;
  const reads = [get(address), get(address)];
  expect(requests).toHaveLength(1);
  requests[0]!.answer({ data: ['Rex'] });
  const [first, second] = await Promise.all(reads);
  expect(second).toEqual(first);
  expect(second).not.toBe(first);

  get(address);
  send(address, { name: 'Tom' });
  requests[2]!.answer({});
  get(address);
  expect(requests).toHaveLength(4);
});

test('`send` always sends its request, even if the method is GET', () => {
  const pay = () => send(api`/api/questions/${1}/pay.json`, {}, { method: 'GET' });
  pay();
  pay();
  expect(requests).toHaveLength(2);
  expect(sent.url).toMatch(/[?&]_=\d+/);
});

test('`fetch` uses the cache during the `lifetime`, and even a failed change removes what is `stale`', async () => {
  class Pet extends Model {
    override stale = () => [api`/api/feed`];
  }
  class Pets extends Collection<Pet> {
    override url = () => api`/api/pets.json`;
    override lifetime = 60;
    override preinitialize() {
      this.model = Pet;
    }
  }
  const pets = new Pets();
  const read = pets.fetch();
  requests[0]!.answer([{ id: 1 }]);
  await read;
  await new Pets().fetch();
  expect(requests).toHaveLength(1);

  ResponseCache.store(api`/api/feed.json?page=2`, {});
  ResponseCache.store(api`/api/breeds.json`, {});
  const change = pets.first()!.sendTo(api`/api/pets/1/share.json`);
  requests[1]!.answer({}, 500);
  await expect(change).rejects.toMatchObject({ status: 500 });
  await vi.waitFor(() => expect(ResponseCache.keys()).toEqual([api`/api/breeds.json`]));
});
