import { expect, test } from 'vitest';
import { parseParams } from './pageParams';

test.each([
  ['id=007', { id: '007' }],
  ['id=a%20b', { id: 'a%20b' }],
  ['page=007', { page: 7 }],
  ['page=0', { page: '0' }],
  ['page=0x10', { page: 16 }],
  ['q=%31', { q: '1' }],
  ['question=dog+food&query=dog+food', { question: 'dog food', query: 'dog+food' }],
  ['a=b=c', { a: 'b' }],
  ['a=1&amp;b=&a=2', { a: 2, b: '' }],
  ['query=007', { query: '007' }],
  ['hash=0012&autoLogin=1e5', { hash: '0012', autoLogin: '1e5' }],
  ['broken=100%&next=1', { broken: '100%', next: 1 }],
  ['', {}],
])('the query "%s" has the parameters %j', (query, params) => {
  expect(parseParams(query)).toEqual(params);
});
