import { expect, test, vi } from 'vitest';
import * as api from '@/lib/api';
import { Product } from './product';

const variants = (...ids: (number | string)[]) =>
  ids.map((variant_id, place) => ({ variant_id, default: place === 1, values: { Weight: `${place} LB` } }));

test.each([
  ['a product without variants', { id: 5, variants: [] }, 5, false],
  ['a parent', { id: 5, variants: { labels: ['Weight'], values: variants(6, 7) } }, 7, true],
  ['a parent without a default variant', { id: 5, variants: variants(6) }, 6, true],
  ['a variant', { id: 6, variants: variants(6, 7) }, 6, false],
  ['a parent whose variants have text ids', { id: 6, variants: variants('6', '7') }, '7', true],
  ['a product whose `variants` is null', { id: 5, variants: null }, 5, false],
])('returns the id that customers can buy for %s', (_kind, record, child, isParent) => {
  const product = new Product(record);
  expect(product.getChildId()).toBe(child);
  expect(product.isParent()).toBe(isParent);
});

test.each([
  [{ item_quantity: 0 }, 0, true],
  [{ item_quantity: '3' }, undefined, false],
  [{}, undefined, false],
])('reads the stock from the response %j', async (answer, stock, isKnown) => {
  const get = vi.spyOn(api, 'get').mockResolvedValue(answer as never);
  const product = new Product({ id: 5, variants: variants(6, 7) });
  await product.checkStock();
  expect(get.mock.lastCall?.[0]).toMatch(/\/catalog\/inventory\/7$/);
  expect(product.attributes).toMatchObject({ hasVerifiedStock: isKnown });
  expect(product.get('stock')).toBe(stock);
});
