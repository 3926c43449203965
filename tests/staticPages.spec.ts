import type { Page } from '@playwright/test';
import { articles } from '../services/library/articles/index';
import { expect, test } from './support/app';

const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name }).first();

test('each symptom leads to an existing article', async ({ page }) => {
  await page.goto('/symptom-checker/');
  const symptoms = page.getByRole('navigation', { name: /^My (dog|cat)…$/ }).getByRole('link');
  await expect(symptoms).toHaveCount(46);
  const known = articles.map(({ slug }) => `/article/${slug}/`);
  const addresses = await symptoms.evaluateAll((links) => links.map((link) => link.getAttribute('href')!));
  expect(addresses.filter((address) => !known.includes(address))).toEqual([]);
  await page.getByRole('link', { name: 'Vomits' }).first().click();
  await expect(page).toHaveURL(/\/article\/vomiting\/$/);
});

test('a reader looks up a medical term and goes back to the top of the page', async ({ page }) => {
  await page.goto('/vet-terms/');
  const letter = page.getByRole('heading', { name: 'P', exact: true });
  await page.getByRole('navigation', { name: 'Letters' }).getByRole('link', { name: 'P' }).click();
  await expect(letter).toBeInViewport();
  await expect(heading(page, 'Pancreatitis')).toBeInViewport();
  await page.getByRole('link', { name: 'Back to top' }).nth(15).click();
  await expect(heading(page, 'What did the vet just say?')).toBeInViewport();
});

test('a link to a section of the terms of service opens the page at this section', async ({ page }) => {
  await page.goto('/tos/#membership-terms');
  await expect(heading(page, '10. Memberships')).toBeInViewport();
  await expect(page.getByRole('article').getByRole('heading', { level: 2 })).toHaveCount(22);
});

test('a new subscriber goes from the thank-you page to the front page', async ({ page }) => {
  await page.goto('/thanks-for-subscribing/');
  await expect(heading(page, "You're on the list")).toBeVisible();
  await page.getByRole('link', { name: 'Go to Brindlo' }).click();
  await expect(page).toHaveURL(/:\d+\/$/);
});

test('a visitor opens a deal of a partner, and sees a message when there are no deals', async ({
  page,
  world,
  context,
}) => {
  await context.route(/\.example/, (route) => route.fulfill({ contentType: 'text/html', body: 'A shop' }));
  await page.goto('/deals/');
  const deals = page.getByRole('main').getByRole('listitem');
  await expect(deals).toHaveCount(world.deals.length);
  const shop = page.waitForEvent('popup');
  await page.getByRole('link', { name: 'First lesson for free' }).click();
  await expect(await shop).toHaveURL('https://goodstart.example/brindlo');
  await expect(page).toHaveURL(/\/deals\/$/);

  world.deals = [];
  await page.evaluate(() => localStorage.clear());
  await page.reload();
  await expect(heading(page, 'No deals available right now')).toBeVisible();
  await expect(deals).toHaveCount(0);
});

test('a visitor reads about a sponsor’s product and plays its video', async ({ page }) => {
  await page.route(/youtube/, (route) => route.fulfill({ contentType: 'text/html', body: 'A video' }));
  await page.goto('/brands/products/tarnexa');
  await page.getByRole('link', { name: 'FAQ', exact: true }).click();
  await expect(heading(page, 'Frequently Asked Questions')).toBeInViewport();
  await page.getByRole('button', { name: 'Can I use it on my cat?' }).click();
  await expect(page.getByText('Tarnexa is for dogs only')).toBeVisible();
  await page.getByRole('button', { name: 'Play video: How to Apply Tarnexa' }).click();
  await expect(page.locator('iframe[src^="https://www.youtube.com/embed/tarnexa-002?"]')).toBeVisible();
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  await page.goto('/brands/products/other');
  await expect(page.getByRole('heading', { level: 1 })).toBeVisible();
  await expect(page.getByRole('link', { name: 'Shop Tarnexa' })).toBeHidden();
});

test.describe('the front page of a site with a shop', () => {
  test.beforeEach(({ services }) => {
    services.settings = { SHOP: 'true' };
  });

  test('shows the story of an expert below the row with their picture', async ({ page }) => {
    await page.goto('/');
    await expect(heading(page, 'A New Concept in Total Pet Care')).toBeVisible();
    const experts = page.locator('.experts > li');
    await expect(experts).toHaveCount(6);
    await page.getByRole('button', { name: 'Mei' }).click();
    await expect(experts.nth(6)).toHaveClass('bio');
    await page.getByRole('button', { name: 'Amara' }).click();
    await expect(experts.nth(3)).toHaveClass('bio');
    await page.getByRole('button', { name: 'Amara' }).click();
    await expect(experts).toHaveCount(6);
  });

  test('checks a question before it is sent, and has a search', async ({ page }) => {
    await page.goto('/home/');
    const form = page.locator('.questionForm');
    await form.getByRole('textbox', { name: 'Your question' }).fill('Hi');
    await form.getByRole('button', { name: 'Submit' }).click();
    await expect(page.getByText('Your question must be at least 3 characters long')).toBeVisible();
    await expect(page.getByText('You must select a category')).toBeVisible();

    await page.getByRole('searchbox', { name: 'Search content' }).fill('cats & dogs #1');
    await page.getByRole('searchbox', { name: 'Search content' }).press('Enter');
    await expect(heading(page, 'Results for “cats & dogs #1”')).toBeVisible();
  });
});

test('without a shop, the address /home/ leads to the front page', async ({ page }) => {
  await page.goto('/home/');
  await expect(page).toHaveURL(/:\d+\/$/);
  await expect(heading(page, /Ask a vet/)).toBeVisible();
});
