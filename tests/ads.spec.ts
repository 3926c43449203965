import type { Page } from '@playwright/test';
import { expect, test } from './support/app';
import { signIn } from './support/signIn';

const banners = (page: Page) =>
  page
    .locator('a[target=_blank]')
    .filter({ has: page.getByRole('img', { name: /^(Fernhill|Cloverline):/ }) });
const heading = (page: Page) => page.getByRole('heading', { name: 'Emma Carter' });
const sessionIsKnown = (page: Page) =>
  expect.poll(() => page.evaluate(() => localStorage.getItem('CITRUS_SESSION_ID'))).toBeTruthy();

test('banners are marked as ads and do not move the page, and each view and click is counted once', async ({
  page,
  world,
}) => {
  let letBannersCome = () => {};
  const waiting = new Promise<void>((resolve) => {
    letBannersCome = resolve;
  });
  await page.route('**/ads/prod/banners', async (route) => {
    await waiting;
    await route.continue();
  });
  const asking = page.waitForRequest('**/ads/prod/banners');
  await signIn(page, world);
  await page.goto('/settings/');
  await asking;
  const before = await heading(page).boundingBox();
  letBannersCome();
  await expect(banners(page)).toHaveCount(4);
  expect(await heading(page).boundingBox()).toEqual(before);
  await expect(page.getByText('Sponsored', { exact: true })).toHaveCount(4);

  await sessionIsKnown(page);
  await banners(page).last().scrollIntoViewIfNeeded();
  await banners(page).first().scrollIntoViewIfNeeded();
  const seen = () => world.ads.impressions.map(({ adId }) => adId).sort();
  await expect.poll(seen).toEqual(['cloverline-box', 'cloverline-wide', 'fernhill-wide']);

  const opening = page.waitForEvent('popup');
  await banners(page).last().click();
  const sponsor = await opening;
  await expect(sponsor.getByRole('heading', { name: 'Cloverline' })).toBeVisible();
  expect(await sponsor.evaluate(() => window.opener)).toBeNull();
  const { sessionId } = world.ads.impressions[0]!;
  expect(sessionId).toMatch(/^[\da-f-]{36}$/);
  expect(world.ads.clicks).toEqual([{ adId: 'cloverline-wide', sessionId }]);
});

for (const [trouble, change] of [
  ['fails', { status: 503 }],
  ['sends no banners', { status: 200 }],
  [
    'sends an unsafe link',
    {
      status: 200,
      body: { composeBanners: { top: { desktop: { id: 'x', linkUrl: 'javascript:alert(1)' } } } },
    },
  ],
] as const) {
  test(`when the ad service ${trouble}, the page shows no empty space and no error`, async ({
    page,
    world,
  }) => {
    world.answer({ call: 'POST /ads/prod/banners', ...change });
    await signIn(page, world);
    await page.goto('/settings/');
    await expect(heading(page)).toBeVisible();
    await expect(page.locator('.ad-space')).toHaveCount(0);
    expect(world.calls('POST /ads/prod/banners')).toHaveLength(1);
    await expect(page.getByText('Sponsored', { exact: true })).toHaveCount(0);
    await expect(page.getByRole('alert')).toHaveCount(0);
  });
}

test('a page without ads requests no banners', async ({ page, world }) => {
  await signIn(page, world);
  await page.goto('/settings/');
  await expect(banners(page)).toHaveCount(4);
  await page.evaluate(() => app.navigate('/create-password/'));
  await expect(banners(page)).toHaveCount(0);
  expect(world.calls('POST /ads/prod/banners')).toHaveLength(1);
});

test.describe('on a phone', () => {
  test.use({ viewport: { width: 390, height: 500 }, hasTouch: true });

  test('a page shows a small banner, and its view is counted when the owner scrolls to it', async ({
    page,
    world,
  }) => {
    await signIn(page, world);
    await page.goto('/settings/');
    await expect(banners(page)).toHaveCount(1);
    expect(world.calls('POST /ads/prod/banners')[0]!.body).toMatchObject({
      data: { bannerSlotIds: ['profile-mobile', 'profile-mobile-small'] },
    });
    await sessionIsKnown(page);
    await page.mouse.move(200, 400);
    await page.mouse.wheel(0, 1000);
    await expect.poll(() => world.ads.impressions.map(({ adId }) => adId)).toEqual(['fernhill-small']);
  });
});

test.describe('the shared ad session', () => {
  /**
   * Opens a page of the site `from`, which asks the page `shared-session.html` of the site `session` for the id of the
   * ad session. Returns the answer, or undefined if there is none within half a second.
   */
  async function ask(page: Page, from: string, session: string, type = 'GET_CITRUS_SESSION_ID') {
    await page.goto(`${from}/empty.html`);
    return page.evaluate(
      async ([address, message]) => {
        const frame = Object.assign(document.createElement('iframe'), { src: address });
        const loaded = new Promise((done) => frame.addEventListener('load', done));
        document.body.append(frame);
        await loaded;
        return new Promise<unknown>((answer) => {
          addEventListener('message', ({ data }) => answer(data));
          setTimeout(answer, 500);
          frame.contentWindow!.postMessage({ type: message }, '*');
        });
      },
      [`${session}/shared-session.html`, type] as const,
    );
  }

  test('keeps its id for 90 days, and gives it only to pages of the allowed domain', async ({
    page,
    services,
  }) => {
    const { origin } = services;
    const id = await ask(page, origin, origin);
    expect(id).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
    expect(await ask(page, origin, origin)).toBe(id);
    expect(await ask(page, origin, origin, 'GET_SOMETHING_ELSE')).toBeUndefined();
    expect(await ask(page, origin.replace('localhost', '127.0.0.1'), origin)).toBeUndefined();

    await page.goto(`${origin}/empty.html`);
    await page.clock.setFixedTime(Date.now() + 91 * 24 * 60 * 60 * 1000);
    expect(await ask(page, origin, origin)).not.toBe(id);
  });
});
