import { expect, test } from 'vitest';
import { sectionsOf } from './sections';

const facets = {
  brands: [
    { id: 1, name: 'Acme', query: 'brand=1' },
    { id: 12, name: 'Bolt', query: 'brand=12' },
  ],
  prices: [{ name: 'Under $50', query: 'span=30,50' }],
};
const chosen = (query: string) =>
  sectionsOf(facets, query).flatMap(({ items }) =>
    items.filter((item) => item.isSelected).map(({ label }) => label),
  );

test('a filter is selected if the address contains its complete value', () => {
  expect(chosen('')).toEqual(['Relevant']);
  expect(chosen('keyword=x&sort=price&direction=desc&span=30%2C50&brand=12')).toEqual([
    'Relevant',
    'Price high to low',
    'Under $50',
    'Bolt',
  ]);
});

test('there are no filters to select when no products were found', () => {
  expect(sectionsOf(false, '').map(({ items }) => items.length)).toEqual([0, 0, 0, 0]);
});
