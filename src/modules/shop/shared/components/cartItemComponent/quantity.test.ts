import { expect, test } from 'vitest';
import { quantityIn } from './quantity';

test.each([
  ['3', 3],
  ['0', 1],
  ['-2', 1],
  ['2.7', 2],
  ['007', 7],
  ['1e3', 13],
  ['.5', undefined],
  ['', undefined],
])('the typed text "%s" means the quantity %s', (text, quantity) => expect(quantityIn(text)).toBe(quantity));
