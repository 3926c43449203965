import type { Locator, Page, Route } from '@playwright/test';
import { expect, test } from './support/app';

test.beforeEach(({ services }) => {
  services.settings = { SHOP: 'true', AUTO_DELIVERY: 'true' };
});

const bed = '/shop/product/cloverline-cloud-bed';
const option = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`^${name}`) });
const addToCart = (page: Page) => page.getByRole('button', { name: 'Add to cart' });
const banner = (page: Page) => page.locator('#errormanager').getByRole('alert');

test('a customer chooses a size and a color, and adds two beds to the cart', async ({ page, world }) => {
  // This link contains only the id of the product, not of one size and color.
  await page.goto('/shop/product/slug/31030/');
  await expect(page.getByRole('heading', { name: 'Cloverline Cloud Bed', level: 1 })).toBeVisible();
  await expect(page).toHaveURL(`${bed}/31031/`);
  await expect(page.getByText('$ 35.99').first()).toBeVisible();
  await expect(page.getByText('You save 10.00%')).toBeVisible();

  await option(page, 'Large').click();
  await addToCart(page).click();
  await expect(banner(page)).toHaveText('You forgot to select one of the items: Color');
  await expect(addToCart(page)).toBeFocused();
  await expect(option(page, 'Clay .not with your other choices')).toBeVisible();
  await option(page, 'Moss').click();
  await expect(page.getByText('$ 67.49').first()).toBeVisible();
  await expect(page).toHaveURL(`${bed}/31037/`);

  await page.getByLabel('Quantity').fill('0');
  await addToCart(page).click();
  await expect(page.getByText('Please enter how many you want.')).toBeVisible();
  await page.getByLabel('Quantity').fill('2');
  await addToCart(page).click();
  await expect(page).toHaveURL('/shop/cart/');
  expect(world.shop.carts.list).toMatchObject([{ line_items: [{ product_id: 31037, quantity: 2 }] }]);

  // The next product is added while the page is still loading the cart. The old content must not replace the new one.
  const sendLate = async (route: Route) => {
    const response = await route.fetch();
    setTimeout(() => route.fulfill({ response }), 1500);
  };
  await page.route(/\/cart\/\d+\?/, sendLate, { times: 1 });
  const oldCart = page.waitForResponse(/\/cart\/\d+\?/);
  await page.goto(`${bed}/31031/`);
  await addToCart(page).click();
  await (await oldCart).finished();
  await expect(page).toHaveURL('/shop/cart/');
  await expect(page.getByRole('heading', { name: /3 items/ })).toBeVisible();
});

test('a variant that fails to load or loads too late does not replace the chosen one', async ({
  page,
  world,
}) => {
  await page.goto(`${bed}/31031/`);
  await option(page, 'Clay').click();
  world.answer({ call: 'GET /catalog/products/31032', status: 500, times: 1 });
  await option(page, 'Small').click();
  await expect(banner(page)).toBeVisible();
  await expect(option(page, 'Dusk')).toHaveAttribute('aria-pressed', 'true');
  await expect(page).toHaveURL(`${bed}/31031/`);

  // While Medium in Clay is still loading, the customer chooses Large in Dusk with the keyboard.
  world.answer({ call: 'GET /catalog/products/31034', delay: 1500 });
  const lateAnswer = page.waitForResponse(/products\/31034/);
  await option(page, 'Clay').click();
  await option(page, 'Medium').click();
  await option(page, 'Large').press('Enter');
  await option(page, 'Dusk').press('Enter');
  await expect(page).toHaveURL(`${bed}/31036/`);
  await expect(option(page, 'Dusk')).toBeFocused();
  await lateAnswer;
  await expect(page).toHaveURL(`${bed}/31036/`);
  await expect(page.getByText('$ 67.49').first()).toBeVisible();
});

test('a customer cannot buy a product that is out of stock, and chooses auto-delivery for another', async ({
  page,
  world,
}) => {
  await page.goto(`${bed}/31034/`);
  await expect(page.getByText('This product is out of stock')).toBeVisible();
  await expect(addToCart(page)).toBeDisabled();

  world.answer({ call: 'GET /catalog/inventory', status: 503, times: 1 });
  await page.goto('/shop/product/larkmoor-flea-tick-drops-dogs/35031/');
  await page.getByLabel('Delivery', { exact: true }).selectOption('Every 8 weeks');
  await option(page, '23-44 LB').click();
  await expect(page).toHaveURL(/35032/);
  await expect(page.getByLabel('Delivery', { exact: true })).toHaveValue('8 weeks');
  await addToCart(page).click();
  await expect(page).toHaveURL('/shop/cart/');
  expect(world.shop.carts.list[0]!.line_items).toMatchObject([
    { product_id: 35032, quantity: 1, auto_delivery_value: 8, auto_delivery_unit: 'W' },
  ]);
});

test.describe('on a phone', () => {
  test.use({ viewport: { width: 390, height: 664 } });

  test('a customer sees why a product cannot be added to the cart, and nothing is added', async ({
    page,
    world,
  }) => {
    const change = (id: number, part: object) =>
      page.route(`**/catalog/products/${id}*`, async (route) => {
        const answer = await route.fetch();
        await route.fulfill({ json: { ...(await answer.json()), ...part } });
      });
    const halfYears = [6, 12].map((value) => ({ value, unit: 'months' }));
    await change(35032, { repeat_delivery_available_intervals: halfYears });
    await page.goto('/shop/product/larkmoor-flea-tick-drops-dogs/35031/');
    const delivery = page.getByLabel('Delivery', { exact: true });
    await delivery.selectOption('Every 8 weeks');
    await option(page, '23-44 LB').click();
    await expect(page).toHaveURL(/35032/);
    await expect(delivery.getByRole('option', { name: 'Every 6 months' })).toBeAttached();
    await expect(delivery).toHaveValue('');

    world.answer({
      call: 'POST /cart',
      status: 400,
      body: { product_id: ['Not in your state.'] },
      times: 1,
    });
    await addToCart(page).click();
    await expect(banner(page)).toHaveText('Not in your state.');
    await page.getByLabel('Quantity').fill('900');
    await addToCart(page).click();
    const reason = page.getByText(/^We have \d+ of these/);
    await expect(reason).toBeVisible();
    // The button stays at the bottom of the window. It must not cover the message.
    const top = async (element: Locator) => (await element.boundingBox())!.y;
    expect((await top(reason)) + 20).toBeLessThan(await top(addToCart(page)));

    const values = [
      { variant_id: 31031, default: true, values: { Size: 'Small' } },
      { variant_id: 31037, values: { Size: 'Large', Color: 'Moss' } },
    ];
    await change(31031, { variants: { labels: ['Size', 'Color'], values } });
    await page.goto(`${bed}/31031/`);
    await option(page, 'Moss').click();
    await expect(banner(page)).toContainText('It doesn’t come in this combination.');
    await page.getByRole('button', { name: 'Close notification' }).click();
    await addToCart(page).click();
    await expect(banner(page)).toContainText('It doesn’t come in this combination.');
    expect(world.shop.carts.list).toEqual([]);
  });
});

test('the description of a product keeps its formatting, but cannot run code', async ({ page }) => {
  await page.route('**/catalog/products/31010*', async (route) => {
    const product = await (await route.fetch()).json();
    const [picture] = product.images;
    await route.fulfill({
      json: {
        ...product,
        images: [picture, picture, picture],
        long_description: '<b>Strong</b> as teeth<img src=x onerror="document.title = \'run\'">\r\nWashable',
      },
    });
  });
  await page.goto('/shop/product/rope/31010/');
  await expect(page.getByText('Washable')).toBeVisible();
  await expect(page.locator('b', { hasText: 'Strong' })).toBeVisible();
  await expect(page.locator('[onerror]')).toHaveCount(0);
  await page.getByRole('button', { name: 'Next picture' }).click();
  await expect(page.getByRole('button', { name: 'Picture 2 of 3' })).toHaveAttribute('aria-current', 'true');
});

test('a customer who comes from the food tool sees the score of the food', async ({ page, world }) => {
  await page.goto('/shop/product/food/20261/?page=kibblewise');
  await expect(page.locator('.scorePie')).toBeVisible();
  world.answer({ call: 'GET /-/food', status: 404 });
  await page.reload();
  await expect(banner(page)).toHaveText('Impossible to reach the data');
});
