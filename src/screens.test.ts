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

test('layout lists name paths', async () => {
  const screens = await read();
  expect(screens.Landings).toHaveLength(18);
  expect(screens.HasHeaders).toHaveLength(21);
  expect(screens.HasFooters).toHaveLength(23);
  expect(screens.NoAds).toHaveLength(23);
  expect(screens.HasFreeShippingBannerPages).toEqual([]);
  expect([...screens.FloatingPages].sort()).toEqual([
    '/become-a-house-call-veterinarian/',
    '/login/',
    '/register/',
    '/thanks-for-subscribing/',
  ]);
  expect(screens.Landings).toContain('/');
});

test('a toggle brings its pages', async () => {
  expect((await read()).Routes).not.toContain('shop/cart');
  const { Routes, Pages, frontPage } = await withToggles({ SHOP: true, SERVICES: true });
  expect(Pages[Routes.indexOf('shop/cart')]).toBe('modules/shop/cart/CartPage');
  expect(Routes).toContain('services/grooming');
  expect(frontPage).toBe('home');
});
