/*
 * Replaces `fetch` and reads the reports from the bodies of its calls, in the order in which they
 * were sent. Reports go out only with the `NATIVE_GA` toggle on. The calls are cleared before each
 * test, but the tracker isn't created anew: `init` runs only in the first test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Model } from '@/lib/framework';
import { AnalyticsManager } from './AnalyticsManager';

const post = vi.fn(async (_address: string, _request: { body: string }) => new Response());
/** Returns the reports that were sent since the test began. */
const hits = () => post.mock.calls.map(([, { body }]) => JSON.parse(body));

beforeEach(() => {
  post.mockClear();
  vi.stubGlobal('fetch', post);
});

test('a page view contains the platform, and after the sign-in also the id of the account', () => {
  AnalyticsManager.init();
  AnalyticsManager.changePage('/about/');
  localStorage.setItem('user', '{"id":101}');
  // The account is stored after the first page view, so that this report still lacks the id.
  AnalyticsManager.setUserId();
  AnalyticsManager.changePage('/settings/');
  const [visitor, owner] = hits();
  expect(visitor).toMatchObject({ type: 'pageview', page: '/about/', dimension1: 'web' });
  expect(visitor).not.toHaveProperty('&uid');
  expect(owner).toMatchObject({ '&uid': '101', dimension1: 'web' });
});

test('secrets in addresses are never sent, neither in a page view nor in an event', () => {
  AnalyticsManager.changePage('/login/?hash=s3cret&from=mail&autoLogin=s3cret#access_token=s3cret');
  AnalyticsManager.event('link', 'click', 'https://brindlo.test/?access_token=s3cret');
  expect(hits()[0].page).toContain('from=mail');
  expect(JSON.stringify(hits())).not.toContain('s3cret');
});

test('a page view needs an address, an event may have an empty label, and a value is sent only with a label', () => {
  // The empty address sends nothing, so four calls give three reports. The 3 is dropped because
  // its label is undefined.
  AnalyticsManager.changePage('');
  AnalyticsManager.event('promotion', 'click');
  AnalyticsManager.event('promotion', 'click', '');
  AnalyticsManager.event('promotion', 'click', undefined, 3);
  expect(hits().map(({ label, value }) => [label, value])).toEqual([
    [undefined, undefined],
    ['', undefined],
    [undefined, undefined],
  ]);
});

const dental = { name: 'Dental', parent: { name: 'Health' } };
/**
 * Outer spaces are trimmed and the first space inside a keyword becomes a hyphen, so "indoor cat
 * care" becomes "indoor-cat care".
 */
const keywords = [{ keyword: ' flea control ' }, { keyword: 'indoor cat care' }];

test.each([
  ['a subcategory', { category: dental, keywords }, ['Health', 'Dental', 'flea-control indoor-cat care']],
  ['a category', { category: { name: 'Health' }, keywords: [] }, ['Health', null, '']],
  ['nothing', {}, [null, null, '']],
])('category and keywords of content with %s', (_kind, content, [dimension2, dimension3, dimension4]) => {
  AnalyticsManager.trackCategorySubcategoryKeywords(new Model(content));
  // Missing categories must be sent as `null`, because JSON leaves out fields that are undefined.
  expect(hits()).toEqual([expect.objectContaining({ dimension2, dimension3, dimension4 })]);
  expect(hits()[0]).not.toHaveProperty('page');
});
