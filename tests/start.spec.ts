import type { Page } from '@playwright/test';
import { expect, test } from './support/app';
import { fillLogin, people } from './support/signIn';

const press = (page: Page) => page.getByRole('button', { name: 'Try again' }).click();
/** Simulates that the visitor goes back to this page, and that the browser has kept it in memory. */
const comeBack = (page: Page) =>
  page.evaluate(() => void dispatchEvent(new PageTransitionEvent('pageshow', { persisted: true })));

for (const [what, file, startAgain] of [
  ['a visitor can try again when the script', '**/assets/index-*.js', press],
  ['a visitor can try again when the first page', '**/assets/LoginPage-*.js', press],
  ['the app starts when a visitor goes back to a page whose script', '**/assets/index-*.js', comeBack],
] as const) {
  test(`${what} failed to load`, async ({ page }) => {
    await page.route(file, (route) => route.fulfill({ status: 500 }));
    await page.goto('/login/');
    await expect(page.getByRole('alert')).toContainText("Brindlo couldn't load");
    await page.unroute(file);
    await startAgain(page);
    await expect(page.getByRole('button', { name: 'Log in' })).toBeVisible();
  });
}

test('a person whose browser blocks cookies and site data sees a warning, but can log in', async ({
  page,
}) => {
  await page.addInitScript(() => {
    const get = () => {
      throw new DOMException('Access is denied', 'SecurityError');
    };
    for (const name of ['localStorage', 'sessionStorage']) Object.defineProperty(window, name, { get });
    Object.defineProperty(document, 'cookie', { get: () => '', set: () => {} });
  });
  await page.goto('/login/');
  await expect(page.getByRole('alert')).toContainText('blocks cookies and site data');
  await fillLogin(page, people.emma);
  await expect(page).toHaveURL('/educational-center/questions/');
  await page.getByRole('banner').getByRole('button', { name: 'account' }).click();
  await expect(page.getByRole('banner').getByRole('button', { name: 'Log out' })).toBeVisible();
});

test('links, the login and the chat work when the storage of the browser is full', async ({
  page,
  world,
}) => {
  await page.addInitScript(() => {
    if (window !== top) return;
    const storages = [localStorage, sessionStorage];
    window.addEventListener('fill', () => {
      for (const storage of storages) {
        for (let size = 2 ** 22; size >= 1; size /= 2) {
          try {
            while (true) storage.setItem(`photo ${Math.random()}`, 'x'.repeat(size));
          } catch {
            // There is no room for a text of this size. The next one is half as long.
          }
        }
      }
    });
    window.dispatchEvent(new Event('fill'));
  });
  const fill = () => page.evaluate(() => window.dispatchEvent(new Event('fill')));
  await page.goto('/register/');
  await page.getByRole('link', { name: 'I already have an account' }).click();
  await fillLogin(page, people.emma);
  await expect(page).toHaveURL('/educational-center/questions/');
  await fill();
  const header = page.getByRole('banner');
  await header.getByRole('button', { name: 'account' }).click();
  await header.getByRole('link', { name: 'Consultations' }).click();
  await page.getByRole('link', { name: 'with Hannah Lindqvist' }).first().click();
  await fill();
  const field = page.getByLabel('Type a message');
  await field.fill('He is drinking again');
  await field.press('Enter');
  const { consultations } = world;
  await expect
    .poll(() => JSON.stringify(consultations.messagesOf(consultations.find(401)!)))
    .toContain('He is drinking again');
});

test('an error in one step of the start is logged, and the app still starts', async ({ page, world }) => {
  await page.addInitScript(() => {
    globalThis.FB = {
      init: () => {
        throw new Error('Blocked');
      },
      login: () => {},
    };
  });
  await page.goto('/login/');
  await expect(page.getByRole('button', { name: 'Log in' })).toBeVisible();
  await expect.poll(() => world.logs).toMatchObject([{ exception: { message: 'Blocked' } }]);
});

/** The files for Markdown texts. They load when the browser is idle, so they don't count for the size of a page. */
const converter = /MarkdownManager|purify/;

/** Returns the size of the loaded files in kB: compressed scripts and styles, and all data from the network. */
const loadedSizes = (page: Page) =>
  page.evaluate((later) => {
    const sizes = { js: 0, css: 0, transferred: 0 };
    for (const file of performance.getEntries() as PerformanceResourceTiming[]) {
      if (later.test(file.name)) continue;
      const [, kind] = /\.(js|css)$/.exec(file.name) ?? [];
      if (kind) sizes[kind as 'js' | 'css'] += file.encodedBodySize / 1000;
      sizes.transferred += (file.transferSize ?? 0) / 1000;
    }
    return sizes;
  }, converter);

for (const address of ['/', '/login/', '/about/', '/question/new/']) {
  test(`a first visit to ${address} loads less than 170 kB, and a second one less than 15 kB`, async ({
    page,
  }) => {
    const lastFile = page.waitForEvent('requestfinished', (request) => converter.test(request.url()));
    await page.goto(address);
    await expect(page.locator('[data-role="page"].center')).toBeVisible();
    await lastFile;
    await page.waitForLoadState('networkidle');
    const first = await loadedSizes(page);
    expect(first.js).toBeGreaterThan(0);
    expect(first.js).toBeLessThan(115);
    expect(first.transferred).toBeLessThan(170);
    expect(first.css).toBeLessThan(40);

    await page.goto(address);
    await page.waitForLoadState('networkidle');
    expect((await loadedSizes(page)).transferred).toBeLessThan(15);
  });
}
