import _ from 'underscore';
import { afterEach, expect, test, vi } from 'vitest';
import { pageModules } from '@/navigation/pageModules';

/** Returns `screens.ts` as it is when all toggles are on, so that every page exists. */
async function withAllToggles() {
  vi.resetModules();
  vi.doMock('@/config', async (original) => {
    const { config } = await original<typeof import('@/config')>();
    return { config: { ...config, toggleConfig: _.mapObject(config.toggleConfig, () => true) } };
  });
  return import('./screens');
}

afterEach(() => {
  vi.doUnmock('@/config');
  vi.resetModules();
});

test('every page has a name of its own and a module that exists', async () => {
  const { Routes, Pages } = await withAllToggles();
  expect(Routes.filter((name, index) => Routes.indexOf(name) !== index)).toEqual([]);
  const missing = Pages.filter((id) => !pageModules[`/src/${id}.ts`]);
  expect(missing, 'these modules are missing, or their names don\'t end in "Page"').toEqual([]);
});

test('the shop pages exist, and "home" is the front page, only while the toggle SHOP is on', async () => {
  expect((await import('./screens')).Routes).not.toContain('shop/cart');
  const { Routes, frontPage } = await withAllToggles();
  expect(Routes).toContain('shop/cart');
  expect(frontPage).toBe('home');
});
