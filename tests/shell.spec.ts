import type { Page } from '@playwright/test';
import { expect, test } from './support/app';
import { test as phoneTest } from './support/phone';
import { people, signIn } from './support/signIn';

const header = (page: Page) => page.getByRole('banner');
const button = (page: Page, name: string) => header(page).getByRole('button', { name, exact: true });
/**
 * An address that doesn't exist. Its error page has the header and the footer, and no content that takes time to load.
 */
const somePage = '/no-such-page/';

test.describe('on a computer', () => {
  test('a visitor opens the category panel with the mouse and the keyboard, and chooses a category', async ({
    page,
  }) => {
    await page.goto(somePage);
    const panel = page.locator('#nav__meganav');
    const opener = button(page, 'Educational Center');

    await opener.press('Enter');
    await expect(panel.getByRole('link', { name: 'Health', exact: true })).toBeFocused();
    await expect(panel.getByRole('link', { name: 'News' })).toHaveCount(0);
    await page.keyboard.press('Escape');
    await expect(panel).toBeHidden();
    await expect(opener).toBeFocused();

    await opener.click();
    await page.locator('#page-container').click({ position: { x: 5, y: 600 } });
    await expect(panel).toBeHidden();
    await expect(opener).toHaveAttribute('aria-expanded', 'false');

    await opener.click();
    await panel.getByRole('link', { name: 'Dental Care' }).click();
    await expect(page).toHaveURL(/\/educational-center\/health\/dental-care\/$/);
    await expect(panel).toBeHidden();
  });

  test('a category panel that was opened early shows the categories when they have loaded', async ({
    page,
    world,
  }) => {
    world.answer({ call: 'GET /api/categories', delay: 3000 });
    await page.goto(somePage);
    await button(page, 'Educational Center').click();
    const panel = page.locator('#nav__meganav');
    await expect(panel.getByRole('link', { name: 'Discover Brindlo Raz I Zoz' })).toBeVisible();
    await expect(panel.getByRole('link', { name: 'Dental Care' })).toBeVisible();
  });

  test('the page and the menu still work when the categories fail to load', async ({ page, world }) => {
    world.answer({ call: 'GET /api/categories', status: 404, delay: 1500 });
    await page.goto('/about/');
    await page.waitForLoadState('networkidle');
    await expect(page.getByRole('heading', { name: 'About Brindlo' })).toBeVisible();

    await button(page, 'Educational Center').click();
    await expect(page.getByRole('link', { name: 'Discover Brindlo Raz I Zoz' })).toBeVisible();
  });

  test('a visitor corrects the email address and subscribes to the newsletter in the footer', async ({
    page,
    world,
  }) => {
    await page.goto(somePage);
    const footer = page.getByRole('contentinfo');
    const email = footer.getByLabel('Type your e-mail address');

    await email.fill('emma at brindlo');
    await footer.getByRole('button', { name: 'Subscribe' }).click();
    await expect(page.getByText('Please enter a valid email address.')).toBeVisible();
    await expect(email).toHaveValue('emma at brindlo');

    await email.fill('emma@brindlo.test');
    await email.press('Enter');
    await expect(page.getByText('You will be hearing from us soon.')).toBeVisible();
    expect(world.subscribers.get('emma@brindlo.test')).toBe('footer-subscribe');
  });

  test('the button for privacy choices opens the consent tool, and is hidden without one', async ({
    page,
    services,
  }) => {
    const choices = page.getByRole('button', { name: 'Do Not Sell My Information' });
    await page.goto(somePage);
    await expect(page.getByRole('contentinfo').getByRole('link', { name: 'Disclaimer' })).toBeVisible();
    await expect(choices).toHaveCount(0);

    services.settings = { CONSENT_SCRIPT: 'https://consent.example/tag.js' };
    await page.route('https://consent.example/tag.js', (route) =>
      route.fulfill({
        contentType: 'text/javascript',
        body: 'document.querySelector(".ot-sdk-show-settings").onclick = () => document.body.append("Your choices")',
      }),
    );
    await page.reload();
    await choices.click();
    await expect(page.getByText('Your choices')).toBeVisible();
  });

  test('in a small window, the title of a footer group opens its links', async ({ page }) => {
    await page.setViewportSize({ width: 985, height: 800 });
    await page.goto(somePage);
    const footer = page.getByRole('contentinfo');
    const link = footer.getByRole('link', { name: 'Disclaimer' });
    const title = footer.getByRole('heading', { name: 'Information' });
    await expect(title).toBeVisible();
    await expect(link).toBeHidden();
    await title.click();
    await expect(link).toBeVisible();
    await expect(footer.getByRole('button', { name: 'Information' })).toHaveAttribute(
      'aria-expanded',
      'true',
    );
  });

  test('an owner whose pets fail to load sees an error in the account panel and can try again', async ({
    page,
    world,
  }) => {
    world.answer({ call: 'GET /api/pets', status: 500 });
    await signIn(page, world, people.emma);
    await page.goto(somePage);
    await button(page, 'account').click();
    await expect(header(page).getByText('The pets couldn’t be loaded.')).toBeVisible();
    await expect(header(page).getByRole('link', { name: 'Add pet' })).toBeHidden();
    world.answerNormally();
    await header(page).getByRole('button', { name: 'Try again' }).click();
    await expect(header(page).getByRole('link', { name: 'Biscuit' })).toBeVisible();
    await expect(header(page).getByText('The pets couldn’t be loaded.')).toBeHidden();
  });

  test('an owner finds their pets in the account panel, and the browser keeps no data after the logout', async ({
    page,
    world,
  }) => {
    await signIn(page, world, people.emma);
    await page.goto(somePage);
    await button(page, 'account').click();
    await expect(header(page).getByRole('link', { name: 'Biscuit' })).toBeVisible();
    await expect(header(page).getByRole('link', { name: 'Dashboard' })).toHaveCount(0);

    await button(page, 'Log out').click();
    await expect(page).toHaveURL('/');
    await button(page, 'account').click();
    await expect(button(page, 'Log in')).toBeVisible();
    await expect(header(page).getByText('Biscuit')).toHaveCount(0);
    expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toMatch(/Biscuit|Emma/);
  });

  test('an owner without pets is led to the form for a first pet before asking a vet', async ({
    page,
    world,
  }) => {
    await signIn(page, world, people.daniel);
    await page.goto(somePage);
    const ask = header(page).getByRole('link', { name: 'Raz i Zoz' });
    await expect(ask).toHaveAttribute('href', '/pet/new/?flow=question');
  });

  test('an expert finds the forum and the dashboard in the header', async ({ page, world }) => {
    await signIn(page, world, people.hannah);
    await page.goto(somePage);
    await expect(header(page).getByRole('link', { name: 'Forum' })).toBeVisible();
    await expect(header(page).getByRole('link', { name: 'My Feed' })).toHaveCount(0);
    await button(page, 'account').click();
    await expect(header(page).getByRole('link', { name: 'Dashboard' })).toBeVisible();
  });

  test('a search in the header keeps special characters', async ({ page }) => {
    await page.goto(somePage);
    await header(page).getByRole('searchbox').fill('cats & dogs = <3 100%');
    await page.keyboard.press('Enter');
    await expect(page).toHaveURL(/\/search\//);
    expect(new URL(page.url()).searchParams.get('query')).toBe('cats & dogs = <3 100%');
  });
});

test.describe('on a phone', () => {
  test.use({ viewport: { width: 390, height: 844 }, hasTouch: true });

  test('only one of the menu, the search and the account panel is open at a time', async ({ page }) => {
    await page.goto(somePage);
    const parts = [
      { opener: button(page, 'menu'), content: header(page).getByRole('link', { name: 'My Feed' }) },
      { opener: button(page, 'Show search bar'), content: header(page).getByRole('searchbox') },
      { opener: button(page, 'account'), content: header(page).getByRole('link', { name: 'My Account' }) },
    ];
    for (const open of [...parts, ...parts.toReversed()]) {
      if ((await open.opener.getAttribute('aria-expanded')) === 'false') await open.opener.tap();
      for (const part of parts) {
        await expect(part.content).toBeVisible({ visible: part === open });
        await expect(part.opener).toHaveAttribute('aria-expanded', String(part === open));
      }
    }
  });

  test('a visitor opens a category from the menu, and the menu closes', async ({ page }) => {
    await page.goto(somePage);
    await button(page, 'menu').tap();
    await button(page, 'Educational Center').tap();
    await button(page, 'Nutrition').tap();
    await header(page).getByRole('link', { name: 'Senior Diets' }).tap();
    await expect(page).toHaveURL(/\/nutrition\/senior-diets\/$/);
    await expect(header(page).getByRole('link', { name: 'My Feed' })).toBeHidden();
  });
});

phoneTest.describe('in the phone app', () => {
  const tabs = (page: Page) => page.getByRole('navigation', { name: 'Tabs' }).getByRole('link');

  phoneTest('an expert has their own tabs, and the keyboard hides them', async ({ page, phone, world }) => {
    await signIn(page, world, people.hannah);
    await phone.open('no-such-page/');
    await expect(tabs(page)).toHaveText(['Consultations', 'Answers', 'Dashboard']);

    await tabs(page).filter({ hasText: 'Dashboard' }).tap();
    await expect(page).toHaveURL(/#dashboard\/$/);
    await page.evaluate(() => window.dispatchEvent(new Event('keyboardWillShow')));
    await expect(tabs(page).first()).toBeHidden();
    await page.evaluate(() => window.dispatchEvent(new Event('keyboardWillHide')));
    await expect(tabs(page).and(page.locator('[aria-current="page"]'))).toHaveText('Dashboard');
  });

  phoneTest('a visitor sees the tabs for owners, and none on the login page', async ({ page, phone }) => {
    await phone.open('no-such-page/');
    await expect(tabs(page)).toHaveText(['Feed', 'Educational Center', 'Raz i Zoz']);
    await expect(button(page, 'menu')).toHaveCount(0);

    await header(page).getByRole('link', { name: 'Brindlo Logomark' }).tap();
    await expect(page).toHaveURL(/#login\/$/);
    await expect(tabs(page).first()).toBeHidden();
  });
});
