import { expect, test } from 'vitest';
import { NoAds, Routes } from '@/screens';
import slotData from '@/shared/data/citrusAdsSlotData.json';
import { CitrusAdsModel } from './CitrusAdsModel';

test('every page that may have banners says which slots it has', () => {
  const known = slotData.pageTypes.flatMap(({ pages }) => pages);
  const missing = Routes.filter(
    (name) => !known.includes(name) && !NoAds.some((path) => `/${name}/`.includes(path)),
  );
  expect(missing).toEqual([]);
});

test.each([
  ['question', 'health', 'health-top'],
  ['feed', 'myfeed', 'myfeed-top'],
  ['question', undefined, undefined],
  ['question', 'no-such-category', undefined],
  ['question/payment', 'profile', undefined],
])('the slots of %s about %s', (page, category, top) => {
  expect(new CitrusAdsModel().getSlots(page, category).top).toBe(top);
});
