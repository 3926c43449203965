import type { World } from '../services/world.ts';
import { expect, test } from './support/app';
import { logIn, people, signIn } from './support/signIn';

const status = 'meta[name="prerender-status-code"]';
const logged = (world: World, category: string) => world.logs.find((record) => record.category === category);

test('a visitor who opens an unknown address can search on the not-found page', async ({ page }) => {
  await page.goto('/no/such/page/');
  await expect(page.getByRole('heading', { name: "We can't find this page" })).toBeVisible();
  await expect(page.locator(status)).toHaveAttribute('content', '404');

  const search = page.getByRole('searchbox', { name: 'Search Brindlo' });
  await search.press('Enter');
  await expect(page.getByRole('alert')).toContainText('Please type at least one search term');
  await search.fill('cats & dogs 100%');
  await search.press('Enter');
  await expect(page).toHaveURL(/\/search\/\?query=cats%20%26%20dogs%20100%25$/);
});

test('a question that is typed on the not-found page is passed on to the question form', async ({ page }) => {
  await page.goto('/nowhere/');
  const question = page.getByPlaceholder("What's going on with your pet?");
  await page.getByRole('button', { name: 'Get your answer' }).click();
  await expect(question).toBeFocused();
  await question.fill('Salt & cats?');
  await expect(page.getByText('488', { exact: true })).toBeVisible();
  await page.getByRole('button', { name: 'Get your answer' }).click();
  await expect(page).toHaveURL(/utm_medium=404-page-widget.*&question=Salt%20%26%20cats%3F$/);
});

test('the profile of an unknown owner is not found', async ({ page, world }) => {
  await signIn(page, world);
  await page.goto('/user/profile/?id=99999');
  await expect(page.getByRole('heading', { name: "We can't find this page" })).toBeVisible();
  await expect(page.locator(status)).toHaveAttribute('content', '404');
  await expect.poll(() => page.evaluate(() => prerenderReady)).toBe(true);
  await expect(page.locator('.loading')).toBeHidden();
});

test('an owner cannot open the consultation of another owner', async ({ page, world }) => {
  await signIn(page, world, people.daniel);
  await page.goto('/consultation/?id=401');
  await expect(page.getByRole('heading', { name: "We can't find this page" })).toBeVisible();
});

test('a page shows an error when the service is down', async ({ page, world }) => {
  world.answer({ call: 'GET /api/users/me/profile', status: 503 });
  await signIn(page, world);
  await page.goto('/settings/');

  await expect(page.getByRole('heading', { name: 'Sorry for the inconvenience' })).toBeVisible();
  await expect(page.getByText('Code: 503 Service Unavailable')).toBeVisible();
  await expect(page.locator(status)).toHaveAttribute('content', '503');
});

test('a page can be loaded again after the connection broke', async ({ page, world }) => {
  world.answer({ call: 'GET /api/users/me/profile', refuse: true });
  await signIn(page, world);
  await page.goto('/settings/');
  await expect(page.getByRole('heading', { name: "This page didn't load" })).toBeVisible();
  world.answerNormally();
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByRole('heading', { name: 'Emma Carter' })).toBeVisible();
});

test('when people go back to a page that had stopped loading, the page loads again', async ({
  page,
  world,
}) => {
  world.answer({ call: 'GET /api/users/me/profile', refuse: true });
  await signIn(page, world);
  await page.goto('/settings/');
  await expect(page.getByRole('heading', { name: "This page didn't load" })).toBeVisible();
  world.answerNormally();
  await page.evaluate(() => dispatchEvent(new PageTransitionEvent('pageshow', { persisted: true })));
  await expect(page.getByRole('heading', { name: 'Emma Carter' })).toBeVisible();
});

for (const list of ['pettypes', '2/breeds']) {
  test(`an owner can load a pet's form again when the list "${list}" is missing`, async ({ page, world }) => {
    world.answer({ call: `GET /api/pets/${list}`, status: 404 });
    await signIn(page, world);
    await page.goto('/pet/profile/edit/?id=301');
    await expect(page.getByRole('heading', { name: "This page didn't load" })).toBeVisible();
    world.answerNormally();
    await page.getByRole('button', { name: 'Try again' }).click();
    await expect(page.getByLabel('Name', { exact: true })).toHaveValue('Biscuit');
  });
}

test('when the service does not respond, the header works, and an error follows after a minute', async ({
  page,
  world,
}) => {
  await page.clock.install();
  world.answer({ call: 'GET /api/users/me/profile', delay: 600_000 });
  await signIn(page, world);
  await page.goto('/settings/');
  await expect(page.locator('.loadingCard')).toBeVisible();
  const account = page.getByRole('banner').getByRole('button', { name: 'account' });
  await account.click();
  await expect(account).toHaveAttribute('aria-expanded', 'true');

  await expect.poll(() => world.calls('GET /api/users/me/profile')).not.toHaveLength(0);
  await page.clock.fastForward('01:00');
  await expect(page.getByRole('heading', { name: "This page didn't load" })).toBeVisible();
  await expect(page.locator('.loadingCard')).toBeHidden();
});

test('a typed question stays when the list of topics fails to load', async ({ page, world }) => {
  world.answer({ call: 'GET /api/specialties', status: 503, delay: 1000 });
  await signIn(page, world);
  const failure = page.waitForResponse(/specialties/);
  await page.goto('/question/new/');
  const question = page.getByRole('textbox').first();
  await question.fill('Why does Biscuit sneeze?');
  await failure;
  await expect(page.locator('.loadingCard')).toBeHidden();
  await expect(question).toHaveValue('Why does Biscuit sneeze?');
});

test('errors are sent to the log without passwords and one-time codes', async ({ page, world }) => {
  await page.goto('/nowhere/?hash=s3cret');
  await page.evaluate(() => {
    setTimeout(() => {
      throw new Error('A paw on the keyboard');
    });
    Logger?.sendLog('Paypal', { step: 2 });
    Logger?.send(new Error(`Blocked at ${location.href}`));
  });
  await expect.poll(() => logged(world, 'BrowserJsException')).toBeTruthy();
  await logIn(page, { email: 'ann@brindlo.test', password: 's3cret' });

  await expect.poll(() => logged(world, 'HTTP Error')).toBeTruthy();
  expect(logged(world, 'HTTP Error')).toMatchObject({
    http: { request: { verb: 'POST', params: { username: '[Filtered]', password: '[Filtered]' } } },
  });
  expect(logged(world, 'BrowserJsException')).toMatchObject({
    exception: { message: 'Uncaught Error: A paw on the keyboard' },
    userData: { user: { id: 'anonymous' } },
  });
  expect(logged(world, 'Paypal')).toMatchObject({ type: 'Log', log: { step: 2 } });
  expect(JSON.stringify(world.logs)).not.toContain('s3cret');
});
