import type { Page } from '@playwright/test';
import { emmasHome } from '../services/commerce/orders/seeds.ts';
import { expect, test } from './support/app';
import { people, signIn } from './support/signIn';

const banner = (page: Page) => page.locator('#errormanager').getByRole('alert');

test('a guest finds an order by its number and email address', async ({ page, world }) => {
  await page.goto('/order-history/');
  await page.getByRole('button', { name: 'Get order status' }).click();
  await expect(page.getByText('Please enter the order number.')).toBeVisible();
  await expect(page.getByText('Please enter the email address you ordered with.')).toBeVisible();
  expect(world.calls('GET /orders')).toEqual([]);

  const email = page.getByRole('main').getByLabel('Email');
  await page.getByLabel('Order number').fill('700058');
  await email.fill('someone@else.test');
  world.answer({ call: 'GET /orders', status: 503, times: 1 });
  await page.getByRole('button', { name: 'Get order status' }).click();
  await expect(banner(page)).toContainText('Please try again');
  await page.getByRole('button', { name: 'Get order status' }).click();
  await expect(banner(page)).toHaveText('The order was not found.');

  await email.fill('ruth+cats@brindlo.test');
  await page.getByRole('button', { name: 'Get order status' }).click();
  await expect(page.getByRole('heading', { name: 'Order 700058' })).toBeVisible();
  await expect(page).toHaveURL('/shop/order/?id=700058&email=ruth%2Bcats%40brindlo.test');
  await expect(page.getByText('Larkmoor Flea Drops for Cats')).toBeVisible();
  await expect(page.locator('.facts__total')).toContainText('$35.64');
  // Each of the three searches sent one request. The page of the order used the response of the last one.
  expect(world.calls('GET /orders/700058')).toHaveLength(3);
  await page.goBack();
  await expect(page.getByLabel('Order number')).toHaveValue('700058');
});

test('a customer finds the tracking link of an order, and opens a product to buy it again', async ({
  page,
  world,
  services,
}) => {
  services.settings = { SHOP: 'true' };
  await signIn(page, world);
  await page.goto('/order-history/');
  const latest = page.locator('section').filter({ hasText: 'Order 700072' });
  await expect(latest.getByRole('link', { name: 'View order details' })).toHaveCount(1);
  await expect(latest.getByRole('link', { name: 'Track package' })).toHaveAttribute(
    'href',
    /^https:.*BR-7240$/,
  );
  await page.getByRole('link', { name: 'Order 700031' }).click();
  await expect(page.getByText('Promo code:')).toBeVisible();
  await page.getByRole('link', { name: 'Buy it again' }).first().click();
  await expect(page.getByRole('heading', { name: 'Cloverline Cloud Bed', level: 1 })).toBeVisible();
});

test('a customer cancels an auto-delivery and starts it again', async ({ page, world, services }) => {
  services.settings = { AUTO_DELIVERY_SHOW_REASON_INPUT: 'true' };
  await signIn(page, world);
  await page.goto('/auto-delivery/subscriptions/');
  const drops = page.getByRole('listitem').filter({ hasText: 'Flea & Tick Drops' });
  const status = () => world.subscriptions.find(901)!.status;
  await drops.getByRole('button', { name: 'Cancel auto-delivery' }).click();
  await page.getByLabel('I have too much of it').check();

  world.answer({ call: 'PUT /repeat_delivery', status: 500, times: 1 });
  await page.getByRole('button', { name: 'Yes, stop it' }).click();
  await expect(banner(page)).toBeVisible();
  await expect(drops.getByRole('button', { name: 'Cancel auto-delivery' })).toBeVisible();
  expect(status()).toBe('A');

  await drops.getByRole('button', { name: 'Cancel auto-delivery' }).click();
  await page.getByLabel('Another reason').fill('He moved out');
  await page.getByRole('button', { name: 'Yes, stop it' }).click();
  await expect(drops.getByRole('button', { name: 'Start again' })).toBeVisible();
  expect(world.subscriptions.find(901)).toMatchObject({ status: 'C', reason: 'He moved out' });
  await page.reload();
  const startAgain = drops.getByRole('button', { name: 'Start again' });
  await expect(startAgain).toBeVisible();
  // The shop starts the delivery again, although the app doesn't receive its response.
  await page.route(
    '**/repeat_delivery/*',
    async (route) => {
      await route.fetch();
      await route.abort();
    },
    { times: 1 },
  );
  await startAgain.click();
  await expect(banner(page)).toBeVisible();
  await expect(drops.getByRole('button', { name: 'Cancel auto-delivery' })).toBeVisible();
  expect(status()).toBe('A');
});

test('a customer without orders sees empty lists, and then the first order and its auto-delivery', async ({
  page,
  world,
}) => {
  await signIn(page, world, people.daniel);
  await page.goto('/order-history/');
  await expect(page.getByRole('heading', { name: 'No orders yet' })).toBeVisible();
  await page.goto('/auto-delivery/subscriptions/');
  await expect(page.getByRole('heading', { name: 'Nothing comes by itself yet' })).toBeVisible();

  const drops = { product_id: 35040, quantity: 2, auto_delivery_value: 8, auto_delivery_unit: 'W' } as const;
  const checkout = {
    shipping_address: emmasHome,
    shipping_method: { method_type: 'UPS_GROUND', description: 'Slowly', shipping_cost: 0 },
    payment_method: { CardNickname: 'Cats', CardName: 'Visa', LastFour: '4242' },
    form: {},
  };
  const { id: owner, email } = people.daniel;
  world.orders.place(world.shop.fill(drops), checkout, { owner, email });
  await page.reload();
  await expect(page.getByText('Every 8 weeks')).toBeVisible();
  await page.goto('/order-history/');
  await expect(page.getByText('Larkmoor Flea Drops for Cats')).toBeVisible();
});
