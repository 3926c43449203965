import { expect, test } from 'vitest';
import { Product } from '@/models/product';
import { ProductItemComponent } from './ProductItemComponent';

globalThis.PLACEHOLDER_IMAGE = 'placeholder.png';
const draw = (record: object) =>
  new ProductItemComponent({ model: new Product({ id: 5, slug: 'bed', name: 'Bed', ...record }) }).render()
    .$el;

test.each([
  [{ member_price: 12.5, guest_price: '15' }, '$ 12.50 Regular price$ 15.00'],
  [{ member_price: '9.5', guest_price: 10 }, '$ 9.50 Regular price$ 10.00'],
  [{ member_price: 15, guest_price: 15 }, '$ 15.00'],
  [{ guest_price: 15 }, '$ -'],
  [{ member_price: 12, status: 'In-Store' }, 'In Store Only'],
])('the price of %o', (record, price) => {
  expect(draw(record).find('.product__price').text()).toBe(price);
});

test('the brand is marked inside the name, and both stay text', () => {
  const tile = draw({ name: 'A.C+ME <b>dog</b> bed', brand_name: 'a.c+Me' });
  expect(tile.find('.product__brand').text()).toBe('a.c+Me');
  expect(tile.find('h3').text()).toBe('a.c+Me <b>dog</b> bed');
  expect(draw({ name: 'AxC bed', brand_name: 'A.C' }).find('.product__brand')).toHaveLength(0);
});

test('its own picture, else the first of the gallery, else the placeholder', () => {
  const source = (record: object) => draw(record).find('img').attr('src');
  expect(source({ images: [{ url_thumbnail: 'a.jpg' }] })).toBe('a.jpg?$QV_PLP_Thumbnail$');
  expect(source({})).toBe('placeholder.png');
});

test('stars only where the product has some; a family leads to the child that stands for it', () => {
  expect(draw({ rating: true }).find('.stars')).toHaveLength(0);
  const tile = draw({ rating: 4, variants: [{ variant_id: 8, values: {} }] });
  expect(tile.find('.stars .active')).toHaveLength(4);
  expect(tile.find('a').attr('href')).toBe('/shop/product/bed/8/');
});
