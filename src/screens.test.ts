import { afterEach, expect, test, vi } from 'vitest';

const read = () => import('./screens');

/** The page table as a deployment with other toggles has it. */
async function withToggles(toggles: Record<string, boolean>) {
  vi.resetModules();
  vi.doMock('@/config', async (original) => {
    const { config } = await original<typeof import('@/config')>();
    return { config: { ...config, toggleConfig: { ...config.toggleConfig, ...toggles } } };
  });
  return read();
}

afterEach(() => vi.doUnmock('@/config'));

test('the page table names 134 pages, three of them in two groups', async () => {
  const { Routes, Pages, PrivatedPages, LandingPages } = await read();
  expect([Routes.length, new Set(Routes).size, new Set(Pages).size]).toEqual([137, 134, 111]);
  expect([PrivatedPages.length, new Set(PrivatedPages).size, LandingPages.length]).toEqual([55, 54, 17]);
  const repeated = Routes.filter((name, index) => Routes.indexOf(name) !== index);
  expect(repeated.sort()).toEqual(['expert/profile', 'expert/register', 'pet/medicalhistory']);
  for (const name of repeated) {
    expect(Pages[Routes.indexOf(name)]).toBe(Pages[Routes.lastIndexOf(name)]);
  }
});

test('every page that is written can be loaded', async () => {
  const { Pages } = await read();
  const { pageModules } = await import('@/navigation/pageModules');
  const files = Object.keys(import.meta.glob('/src/{modules,pages}/**/*.ts'));
  const written = Pages.map((id) => `/src/${id}.ts`).filter((file) => files.includes(file));
  expect(written).toContain('/src/modules/login/LoginPage.ts');
  expect(written.filter((file) => !pageModules[file])).toEqual([]);
});

test('a toggle brings its pages', async () => {
  expect((await read()).Routes).not.toContain('shop/cart');
  const { Routes, Pages, frontPage } = await withToggles({ SHOP: true, SERVICES: true });
  expect(Pages[Routes.indexOf('shop/cart')]).toBe('modules/shop/cart/CartPage');
  expect(Routes).toContain('services/grooming');
  expect(frontPage).toBe('home');
});
