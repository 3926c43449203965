import { expect, test } from 'vitest';
import { Routes } from '@/screens';
import slotData from '@/shared/data/citrusAdsSlotData.json';
import { CitrusAdsModel } from './CitrusAdsModel';

test('the data of the ad slots contains only pages that exist', () => {
  const booked = slotData.pageTypes.flatMap(({ pages }) => pages);
  expect(booked.filter((name) => !Routes.includes(name))).toEqual([]);
});

test.each([
  ['question', 'health', 'health-top'],
  ['feed', 'myfeed', 'myfeed-top'],
  ['question', undefined, undefined],
  ['question', 'no-such-category', undefined],
  ['question/payment', 'profile', undefined],
])('the ad slots of the page %s with the category %s', (page, category, top) => {
  expect(new CitrusAdsModel().getSlots(page, category).top).toBe(top);
});
