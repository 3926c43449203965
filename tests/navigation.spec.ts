import type { Page } from '@playwright/test';
import { expect, test } from './support/app';
import { test as phoneTest } from './support/phone';
import { fillLogin, people } from './support/signIn';

/** Opens another page inside the running app, as a link does. */
const follow = (page: Page, address: string) =>
  page.evaluate((route) => app.navigate(route, { params: { transition: 'slide' } }), address);

/** Starts the app at an address, and waits until its first page is shown. */
async function open(page: Page, address: string): Promise<void> {
  await page.goto(address);
  await expect(shown(page)).toHaveId('page-0');
}

/** The current page. The app keeps the earlier and later pages of the history outside the document. */
const shown = (page: Page) => page.locator('[data-role="page"].center:visible');
const allPages = (page: Page) => page.locator('[data-role="page"]');
const scrolledTo = (page: Page) => page.evaluate(() => window.scrollY);
const hasBackButton = (page: Page) =>
  page.evaluate(() => document.body.classList.contains('header--wBackButton'));

test('a page keeps its typed text and its scroll position when the reader goes back to it', async ({
  page,
}) => {
  await page.setViewportSize({ width: 1280, height: 300 });
  await open(page, '/login/');
  await shown(page).getByLabel('Email').fill('emma@exa');
  await page.evaluate(() => window.scrollTo(0, 150));
  await follow(page, '/forgot-password/');
  await expect(shown(page)).toHaveId('page-1');
  await follow(page, '/user/register/');
  await expect(shown(page)).toHaveId('page-2');

  await page.goBack();
  await expect(shown(page)).toHaveId('page-1');
  await page.goBack();
  await expect(shown(page).getByLabel('Email')).toHaveValue('emma@exa');
  await expect.poll(() => scrolledTo(page)).toBe(150);
  await page.goForward();
  await expect(shown(page)).toHaveId('page-1');
  await expect(allPages(page)).toHaveCount(1);

  await follow(page, '/reset-password/');
  await expect(shown(page)).toHaveId('page-2');
  await page.goBack();
  await expect(shown(page)).toHaveId('page-1');
});

test('after a reload, going back creates the earlier page again', async ({ page }) => {
  await open(page, '/login/');
  await follow(page, '/forgot-password/');
  await expect(shown(page)).toHaveId('page-1');
  await page.reload();
  await expect(shown(page)).toHaveId('page-0');
  await page.goBack();
  await expect(shown(page).getByRole('button', { name: 'Log in', exact: true })).toBeVisible();
  await page.goForward();
  await expect(shown(page)).toHaveId('page-0');
});

test('after a reload, going back past a page that is still loading keeps the pages in order', async ({
  page,
}) => {
  await open(page, '/login/');
  await follow(page, '/forgot-password/');
  await expect(shown(page)).toHaveId('page-1');
  await follow(page, '/reset-password/');
  await expect(shown(page)).toHaveId('page-2');
  await page.reload();
  await expect(shown(page)).toHaveId('page-0');
  await page.route(/assets\/forgotPassword/, () => {});
  await page.goBack();
  await page.goForward();
  await expect(allPages(page)).toHaveCount(1);
  await page.goBack();
  await page.goBack();
  await expect(shown(page).getByRole('button', { name: 'Log in', exact: true })).toBeVisible();

  await page.goForward();
  await expect(page).toHaveURL('/forgot-password/');
  await page.goForward();
  await expect(page).toHaveURL('/reset-password/');
  await expect(shown(page)).toHaveId('page-0');
});

test('after a page has changed its own address, back and forward still lead to the right pages', async ({
  page,
}) => {
  const change = (address: string, replace: boolean) =>
    page.evaluate((options) => void app.navigate(options.address, { trigger: false, ...options }), {
      address,
      replace,
    });
  await open(page, '/login/');
  await follow(page, '/forgot-password/');
  await expect(shown(page)).toHaveId('page-1');
  await follow(page, '/reset-password/');
  await expect(shown(page)).toHaveId('page-2');
  await page.goBack();
  await expect(shown(page)).toHaveId('page-1');
  await change('/forgot-password/?page=2', true);
  await page.goForward();
  await expect(shown(page)).toHaveId('page-2');

  await change('/reset-password/?query=fleas', false);
  await page.goBack();
  await expect(page).toHaveURL('/reset-password/');
  await expect(shown(page)).toHaveId('page-3');
  await page.goBack();
  await expect(shown(page)).toHaveId('page-1');
});

test('the header has no back button on sign-up pages and right after the login page', async ({ page }) => {
  await open(page, '/login/');
  expect(await hasBackButton(page)).toBe(false);
  const visits: [string, boolean][] = [
    ['/forgot-password/', false],
    ['/reset-password/', true],
    ['/user/register/', false],
    ['/no-such-page/', true],
    ['/register/', false],
  ];
  for (const [visit, [address, expected]] of visits.entries()) {
    await follow(page, address);
    await expect(shown(page)).toHaveId(`page-${visit + 1}`);
    await expect.poll(() => hasBackButton(page), address).toBe(expected);
  }
});

for (const [width, slides] of [
  [390, true],
  [1280, false],
] as const) {
  test(`pages change ${slides ? 'with' : 'without'} a slide animation in a window of ${width} px`, async ({
    page,
  }) => {
    await page.setViewportSize({ width, height: 800 });
    await open(page, '/login/');
    await page.evaluate(() => {
      const slid: string[] = [];
      Object.assign(globalThis, { slid });
      document.addEventListener('transitionend', ({ target }) => {
        if ((target as Element).matches('[data-role="page"]')) slid.push((target as Element).id);
      });
    });
    await follow(page, '/forgot-password/');
    await expect(page.locator('#page-0')).toBeHidden();
    await expect(shown(page)).toHaveId('page-1');
    await page.goBack();
    await expect(page.locator('#page-1')).toBeHidden();
    await expect(shown(page)).toBeInViewport({ ratio: 0.7 });
    const slid = await page.evaluate(() => (globalThis as unknown as { slid: string[] }).slid);
    expect(new Set(slid)).toEqual(new Set(slides ? ['page-0', 'page-1'] : []));
  });
}

test('going back during a slide animation leads to the earlier page', async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 800 });
  await open(page, '/login/');
  const takesPresses = await page.evaluate(async () => {
    app.navigate('/forgot-password/');
    while (!document.querySelector('#page-1.transition')) await new Promise(requestAnimationFrame);
    history.back();
    return !document.querySelector('#page-0')!.closest('[inert]');
  });
  expect(takesPresses, 'people can still press buttons on the page that slides away').toBe(false);
  await expect(page.locator('#page-1')).toBeHidden();
  await expect(page.locator('.transition')).toHaveCount(0);
  await expect(shown(page)).toHaveId('page-0');
  await expect(shown(page)).toBeInViewport({ ratio: 0.7 });
  await shown(page).getByRole('textbox').first().click();
});

test('on a phone, a page that is created again stays visible', async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 800 });
  await open(page, '/login/');
  await follow(page, '/forgot-password/');
  await expect(page.locator('#page-0')).toBeHidden();
  await shown(page).getByRole('textbox').fill('emma@exa');
  await page.evaluate(() => app.navigate('/forgot-password/', { params: { forceNavigate: true } }));
  await expect(shown(page).getByRole('textbox')).toHaveValue('');
  await page.goBack();
  await expect(shown(page)).toHaveId('page-0');
});

test('on a television, the header appears again after a page without a header', async ({ page }) => {
  await open(page, '/login/?smartTV=true');
  await expect(page.locator('#main-header')).toBeHidden();
  await follow(page, '/about/');
  await expect(page.locator('#main-header')).toBeVisible();
});

test.describe('when a page loads slowly or not at all', () => {
  const resetPage = /assets\/resetPassword/;

  test('the newer page stays, and going back skips the page that was never shown', async ({ page }) => {
    let arrive = (): void => {};
    const late = new Promise<void>((done) => {
      arrive = done;
    });
    await page.route(resetPage, async (route) => {
      await late;
      await route.continue();
    });
    await open(page, '/login/');
    await follow(page, '/reset-password/');
    await follow(page, '/forgot-password/');
    await expect(shown(page)).toHaveId('page-1');
    const response = page.waitForResponse(resetPage);
    arrive();
    // Waits until the code of the late page has run.
    await page.evaluate((address) => import(address), (await response).url());
    await expect(shown(page)).toHaveId('page-1');
    await page.goBack();
    await expect(page).toHaveURL('/login/');
    await expect(shown(page)).toHaveId('page-0');
  });

  test('the current page stays, and the link works at a later try', async ({ page }) => {
    await open(page, '/register/');
    await follow(page, '/login/');
    await expect(shown(page)).toHaveId('page-1');
    await page.route(resetPage, (route) => route.abort());
    await follow(page, '/reset-password/');
    await expect(page).toHaveURL('/reset-password/');
    await expect(page.getByText("We can't open that page right now.")).toBeVisible();
    await expect(page.locator('.loading')).toBeHidden();
    await expect(shown(page)).toHaveId('page-1');

    await page.goBack();
    await expect(page).toHaveURL('/login/');
    await expect(page.getByText("We can't open that page right now.")).toBeHidden();
    await expect(page.locator('.loading')).toBeHidden();
    await expect(shown(page)).toHaveId('page-1');

    await follow(page, '/reset-password/');
    await expect(page.locator('.loading')).toBeHidden();
    await page.unroute(resetPage);
    await follow(page, '/reset-password/');
    await expect(shown(page)).toHaveId('page-2');
    await expect(page.getByText("We can't open that page right now.")).toBeHidden();
    await page.goBack();
    await expect(shown(page)).toHaveId('page-1');
  });
});

test('a page that failed to open without a connection opens when the connection is back', async ({
  page,
  context,
}) => {
  await open(page, '/about/');
  await context.setOffline(true);
  await follow(page, '/faqs/');
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible();
  await context.setOffline(false);
  await expect(page.getByRole('heading', { level: 1 })).toHaveText('Frequently asked questions');
  await page.goBack();
  await expect(page).toHaveURL('/about/');
});

test('when the page after the login fails to load, an error page replaces the login form', async ({
  page,
}) => {
  await open(page, '/about/');
  await follow(page, '/settings/');
  await page.getByRole('link', { name: 'I already have an account' }).click();
  await page.route(/assets\/settings/, (route) => route.abort());
  await fillLogin(page, people.emma);
  await expect(page.getByRole('heading', { name: 'Sorry for the inconvenience' })).toBeVisible();
  await expect(page).toHaveURL('/settings/');
  await expect(page.locator('meta[name="prerender-status-code"]')).toHaveAttribute('content', '503');
  await expect(page.locator('meta[name="robots"]')).toHaveAttribute('content', /noindex/);
  await page.getByRole('link', { name: 'Go to the front page' }).click();
  await expect(page.getByRole('heading', { name: 'Worried about your pet?' })).toBeVisible();
});

test('the focus moves to the heading of a new page, and after going back to the pressed link', async ({
  page,
}) => {
  await open(page, '/register/');
  await page.getByRole('link', { name: 'Sign up with email' }).press('Enter');
  await expect(page.getByRole('heading', { level: 1 })).toBeFocused();
  await page.goBack();
  await expect(page.getByRole('link', { name: 'Sign up with email' })).toBeFocused();
});

test('going back skips a page that was replaced by another one', async ({ page }) => {
  await open(page, '/forgot-password/');
  await follow(page, '/login/');
  await expect(shown(page)).toHaveId('page-1');
  await page.evaluate(() => app.navigate('/user/register/', { replace: true }));
  await expect(shown(page)).toHaveId('page-2');
  await page.goBack();
  await expect(page).toHaveURL('/forgot-password/');
  await expect(shown(page)).toHaveId('page-0');
  await page.goForward();
  await expect(shown(page)).toHaveId('page-2');
});

test('analytics does not receive the one-time code in an address', async ({ page, world }) => {
  await page.goto('/reset-password/?hash=0012&flow=membership&broken=%E0%A4%A');
  await expect(shown(page)).toBeVisible();
  await expect.poll(() => world.calls('POST /analytics')).toHaveLength(1);
  const hit = world.calls('POST /analytics')[0]!.body;
  expect(hit.page).toContain('flow=membership');
  expect(JSON.stringify(hit)).not.toContain('0012');
});

test('a hundred more page changes are fast, and hardly use more memory than the first twenty', async ({
  page,
}) => {
  test.slow();
  await open(page, '/login/');
  /**
   * Opens two pages, goes back and opens a third one, as often as `times` says. Returns how many frames the slowest
   * opening of a page took.
   */
  const move = (times: number) =>
    page.evaluate(async (rounds) => {
      const nextPage = async (go: () => unknown) => {
        const left = activePage[0];
        let frames = 0;
        go();
        while (activePage[0] === left) {
          await new Promise(requestAnimationFrame);
          frames += 1;
        }
        return frames;
      };
      let slowest = 0;
      for (let round = 0; round < rounds; round += 1) {
        const there = await nextPage(() => app.navigate('/forgot-password/'));
        const further = await nextPage(() => app.navigate('/user/register/'));
        slowest = Math.max(slowest, there, further);
        await nextPage(() => history.back());
        await nextPage(() => app.navigate('/login/'));
      }
      return slowest;
    }, times);
  const browser = await page.context().newCDPSession(page);
  await browser.send('Performance.enable');
  const size = async () => {
    await browser.send('HeapProfiler.collectGarbage');
    const { metrics } = await browser.send('Performance.getMetrics');
    const sizes = Object.fromEntries(metrics.map(({ name, value }) => [name, value]));
    return { ...sizes, Elements: await page.locator('*').count() } as Record<string, number>;
  };

  await move(5);
  const before = await size();
  expect(await move(25)).toBeLessThanOrEqual(2);
  const after = await size();
  expect(after.Elements).toBeLessThan(before.Elements! + 10);
  expect(after.Nodes).toBeLessThan(before.Nodes! + 500);
  expect(after.JSEventListeners).toBeLessThan(before.JSEventListeners! + 10);
  expect(after.JSHeapUsedSize).toBeLessThan(before.JSHeapUsedSize! * 1.2);
});

test('in a form that is opened a second time, a click on a label moves the focus to its field', async ({
  page,
}) => {
  await open(page, '/login/');
  await follow(page, '/forgot-password/');
  await expect(shown(page)).toHaveId('page-1');
  await follow(page, '/login/');
  await expect(shown(page)).toHaveId('page-2');
  await page.getByText('Email', { exact: true }).click();
  await expect(page.getByRole('textbox', { name: 'Email' })).toBeFocused();
});

for (const width of [390, 800, 1280]) {
  test(`going back leads to the same scroll position in a window of ${width} px`, async ({ page }) => {
    await page.setViewportSize({ width, height: 600 });
    await open(page, '/return-policy/');
    const lastHeading = shown(page).getByRole('heading').last();
    await lastHeading.scrollIntoViewIfNeeded();
    await follow(page, '/faqs/');
    await expect(shown(page)).toHaveId('page-1');
    await expect(shown(page).getByRole('heading', { level: 1 })).toBeInViewport();
    await page.goBack();
    await expect(shown(page)).toHaveId('page-0');
    await expect(lastHeading).toBeInViewport();
  });
}

test('after the app has removed the earlier pages, going back shows them without the typed text', async ({
  page,
}) => {
  await open(page, '/login/');
  await shown(page).getByLabel('Email').fill('emma@exa');
  await follow(page, '/forgot-password/');
  await expect(shown(page)).toHaveId('page-1');
  await shown(page).getByRole('textbox').fill('emma@example.test');
  await page.evaluate(() => app.forgetPages());
  await follow(page, '/reset-password/');
  await expect(page).toHaveURL('/reset-password/');
  await page.goBack();
  await expect(shown(page).getByRole('textbox')).toHaveValue('');
  await page.goBack();
  await expect(shown(page).getByLabel('Email')).toHaveValue('');
});

test('an error message stays on the next page until it is clicked', async ({ page }) => {
  await open(page, '/reset-password/');
  await shown(page).getByRole('button').last().click();
  const message = page.getByText('The new password must be filled');
  await expect(message).toBeVisible();
  await page.getByRole('contentinfo').getByRole('link', { name: 'Disclaimer' }).click();
  await expect(shown(page)).toHaveId('page-1');
  await message.click();
  await expect(message).toBeHidden();
});

test('the login page has no header, also at an address without a slash at the end', async ({ page }) => {
  await page.goto('/login');
  await expect(shown(page)).toBeVisible();
  await expect(page.getByRole('banner')).toBeHidden();
});

phoneTest(
  'in the phone app, a page keeps its typed text when the user goes back',
  async ({ phone, page }) => {
    await phone.open('login/');
    await shown(page).getByLabel('Email').fill('emma@exa');
    await follow(page, '/forgot-password/?from=a%20b');
    await expect(shown(page)).toHaveId('page-1');
    await follow(page, '/reset-password/');
    await expect(shown(page)).toHaveId('page-2');
    await phone.pressBack();
    await expect(shown(page)).toHaveId('page-1');
    await phone.pressBack();
    await expect(shown(page).getByLabel('Email')).toHaveValue('emma@exa');
  },
);

phoneTest(
  'in the phone app, going back skips a page that was replaced by another one',
  async ({ phone, page }) => {
    const replaceBy = (address: string) =>
      page.evaluate((route) => void app.navigate(route, { replace: true }), address);
    await phone.open('login/');
    await expect(shown(page)).toHaveId('page-0');
    await replaceBy('/forgot-password/');
    await expect(shown(page)).toHaveId('page-1');
    await follow(page, '/login/');
    await expect(shown(page)).toHaveId('page-2');
    await replaceBy('/reset-password/');
    await expect(shown(page)).toHaveId('page-3');
    await phone.pressBack();
    await expect(shown(page)).toHaveId('page-1');
    await phone.pressBack();
    await expect.poll(() => phone.calls('exitApp')).toHaveLength(1);
  },
);

phoneTest('the phone app starts at the sign-up page for a new user', async ({ phone, page }) => {
  await phone.open();
  await expect(page).toHaveURL(/#register\/$/);
});
