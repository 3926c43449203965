import { afterEach, expect, test } from 'vitest';
import { type Food, KibblewiseProductModel } from './KibblewiseProductModel';

afterEach(() => sessionStorage.clear());

const recommend = (high: number) =>
  sessionStorage.setItem('petHealthyInfo', JSON.stringify({ recommended_kcals_per_day_range: { high } }));

test.each<[number, Partial<Food>, string[]]>([
  [1000, { calorie_per_cup: 400, weight: 30, weight_uom: 'LB', guest_price: 59.99 }, ['2.5', '24.0', '2.50']],
  [350, { weight: 64, weight_uom: 'OZ' }, ['1.0', '8.0', '3.75']],
  [700, {}, ['2.0', '22.0', '1.36']],
  [620, { calorie_per_cup: 380, weight: 15, weight_uom: 'LBS', guest_price: 42.5 }, ['1.6', '18.8', '2.26']],
  [0, { weight: 15, weight_uom: 'LB', guest_price: 42.5 }, ['', '', '']],
])('for %d calories a day, the food %j has these cups, days and dollars: %j', (calories, food, expected) => {
  recommend(calories);
  const { cupsPerDay, daysPerBag, pricePerDay } = new KibblewiseProductModel(food as Food).toJSON();
  expect([cupsPerDay, daysPerBag, pricePerDay]).toEqual(expected);
});

test.each([
  [{ id: 70, variants: { values: [{ variant_id: 76 }, { variant_id: 77, default: true }] } }, 77],
  [{ id: 70, variants: [{ variant_id: 76 }, { variant_id: 78 }] }, 76],
  [{ id: 77, variants: [{ variant_id: 77 }] }, '81'],
  [{ id: 70, variants: [] }, '81'],
])('the food %j has the id %s in the shop', (food, id) => {
  expect(new KibblewiseProductModel({ sku: '81', ...food } as Food).getChildId()).toBe(id);
});
