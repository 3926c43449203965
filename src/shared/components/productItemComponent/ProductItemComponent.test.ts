/*
 * Renders single tiles from small product records and checks the resulting markup.
 */
import { expect, test } from 'vitest';
import { Product } from '@/models/product';
import { ProductItemComponent } from './ProductItemComponent';

// `render` reads this global for a product without a picture, as in most cases here, so it must
// exist before the first `draw`.
globalThis.PLACEHOLDER_IMAGE = 'placeholder.png';
const draw = (record: object) =>
  new ProductItemComponent({ model: new Product({ id: 5, slug: 'bed', name: 'Bed', ...record }) }).render()
    .$el;

// Prices arrive as numbers or strings. Without a member price the comparison with the guest price
// is false, so only the dash appears.
test.each([
  [{ member_price: 12.5, guest_price: '15' }, '$ 12.50 Regular price$ 15.00'],
  [{ member_price: '9.5', guest_price: 10 }, '$ 9.50 Regular price$ 10.00'],
  [{ member_price: 15, guest_price: 15 }, '$ 15.00'],
  [{ guest_price: 15 }, '$ -'],
  [{ member_price: 12, status: 'In-Store' }, 'In Store Only'],
])('the price of %o', (record, price) => {
  expect(draw(record).find('.product__price').text()).toBe(price);
});

test('the brand is highlighted in the name, and markup in the name is shown as text', () => {
  // The dot and plus must match literally. As a bare pattern, `A.C` would also match `AxC`, which
  // the last check rules out.
  const tile = draw({ name: 'A.C+ME <b>dog</b> bed', brand_name: 'a.c+Me' });
  expect(tile.find('.product__brand').text()).toBe('a.c+Me');
  expect(tile.find('h3').text()).toBe('a.c+Me <b>dog</b> bed');
  expect(draw({ name: 'AxC bed', brand_name: 'A.C' }).find('.product__brand')).toHaveLength(0);
});

test('a product without a picture of its own shows the first of its gallery, or else a placeholder', () => {
  const source = (record: object) => draw(record).find('img').attr('src');
  expect(source({ images: [{ url_thumbnail: 'a.jpg' }] })).toBe('a.jpg?$QV_PLP_Thumbnail$');
  expect(source({})).toBe('placeholder.png');
});

test('only a product with a rating has stars, and the tile of a product with variants opens a variant', () => {
  // A `rating` of true isn't a number, so it counts as 0 stars.
  expect(draw({ rating: true }).find('.stars')).toHaveLength(0);
  const tile = draw({ rating: 4, variants: [{ variant_id: 8, values: {} }] });
  expect(tile.find('.stars .active')).toHaveLength(4);
  expect(tile.find('a').attr('href')).toBe('/shop/product/bed/8/');
});
