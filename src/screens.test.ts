import _ from 'underscore';
import { afterEach, expect, test, vi } from 'vitest';
import { pageModules } from '@/navigation/pageModules';

/** The page table as a deployment has it that has every page. */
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

test('every line names one page, and a module that is there', async () => {
  const { Routes, Pages } = await withAllToggles();
  expect(Routes.filter((name, index) => Routes.indexOf(name) !== index)).toEqual([]);
  const missing = Pages.filter((id) => !pageModules[`/src/${id}.ts`]);
  expect(missing, 'not there, or named without "Page" at the end').toEqual([]);
});

test('a toggle brings its pages', async () => {
  expect((await import('./screens')).Routes).not.toContain('shop/cart');
  const { Routes, frontPage } = await withAllToggles();
  expect(Routes).toContain('shop/cart');
  expect(frontPage).toBe('home');
});
