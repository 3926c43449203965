import type { Page } from '@playwright/test';
import { products as library } from '../services/library/products';
import { expect, test } from './support/app';

const dogFoods = library.filter(({ category }) => category === 'dog-food').length;

const main = (page: Page) => page.getByRole('main');
const products = (page: Page) =>
  main(page)
    .getByRole('listitem')
    .filter({ has: page.getByRole('heading') });
const results = (page: Page) => main(page).getByRole('status');
const filters = (page: Page) => main(page).getByRole('button', { name: /^Filter \(/ });
const prices = async (page: Page) =>
  (await products(page).allInnerTexts()).map((text) => Number(/\$ ([\d.]+)/.exec(text)![1]));

test.beforeEach(({ services }) => {
  services.settings = { SHOP: 'true' };
});

test.describe('on a phone', () => {
  test.use({ viewport: { width: 390, height: 844 }, hasTouch: true });

  test('a customer filters dog food, and the filters stay after a reload and after going back', async ({
    page,
  }) => {
    await page.goto('/shop/');
    await main(page).getByRole('link', { name: 'Dog', exact: true }).click();
    // The test waits until the previous page has slid away. Until then, both pages are in the document.
    await expect(main(page).getByRole('heading', { name: 'Dog', exact: true })).toBeVisible();
    await expect(main(page)).toHaveCount(1);
    await main(page).getByRole('link', { name: 'Dog Food' }).click();
    await expect(main(page).getByRole('heading', { name: 'Dog Food' })).toBeVisible();
    await expect(main(page)).toHaveCount(1);
    await expect(results(page)).toHaveText(`${dogFoods} Results`);

    await filters(page).click();
    await page.getByRole('radio', { name: 'Price low to high' }).click();
    await expect(filters(page)).toHaveText('Filter (1)');
    await page.getByRole('radio', { name: 'Fernhill' }).click();
    await expect(filters(page)).toHaveText('Filter (2)');
    await expect(results(page)).not.toHaveText(`${dogFoods} Results`);
    const shown = await prices(page);
    expect(shown).toEqual([...shown].sort((one, other) => one - other));

    await page.reload();
    await expect(filters(page)).toHaveText('Filter (2)');
    await expect.poll(() => prices(page)).toEqual(shown);
    await filters(page).click();
    await expect(page.getByRole('radio', { name: 'Fernhill' })).toBeChecked();
    await expect(page.getByRole('radio', { name: 'Brackenbow' })).not.toBeChecked();

    // Going back from another page keeps both filters. Going back once more removes the last one.
    await page.getByRole('navigation', { name: 'Where you are' }).getByRole('link', { name: 'Shop' }).click();
    await expect(main(page).getByRole('heading', { name: 'Shop by pet' })).toBeVisible();
    await page.goBack();
    await expect(filters(page)).toHaveText('Filter (2)');
    await expect.poll(() => prices(page)).toEqual(shown);
    await page.goBack();
    await expect(main(page).getByText(`${dogFoods} Results`)).toBeVisible();
    await expect(main(page)).toHaveCount(1);
    await expect(filters(page)).toHaveText('Filter (1)');
  });
});

test('a customer loads all products of a category, and the last of two quickly chosen filters counts', async ({
  page,
  world,
}) => {
  await page.goto('/shop/catalog/dog-food/101/');
  await expect(products(page)).toHaveCount(12);
  const more = main(page).getByRole('link', { name: 'Show more' });
  world.answer({ call: 'GET /catalog/products', status: 500, times: 1 });
  await more.click();
  await expect(page.getByRole('alert')).toBeVisible();
  await more.dblclick();
  await expect(products(page)).toHaveCount(24);
  await expect(page).toHaveURL(/\/shop\/catalog\/dog-food\/101\/\?page=2$/);
  await more.click();
  await expect(products(page)).toHaveCount(dogFoods);
  await expect(more).toBeHidden();

  world.answer({ call: 'GET /catalog/products', delay: 1500, times: 1 });
  await page.getByRole('radio', { name: 'Brackenbow' }).click();
  await page.getByRole('radio', { name: 'Fernhill' }).click();
  const makers = main(page).getByRole('heading', { level: 3 });
  await expect(makers.filter({ hasNotText: 'Fernhill' })).toHaveCount(0);
  await expect.poll(() => world.calls('GET /catalog/products').at(-1)?.query['facet_brands']).toBe('1');
  await expect(makers.first()).toContainText('Fernhill');

  await page.getByRole('button', { name: 'Clear all filters' }).click();
  await expect(results(page)).toHaveText(`${dogFoods} Results`);
  await expect(page).toHaveURL(/\/101\/$/);
});

test('a customer chooses a brand from the list of brands, and filters its products', async ({ page }) => {
  await page.goto('/shop/brands/');
  await main(page).getByRole('link', { name: 'Moss & Muddle' }).click();
  await expect(page.getByRole('heading', { level: 1 })).toHaveText('Moss & Muddle');
  await expect(products(page)).toHaveCount(3);
  await page.getByRole('radio', { name: 'Under $15' }).click();
  await expect(products(page)).toHaveCount(2);
});

test('a search in the shop finds products by words, and a product number opens the product', async ({
  page,
  world,
}) => {
  await page.goto('/shop/catalog/?keyword=cat%20toys');
  await expect(page.getByRole('heading', { level: 1 })).toHaveText('You searched for cat toys');
  await page.getByRole('radio', { name: 'Price high to low' }).click();
  await expect(page).toHaveURL(/\?keyword=cat%20toys&sort=price&direction=desc$/);
  await expect.poll(() => prices(page)).toEqual([...(await prices(page))].sort((one, other) => other - one));

  // The customer presses the arrow key twice. The first sort order loads slowly, and the second one fails to load. The
  // sort order of the shown products stays selected.
  world.answer({ call: 'GET /catalog/products', status: 500, times: 1 });
  world.answer({ call: 'GET /catalog/products', delay: 5000, times: 1 });
  const asked = world.calls('GET /catalog/products').length;
  await page.keyboard.press('ArrowUp');
  await expect.poll(() => world.calls('GET /catalog/products').length).toBe(asked + 1);
  await page.keyboard.press('ArrowUp');
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(page.getByRole('radio', { name: 'Price high to low' })).toBeChecked();
  await expect(page).toHaveURL(/&sort=price&direction=desc$/);

  await page.goto('/shop/catalog/?keyword=zebra');
  await expect(main(page).getByRole('link', { name: 'See the shop' })).toBeVisible();

  await page.goto('/shop/catalog/?keyword=31002');
  await expect(page).toHaveURL(/\/shop\/product\/[\w-]+\/31002\/$/);
});

test('the landing page of the retail brand leads to the shop and answers common questions', async ({
  page,
  services,
  world,
}) => {
  await page.goto('/quillmarkpets/');
  await expect(page.getByRole('heading', { level: 1 })).not.toContainText('Quillmark');
  services.settings = { SHOP: 'true', ENABLE_QMK_LANDING_PAGE: 'true' };
  await page.goto('/quillmarkpets/');
  await expect(main(page).getByRole('link', { name: 'Dog', exact: true })).toBeVisible();
  // When a row of products fails to load, the rest of the page stays.
  world.answer({ call: 'GET /catalog/products', status: 404, times: 1 });
  await page.reload();
  await expect(main(page).getByRole('link', { name: 'Dog', exact: true })).toBeVisible();
  await expect(main(page).getByText('Loading')).toHaveCount(0);
  const question = main(page).getByText('Can I cancel?');
  const answer = main(page).getByText('Yes, at any time');
  await question.click();
  await expect(answer).toBeVisible();
  await question.click();
  await expect(answer).toBeHidden();
});
