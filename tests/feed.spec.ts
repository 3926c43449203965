/*
 * Tests the feed as a visitor and as a signed-in owner: videos, loading more entries, the filter
 * by pet and the search. Entries are found through two shared locators, and the queries recorded
 * in `world` are compared with the clicks, so that a repeated or needless request shows up too.
 * Requests to the video hosts are answered locally, so no real player loads.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './support/app';
import { signIn } from './support/signIn';

/**
 * The `>` counts direct children of the gallery, so a list inside an entry doesn't change the
 * number.
 */
const cards = (page: Page) => page.locator('.feed__gallery > li');
const card = (page: Page, title: string) =>
  cards(page).filter({ has: page.getByRole('heading', { name: title }) });

test.beforeEach(({ page }) =>
  page.route(/youtube|vimeo/, (route) => route.fulfill({ contentType: 'text/html', body: 'A video' })),
);

test('a visitor watches a video in the feed, loads more entries and opens an article', async ({
  page,
  world,
}) => {
  await page.goto('/feed/');
  await expect(cards(page)).toHaveCount(10);
  await expect(page.getByRole('link', { name: 'Add my pet' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Show profiles' })).toBeHidden();

  await page.getByRole('button', { name: 'Play video: Getting used to being alone' }).click();
  const video = page.locator('.module__viewer__video iframe');
  await expect(video).toHaveAttribute('src', /^https:\/\/www\.youtube\.com\/embed\/brindlo-605\?rel=0/);
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(video).toBeHidden();
  await expect(page).toHaveURL(/\/feed\/$/);

  // The first click asks for page 2 and fails, which must leave the ten entries in place. The
  // retry has to ask for page 2 again instead of moving on to 3, hence the pages 1, 2, 2.
  world.answer({ call: 'GET /api/feed', status: 503, times: 1 });
  const more = page.getByRole('button', { name: 'Show me more' });
  await more.click();
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(cards(page)).toHaveCount(10);
  await more.click();
  await expect(cards(page)).not.toHaveCount(10);
  expect(world.calls('GET /api/feed').map(({ query }) => query['page'])).toEqual(['1', '2', '2']);

  await card(page, 'When it’s too hot for a dog').getByRole('link').first().click();
  await expect(page).toHaveURL(/\/article\/when-it-is-too-hot\/$/);
});

test('an owner filters the feed by one pet, and then shows all pets again', async ({ page, world }) => {
  await signIn(page, world);
  await page.goto('/feed/');
  await expect(card(page, 'Grapes for dogs')).toBeVisible();
  await expect(page.getByRole('link', { name: 'Add my pet' })).toBeHidden();
  const profiles = page.getByRole('button', { name: 'Show profiles' });
  await profiles.click();
  await page.getByRole('button', { name: 'Olive' }).click();
  await expect(card(page, 'Grapes for dogs')).toBeHidden();
  await expect(card(page, 'Maine Coon')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Biscuit' })).toBeHidden();

  // Choosing a pet closed the list of profiles, so it has to be opened again.
  await profiles.click();
  await page.getByRole('button', { name: 'For All your pets' }).click();
  await expect(card(page, 'Grapes for dogs')).toBeVisible();
  // Olive has the id 302. Without a filter the parameter is left out of the query, not sent empty.
  expect(world.calls('GET /api/feed').map(({ query }) => query['filters[pets][]'])).toEqual([
    undefined,
    '302',
    undefined,
  ]);
});

test('a search in the feed needs at least one word, and may contain special characters', async ({ page }) => {
  await page.goto('/feed/');
  const search = page.getByRole('searchbox', { name: 'Something on your mind?' });
  const button = page.getByRole('main').getByRole('button', { name: 'Search' });
  await button.click();
  await expect(page.getByRole('alert')).toHaveText('Please type at least one search term');
  // Unencoded, the `&` would end the search term after “cats”.
  await search.fill('cats & dogs');
  await button.click();
  await expect(page.getByRole('heading', { name: 'Results for “cats & dogs”' })).toBeVisible();
});
