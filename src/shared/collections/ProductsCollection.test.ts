/*
 * Checks the shop lists without sending a request: addresses are read from `url()`, and records
 * are put in with `set`.
 */
import { expect, test } from 'vitest';
import { config } from '@/config';
import { BrandCollection } from '@/modules/shop/shared/collections/BrandCollection';
import { CategoriesCollection } from './CategoriesCollection';
import { ProductsCollection } from './ProductsCollection';

// In the second case `query` repeats `id` and `page`. Both are dropped there because the options
// supply them, so 7 appears only as `category_csv` and the page only once.
test.each([
  [new ProductsCollection({ on_homepage: 1 }), 'products/?page=1&on_homepage=1&limit=12'],
  [
    new ProductsCollection({ id: '7', page: 3, query: { sort: 'price', id: '7', url_slug: 'Dog', page: 3 } }),
    'products/?page=3&category_csv=7&sort=price&limit=12',
  ],
  [
    new ProductsCollection({ query: { keyword: 'salt & sand' } }),
    'products/?page=1&keyword=salt%20%26%20sand&limit=12',
  ],
  [new CategoriesCollection({ parentId: 4, on_homepage: 1 }), 'categories/?parent=4&on_homepage=1'],
  [new CategoriesCollection({ on_homepage: 1 }), 'categories/?on_homepage=1'],
  [new CategoriesCollection(), 'categories/'],
  [new BrandCollection(), 'brands/?page=1'],
  [new BrandCollection({ on_homepage: true, limit: -1 }), 'brands/?page=1&on_homepage=1&limit=-1'],
])('the address of a catalog list contains its options (%#)', (list, address) => {
  expect(list.url()).toBe(`${config.urls.ecommerceBase}/catalog/${address}`);
});

test('a product is found by its own number first, then by the number of a variant', () => {
  const family = (id: number) => ({ labels: ['Size'], values: [{ variant_id: id, values: { Size: 'S' } }] });
  const products = new ProductsCollection();
  products.set([
    { id: 1, sku: 11111, variants: family(33333) },
    { id: 2, sku: 22222, variants: family(11111) },
    { id: 3, sku: 44444, variants: family(33333) },
    { id: 4, sku: 55555, variants: family(66666).values },
  ]);
  // 11111 is the SKU of product 1 and a variant of product 2: the own SKU wins. 33333 is a variant
  // of 1 and 3: the last match counts. 66666 stands in a plain array, which the search skips.
  const found = ['11111', 33333, '66666', 99999].map((sku) => products.getBySku(sku)?.id);
  expect(found).toEqual([1, 3, undefined, undefined]);
});

test('there are no filters when no product was found', () => {
  const products = new ProductsCollection();
  // `facets` is filled in `parse`, so `parse: true` is needed. The total of 0 gives false although
  // the answer has a `facets` object.
  products.set({ results: [], total: 0, facets: { brands: [] } } as never, { parse: true });
  expect(products.facets).toBe(false);
});

test('brands are grouped by their first letter or digit, in upper or lower case; other brands are left out', () => {
  const brands = new BrandCollection();
  // The digit puts `7 Seas` in the first group, ahead of `A`.
  brands.set(['b', 'A', '7 Seas', '#1 Dog', 'zoo', ''].map((name, id) => ({ id, name })));
  const groups = brands.groupByInitials().map(({ title, list }) => [title, ...list.map(({ name }) => name)]);
  expect(groups).toEqual([['A-D', '7 Seas', 'A', 'b'], ['E-K'], ['L-O'], ['P-S'], ['T-Z', 'zoo']]);
});
