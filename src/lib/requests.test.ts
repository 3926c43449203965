import Backbone from 'backbone';
import $ from 'jquery';
import { afterEach, beforeAll, beforeEach, expect, test } from 'vitest';
import { config } from '@/config';
import { decorateRequests } from './requests';

const { base, ecommerceBase, preventiveCareBase, citrusAdsBase } = config.urls;
const json = 'application/json';
let hasUser = false;
let sent: { url: string; method: string; body: unknown; headers: Record<string, string> };

class FakeRequest {
  open(method: string, url: string) {
    sent = { url, method, body: null, headers: {} };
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
  $.ajaxSetup({ xhr: () => new FakeRequest() as unknown as XMLHttpRequest });
});
beforeEach(() => localStorage.setItem('access_token', 'tok'));
afterEach(() => {
  localStorage.clear();
  hasUser = false;
});

const record = (url: string) => Object.assign(new Backbone.Model({ id: 1 }), { url });

test('the own API gets the token and its version from every fetch, the version alone when signed out', () => {
  record(`${base}/api/pets.json`).fetch();
  expect(sent.url).toBe(`${base}/api/pets.json?access_token=tok&version=3.8`);

  localStorage.clear();
  record(`${base}/api/pets.json`).fetch();
  expect(sent.url).toBe(`${base}/api/pets.json?version=3.8`);
});

test('a save keeps its body, a delete carries the token in a form', () => {
  record(`${base}/api/pets/1.json?access_token=tok`).save();
  expect(sent).toMatchObject({
    url: `${base}/api/pets/1.json?access_token=tok&version=3.8`,
    body: '{"id":1}',
  });

  record(`${base}/api/pets/1.json`).destroy();
  expect(sent).toMatchObject({ url: `${base}/api/pets/1.json`, method: 'DELETE', body: 'access_token=tok' });
});

test('a direct post gets only the version', () => {
  $.post(`${base}/api/users.json`, { email: 'a@b.c' });
  expect(sent).toMatchObject({ url: `${base}/api/users.json?version=3.8`, body: 'email=a%40b.c' });
});

test('the other services get JSON headers, and their credentials only where they belong', () => {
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
