import { expect, test } from 'vitest';
import { UrlManager } from './UrlManager';

test.each([
  ['?id=12&question=dog+food', { id: '12', question: 'dog food' }],
  ['a&b=1', { 'a&b': '1' }],
  ['q=100%&n=%41', { q: '100%', n: 'A' }],
  ['', {}],
])('the query "%s" has the parameters %o', (query, params) => {
  expect(UrlManager.getQueryParams(query)).toEqual(params);
});

test.each([
  ['/login/?flow=membership', true],
  ['/login/?flow=Membership', false],
  ['/login/', false],
  [undefined, false],
])('the address %s is in the membership flow: %s', (address, isInFlow) => {
  expect(UrlManager.isInFlow(address, 'membership')).toBe(isInFlow);
});

test.each([
  [{ page: 2, page_size: 8, search: undefined, type: ['dry', 'wet'] }, 'page=2&page_size=8&type=dry,wet'],
  [{ search: 'salt & pepper', 'a b': '1' }, 'search=salt%20%26%20pepper&a%20b=1'],
  [{ none: [], map: { a: 1 }, zero: 0, empty: '' }, ''],
])('the parameters %o become the query "%s"', (params, query) => {
  expect(UrlManager.addParamsToUrl('/products/', params)).toBe(`/products/?${query}`);
});
