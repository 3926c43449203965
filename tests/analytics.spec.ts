import type { World } from '../services/world.ts';
import { expect, test } from './support/app';
import { fillLogin, people } from './support/signIn';

/** Returns the addresses of all page views that the app has reported, in order. */
const pageViews = (world: World) =>
  world
    .calls('POST /-/analytics')
    .map(({ body }) => body)
    .filter(({ type, page }) => type === 'pageview' && page)
    .map(({ page }) => page);

test('each page that is shown counts as one page view, also after going back', async ({ page, world }) => {
  await page.goto('/login/?from=mail');
  await page.getByRole('link', { name: /forgot/i }).click();
  await expect(page).toHaveURL(/forgot-password/);
  await expect.poll(() => pageViews(world)).toEqual(['/login/?from=mail', '/forgot-password/']);
  await page.goBack();
  await expect
    .poll(() => pageViews(world))
    .toEqual(['/login/?from=mail', '/forgot-password/', '/login/?from=mail']);
});

test('analytics receives the id of an owner only after the login', async ({ page, world }) => {
  await page.goto('/settings/');
  await page.getByRole('link', { name: 'I already have an account' }).click();
  await fillLogin(page, people.emma);
  await expect(page).toHaveURL('/settings/');
  await expect
    .poll(() => world.calls('POST /-/analytics').at(-1)?.body)
    .toMatchObject({ '&uid': String(people.emma.id) });
  expect(world.calls('POST /-/analytics')[0]!.body).not.toHaveProperty('&uid');
});

test('the fraud detection receives page views only while it is switched on', async ({
  page,
  world,
  services,
}) => {
  const commands = () => world.calls('POST /-/analytics/beacon').map(({ body }) => body.command);
  await page.goto('/login/');
  await expect.poll(() => pageViews(world)).toHaveLength(1);
  expect(commands()).toEqual([]);

  services.settings = { SIFT_SCIENCE: 'true', NATIVE_GA: 'false' };
  await page.reload();
  await expect.poll(() => commands().sort()).toEqual(['_setSessionId', '_setUserId', '_trackPageview']);
  expect(pageViews(world)).toHaveLength(1);
});
