import type { Page } from '@playwright/test';
import { expect, test } from './support/app';
import { people, signIn } from './support/signIn';

const main = (page: Page) => page.getByRole('main');
const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name, exact: true });
const filter = (page: Page, name: string) =>
  page.getByRole('complementary').getByRole('button', { name, exact: true });
const remove = (page: Page, name: string) => page.getByRole('button', { name: `Remove ${name}` });
const more = (page: Page, what: string) => page.getByRole('button', { name: `Show more ${what}` });

async function searchFor(page: Page, text: string): Promise<void> {
  const search = page.getByRole('banner').getByRole('searchbox', { name: 'Search' });
  await search.fill(text);
  await search.press('Enter');
}

test('a visitor filters the results of a search, and they stay after a reload and after going back', async ({
  page,
}) => {
  await page.goto('/educational-center/questions/');
  await searchFor(page, 'dog & cat 100%');
  await expect(heading(page, 'Results for “dog & cat 100%”')).toBeVisible();

  await searchFor(page, 'dog');
  await expect(heading(page, 'Results for “dog”')).toBeVisible();
  await expect(heading(page, '4 breeds')).toBeVisible();
  await filter(page, 'Dog').click();
  await filter(page, 'Questions').click();
  await expect(heading(page, '13 questions')).toBeVisible();
  await expect(heading(page, '4 breeds')).toBeHidden();
  await expect(filter(page, 'Hounds')).toBeDisabled();

  await page.reload();
  await expect(heading(page, 'Results for “dog”')).toBeVisible();
  await expect(heading(page, '13 questions')).toBeVisible();
  await expect(remove(page, 'Dog')).toBeVisible();

  await searchFor(page, 'cat');
  await expect(heading(page, 'Results for “cat”')).toBeVisible();
  await expect(remove(page, 'Dog')).toBeHidden();
  await page.goBack();
  await expect(heading(page, '13 questions')).toBeVisible();
  await expect(filter(page, 'Dog')).toHaveAttribute('aria-pressed', 'true');

  await remove(page, 'Questions').click();
  await expect(heading(page, '4 breeds')).toBeVisible();
  await expect(remove(page, 'Questions')).toBeHidden();
  await page.getByRole('button', { name: 'Clear all' }).click();
  await expect(heading(page, '17 questions')).toBeVisible();
  await expect(remove(page, 'Dog')).toBeHidden();

  await page.getByRole('navigation', { name: 'What was found' }).getByText('17 questions').click();
  await expect(heading(page, '17 questions')).toBeInViewport();
  const questions = page.locator('.pagedList').filter({ has: heading(page, '17 questions') });
  await expect(questions.getByRole('listitem')).toHaveCount(10);
  await more(page, 'questions').click();
  await expect(questions.getByRole('listitem')).toHaveCount(17);
  await expect(more(page, 'questions')).toBeHidden();
});

test('each search in the history of the browser keeps its own filters', async ({ page }) => {
  await page.goto('/search/?query=dog');
  await filter(page, 'Dog').click();
  await expect(heading(page, '13 questions')).toBeVisible();
  await page.goto('/educational-center/questions/');
  await expect(heading(page, 'Answers')).toBeVisible();
  await page.goBack();
  await expect(remove(page, 'Dog')).toBeVisible();
  await expect(remove(page, 'Questions')).toHaveCount(0);

  await searchFor(page, 'dog');
  await expect(remove(page, 'Dog')).toBeHidden();
  await expect(heading(page, 'Results for “dog”')).toBeVisible();
  await page.goForward();
  await expect(heading(page, 'Answers')).toBeVisible();
});

test('a filter turns the list of questions into a search, which stays after a reload', async ({
  page,
  world,
}) => {
  await signIn(page, world);
  await page.goto('/educational-center/questions/');
  await expect(heading(page, 'Answers')).toBeVisible();
  await filter(page, 'Cat').click();
  await expect(heading(page, /^\d+ questions$/)).toBeVisible();
  await expect(page).toHaveURL(/\/educational-center\/$/);
  const count = await heading(page, /^\d+ questions$/).textContent();
  world.answer({ call: 'GET /api/search', status: 500, times: 1 });
  await filter(page, 'Bird').click();
  await expect(page.getByRole('alert')).toBeVisible();
  await page.reload();
  await expect(heading(page, count!)).toBeVisible();
  await expect(remove(page, 'Cat')).toBeVisible();

  await page.getByRole('combobox', { name: 'Pet breed input' }).fill('shorthair');
  await page.getByRole('option', { name: 'Domestic Shorthair' }).click();
  await expect(remove(page, 'Domestic Shorthair')).toBeVisible();
  await expect(heading(page, '2 questions')).toBeVisible();
});

test('a visitor loads more questions after an error, and the longer list has its own address', async ({
  page,
  world,
}) => {
  await page.goto('/educational-center/questions/');
  const recent = page.locator('.pagedList');
  await expect(recent.getByRole('listitem')).toHaveCount(10);
  world.answer({ call: 'GET /api/educationalcenter', status: 503, times: 1 });
  await more(page, 'questions').click();
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(page).toHaveURL(/\/questions\/$/);
  await more(page, 'questions').click();
  await expect(recent.getByRole('listitem')).toHaveCount(20);
  await expect(page).toHaveURL(/\/questions\/2\/$/);
  await expect(page.getByRole('alert')).toBeHidden();
  await page.reload();
  await expect(recent.getByRole('listitem')).toHaveCount(10);
  await expect(page.locator('head [name="robots"]')).toHaveAttribute('content', 'noindex, follow');
});

test('a filter whose results fail to load changes nothing, and the list can still be extended', async ({
  page,
  world,
}) => {
  await page.goto('/educational-center/questions/');
  const recent = page.locator('.pagedList');
  await expect(recent.getByRole('listitem')).toHaveCount(10);
  await expect(filter(page, 'Cat')).toBeVisible();
  world.answer({ call: 'GET /api/search', status: 500, times: 1 });
  await filter(page, 'Cat').click();
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(filter(page, 'Cat')).toHaveAttribute('aria-pressed', 'false');
  await expect(page).toHaveURL(/\/questions\/$/);

  // The list can also be extended while the request of another filter is running.
  world.answer({ call: 'GET /api/search', status: 500, delay: 2000, times: 1 });
  const asked = world.calls('GET /api/search').length;
  await filter(page, 'Cat').click();
  await expect.poll(() => world.calls('GET /api/search').length).toBe(asked + 1);
  await more(page, 'questions').click();
  await expect(recent.getByRole('listitem')).toHaveCount(20);
  await more(page, 'questions').click();
  await expect(recent.getByRole('listitem')).toHaveCount(30);
  const titles = await recent.getByRole('heading', { level: 3 }).allTextContents();
  expect(new Set(titles).size).toBe(30);
});

test('a keyword of an article opens a search for articles and questions', async ({ page }) => {
  await page.goto('/educational-center/questions/');
  await expect(heading(page, 'Answers')).toBeVisible();
  await page.evaluate(() => app.navigate('/article/top-10-dog-questions-answered/'));
  await page.getByRole('link', { name: 'puppy', exact: true }).click();
  await expect(heading(page, 'Results for “puppy”')).toBeVisible();
  await expect(heading(page, /^\d+ articles$/)).toBeVisible();
  await expect(heading(page, /^\d+ questions?$/)).toBeVisible();
  await filter(page, 'Articles').click();
  await expect(heading(page, /^\d+ questions?$/)).toBeHidden();
  await page.reload();
  await expect(remove(page, 'Articles')).toBeVisible();
});

test('an expert finds questions without an answer, and filters questions by their topic', async ({
  page,
  world,
}) => {
  await signIn(page, world, people.hannah);
  await page.goto('/educational-center/questions/');
  await expect(page.getByText('Be the first to answer').first()).toBeVisible();
  await expect(remove(page, 'Unanswered')).toBeVisible();
  await filter(page, 'Answered').click();
  await expect(heading(page, '33 questions')).toBeVisible();
  await expect(remove(page, 'Unanswered')).toBeHidden();

  // The topic of a question works as a filter, although the service sends no id with the topic.
  await page.goto('/educational-center/dog/');
  await main(page).getByRole('button', { name: 'Skin and coat' }).first().click();
  await expect(remove(page, 'Dog')).toBeVisible();
  await expect(remove(page, 'Skin and coat')).toBeVisible();
  await expect(heading(page, /^\d+ questions$/)).toBeVisible();
});

test('the Tab key moves the focus past the button at the end of a list', async ({ page }) => {
  await page.goto('/search/questions/?query=dog');
  const button = page.getByRole('button', { name: 'Show more questions' });
  await button.focus();
  await page.keyboard.press('Tab');
  await expect(button).not.toBeFocused();
});

test.describe('on a phone', () => {
  test.use({ viewport: { width: 390, height: 844 }, hasTouch: true });

  test('a visitor types the name of a breed into the filters', async ({ page }) => {
    await page.goto('/search/?query=dog');
    await page.getByRole('button', { name: 'Filter', exact: true }).click();
    await page.getByRole('button', { name: 'Dog', exact: true }).click();
    const breed = page.getByRole('combobox', { name: 'Pet breed' });
    await breed.pressSequentially('beag');
    await expect(breed).toHaveValue('beag');
  });

  test('filters take effect only when they are applied, and stay open after an error', async ({
    page,
    world,
  }) => {
    await page.goto('/search/?query=dog');
    await expect(heading(page, '4 breeds')).toBeVisible();
    const sheet = page.getByRole('region', { name: 'Filters' });
    await page.getByRole('button', { name: 'Filter', exact: true }).click();
    await sheet.getByRole('button', { name: 'Questions' }).click();
    await sheet.getByRole('button', { name: 'Close' }).click();
    await expect(heading(page, '4 breeds')).toBeVisible();

    await page.getByRole('button', { name: 'Filter', exact: true }).click();
    await sheet.getByRole('button', { name: 'Questions' }).click();
    world.answer({ call: 'GET /api/search', status: 503, times: 1 });
    await sheet.getByRole('button', { name: 'Apply' }).click();
    await expect(page.getByRole('alert')).toBeVisible();
    await expect(sheet).toBeVisible();
    await sheet.getByRole('button', { name: 'Apply' }).click();
    await expect(sheet).toBeHidden();
    await expect(heading(page, '17 questions')).toBeVisible();
    await expect(heading(page, '4 breeds')).toBeHidden();
    await page.reload();
    await expect(heading(page, 'Results for “dog”')).toBeVisible();
    await expect(heading(page, '17 questions')).toBeVisible();
  });

  test('a visitor searches for a food on the dog page, and asks an expert when a search finds nothing', async ({
    page,
  }) => {
    await page.goto('/educational-center/dog/');
    const box = page.getByRole('searchbox', { name: 'Type name of food, drug...' });
    await box.fill('grapes');
    await box.press('Enter');
    await expect(heading(page, 'Results for “grapes”')).toBeVisible();
    await expect(heading(page, /grapes\?$/)).toBeVisible();
    await page.goBack();
    await expect(heading(page, 'Dog Center')).toBeVisible();
    await page.goto('/search/?query=zeppelin&removeAllFilters=1');
    await expect(heading(page, 'Nothing found yet')).toBeVisible();
    await page.getByRole('link', { name: 'Ask an expert' }).click();
    await expect(page).toHaveURL(/ask-a-vet/);
  });
});
