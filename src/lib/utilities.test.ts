import { expect, test, vi } from 'vitest';
import {
  ellipses,
  format,
  formatAutoDeliveryOption,
  get,
  isSelectedAutoDelivery,
  isValidZipCode,
  toFixed,
  uuid,
} from './utilities';

test.each([
  ['labels.length', { labels: [1, 2, 3] }, 3],
  ['labels.1', { labels: ['a', 'b'] }, 'b'],
  ['pet.breed', { pet: { breed: null } }, null],
  ['pet.breed.name', { pet: { breed: null } }, 'none'],
  ['toString', {}, 'none'],
  ['', { a: 1 }, 'none'],
  ['a', undefined, 'none'],
])('get %s of %o gives %s', (path, record, found) => {
  expect(get(path, record, false, 'none')).toBe(found);
});

test('the console shows a warning when a mandatory member is missing', () => {
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  expect(get('a.b', {}, true, 0)).toBe(0);
  expect(warn).toHaveBeenCalledWith('Missing property: {"path":["a","b"]}');
});

test.each([
  [[2.5], '2.50'],
  [[2.5, 0], '2.50'],
  [['3.14159', 3], '3.142'],
  [['free', 2, 0], '0.00'],
  [[null, 1, '7'], '7.0'],
  [[Number.NaN], 'NaN'],
] as const)('toFixed of %j is %s', (args, text) => {
  expect(toFixed(...(args as [unknown]))).toBe(text);
});

test.each([
  ['94107', 'US', true],
  ['94107-1234', 'US', true],
  ['941071234', 'US', true],
  ['94107-', 'US', false],
  ['K1A 0B1', 'CA', true],
  ['k1a 0b1', 'CA', false],
  ['', 'ES', true],
  ['SW1A 1AA', 'GB', true],
  ['SW1A  1AA', 'GB', false],
])('the postal code "%s" is valid in %s: %s', (code, country, isValid) => {
  expect(isValidZipCode(code, country)).toBe(isValid);
});

test.each([
  ['A long walk', 20, 'A long walk'],
  ['A long walk home', 13, 'A long...'],
  ['Supercalifragilistic', 10, '...'],
  ['two\nlines', 40, 'two\nlines'],
  ['Notes ------ from the vet', 17, 'Notes  from...'],
  ['anything', 3, '...'],
  ['anything', undefined, 'anything'],
])('"%s", shortened to %s characters, is "%s"', (text, length, short) => {
  expect(ellipses(text, length)).toBe(short);
});

test('numbered placeholders are replaced, also those with two digits', () => {
  expect(format('%1/%2/%10', ...'abcdefghij')).toBe('a/b/j');
  expect(format('%1 and %2', '$&')).toBe('$& and %2');
});

test('delivery intervals have a text and can be compared, and a UUID has the right format', () => {
  expect(formatAutoDeliveryOption({ unit: 'W', value: 1 })).toBe('Every 1 week');
  expect(formatAutoDeliveryOption({ unit: 'days', value: '1' })).toBe('Every 1 days');
  expect(isSelectedAutoDelivery({ unit: 'months', value: 2 }, '2', 'M')).toBe(true);
  expect(uuid()).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
});
