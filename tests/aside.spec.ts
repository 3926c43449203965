import type { Page } from '@playwright/test';
import { expect, test } from './support/app';
import { people, signIn } from './support/signIn';

/** An address that doesn't exist. The error page shows the aside, and is long enough to test how the aside scrolls. */
const somePage = '/no-such-page/';
const aside = (page: Page) => page.getByRole('complementary');

test('a visitor opens the app store and an article from the aside', async ({ page, context, world }) => {
  await context.route('https://apps.example/**', (route) => route.fulfill({ body: 'The store' }));
  await page.goto(somePage);
  await expect(aside(page).getByRole('link', { name: 'Try it now!' })).toBeVisible();

  const store = page.waitForEvent('popup');
  await aside(page).getByRole('link', { name: 'App Store' }).click();
  await expect(await store).toHaveURL(/apps\.example\/ios/);
  await expect.poll(() => JSON.stringify(world.calls('POST /-/analytics'))).toContain('app-download');

  await aside(page).getByRole('link', { name: '10 Warning Signs' }).click();
  await expect(page).toHaveURL('/article/top-10-warning-signs-that-require-a-veterinary-visit/');
});

test('an expert sees the address of the experts’ support in the aside, and no calculator', async ({
  page,
  world,
}) => {
  await signIn(page, world, people.hannah);
  await page.goto(somePage);
  await expect(aside(page).getByRole('link', { name: 'experts’ support' })).toHaveAttribute(
    'href',
    /^mailto:support@.+\?subject=Brindlo%20experts%20support$/,
  );
  await expect(aside(page).getByText('Calculator')).toHaveCount(0);
});

test('an aside that is taller than the window scrolls with the page until its end or start shows', async ({
  page,
}) => {
  await page.setViewportSize({ width: 1280, height: 600 });
  await page.goto(somePage);
  await expect(page.getByRole('heading', { name: 'Answered by our experts' })).toBeVisible();
  const scrollTo = (position: number) => page.evaluate((y) => window.scrollTo(0, y), position);
  const endsAt = async () => {
    const { y, height } = (await aside(page).boundingBox())!;
    return Math.round(y + height);
  };
  const start = await endsAt();

  await scrollTo(300);
  await expect.poll(endsAt).toBe(start - 300);
  for (const position of [1200, 1350]) {
    await scrollTo(position);
    await expect.poll(endsAt).toBe(600);
  }
  await scrollTo(1250);
  await expect.poll(endsAt).toBe(700);
  await scrollTo(200);
  await expect(aside(page).getByRole('link', { name: 'Try it now!' })).toBeInViewport({ ratio: 1 });
});

test('a tablet shows the aside only when it is held sideways', async ({ page }) => {
  await page.setViewportSize({ width: 820, height: 1180 });
  await page.goto(somePage);
  await expect(page.getByRole('heading', { name: 'find this page' })).toBeVisible();
  await expect(aside(page)).toBeHidden();
  await page.setViewportSize({ width: 1180, height: 820 });
  await expect(aside(page).getByRole('link', { name: 'Try it now!' })).toBeVisible();
});
