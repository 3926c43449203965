import type { Page } from '@playwright/test';
import { questions } from '../services/library/questions';
import { expect, test } from './support/app';

const main = (page: Page) => page.getByRole('main');
const headings = (page: Page) => main(page).getByRole('heading', { level: 2 });
const trail = (page: Page) => page.getByRole('navigation', { name: 'Where you are' }).getByRole('listitem');

test('a reader goes from the educational center to a category, a subcategory and an article', async ({
  page,
}) => {
  await page.goto('/educational-center/?query=Fish&removeAllFilters=1');
  await expect(headings(page)).toHaveText([
    'Featured Article',
    'Trending',
    'Pet Health',
    'Behavior & Training',
    'Pet Nutrition',
    'Pet Care',
    'Treatments & Prevention',
    'Breeds',
    'News',
    'Answers',
    'About Educational Center',
  ]);
  await expect(page).toHaveTitle('Good answers for the people of good pets | Brindlo');
  await expect(main(page).getByText('Answered by').first()).toBeVisible();

  const slide = main(page).locator('.swiper-slide-active').getByRole('link');
  const first = await slide.textContent();
  await main(page).getByRole('button', { name: 'Next' }).click();
  await expect(slide).not.toHaveText(first!);

  await page.getByRole('link', { name: 'See All Health »' }).click();
  await expect(main(page).getByRole('heading', { level: 1 })).toHaveText('Health');
  await expect(trail(page)).toHaveText(['Educational Center', 'Health']);
  await expect(main(page).getByText('In partnership with:')).toBeVisible();
  await expect(main(page).getByRole('img', { name: 'Fernhill Logo' })).toBeVisible();

  await page.getByRole('link', { name: 'See All Skin & Coat »' }).click();
  await expect(page).toHaveURL('/educational-center/health/skin-and-coat/');
  await expect(trail(page)).toHaveText(['Educational Center', 'Health', 'Skin & Coat']);
  await expect(page).toHaveTitle('Skin & Coat | Brindlo');
  await main(page).getByRole('button', { name: 'Read Article: What a coat tells you' }).click();
  await expect(page).toHaveURL('/article/a-shiny-coat/');
  await page.goBack();
  await expect(page).toHaveTitle('Skin & Coat | Brindlo');
});

test('the pages of answers and news also open at addresses without a slash at the end', async ({ page }) => {
  await page.goto('/educational-center/answers');
  await expect(trail(page)).toHaveText(['Educational Center', 'Answers']);
  const cards = main(page)
    .getByRole('listitem')
    .filter({ has: page.getByRole('heading', { level: 3 }) });
  await expect(cards).toHaveCount(questions.length);
  await expect(cards.first()).toContainText('Answers');
  await page.goto('/educational-center/news');
  await expect(main(page).getByRole('link', { name: 'What owners asked us most this year' })).toBeVisible();
});

test('a reader can load a category again after an error, and an unknown category is not found', async ({
  page,
  world,
}) => {
  world.answer({ call: 'GET /pages/health', status: 503, times: 1 });
  await page.goto('/educational-center/health/');
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(main(page).getByRole('heading', { level: 1 })).toHaveText('Health');
  await page.goto('/educational-center/no-such-category/');
  await expect(page.getByRole('heading', { name: "We can't find this page" })).toBeVisible();
});
