import { expect, test } from './support/app';

for (const [what, file] of [
  ['texts', '**/phrases.json*'],
  ['script', '**/assets/index-*.js'],
  ['first page', '**/assets/LoginPage-*.js'],
]) {
  test(`a start that cannot load its ${what} offers to try again`, async ({ page }) => {
    await page.route(file!, (route) => route.fulfill({ status: 500 }));
    await page.goto('/login/');
    await expect(page.getByRole('alert')).toContainText("Brindlo couldn't load");
    await page.unroute(file!);
    await page.getByRole('button', { name: 'Try again' }).click();
    await expect(page.getByRole('button', { name: 'Log in' })).toBeVisible();
  });
}

test('a browser that keeps its storage closed is told that the app cannot start', async ({ page }) => {
  await page.addInitScript(() => {
    Object.defineProperty(window, 'localStorage', {
      get: () => {
        throw new Error('Access is denied');
      },
    });
  });
  await page.goto('/login/');
  await expect(page.getByRole('alert')).toContainText("Brindlo couldn't load");
  await expect(page.locator('.loading')).toBeHidden();
});

test('a full device says so, and lets people go on', async ({ page }) => {
  await page.addInitScript(() => {
    Storage.prototype.setItem = function (this: Storage) {
      if (this === localStorage) throw new DOMException('Full', 'QuotaExceededError');
    };
  });
  await page.goto('/register/');
  await expect(page.getByRole('alert')).toContainText('save anything on this device');
  await page.getByRole('link', { name: 'I already have an account' }).click();
  await expect(page.getByLabel('Password')).toBeVisible();
});

test('a step of the start that fails stops none of the others', async ({ page, world }) => {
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

for (const address of ['/', '/login/', '/about/', '/question/new/']) {
  test(`a first visit to ${address} loads little`, async ({ page }) => {
    await page.goto(address);
    await expect(page.locator('[data-role="page"].center')).toBeVisible();
    await page.waitForLoadState('networkidle');
    const kilobytes = await page.evaluate(() => {
      const sizes = { js: 0, css: 0 };
      for (const file of performance.getEntriesByType('resource') as PerformanceResourceTiming[]) {
        const [, kind] = /\.(js|css)$/.exec(file.name) ?? [];
        if (kind) sizes[kind as 'js' | 'css'] += file.encodedBodySize / 1000;
      }
      return sizes;
    });
    expect(kilobytes.js).toBeGreaterThan(0);
    expect(kilobytes.js).toBeLessThan(160);
    expect(kilobytes.css).toBeLessThan(40);
  });
}
