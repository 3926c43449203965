import type { Page } from '@playwright/test';
import { expect, test } from './support/app';
import { cardPage, enterCard } from './support/cards';
import { fillCart } from './support/shop';
import { people, signIn } from './support/signIn';

test.beforeEach(({ services }) => {
  services.settings = { SHOP: 'true', RX: 'true' };
});

const rope = { product_id: 31010, quantity: 1 };
const goOn = (page: Page) => page.getByRole('button', { name: 'Continue' }).click();

test('a customer orders with a saved address and card, and changes the card in the review', async ({
  page,
  world,
}) => {
  await signIn(page, world);
  await fillCart(page, world, rope);
  await page.goto('/shop/cart/');
  await page.getByRole('button', { name: 'Proceed to checkout' }).click();
  await expect(page.getByRole('radio', { name: 'Emma Carter' })).toBeChecked();
  await page.getByRole('radio', { name: 'GROUND' }).check();
  await goOn(page);
  await expect(page.getByRole('radio', { name: 'Groceries' })).toBeChecked();
  await goOn(page);
  const payment = page.getByRole('link', { name: 'change the payment method' });
  await expect(payment).toContainText('Groceries');

  await payment.click();
  await page.getByRole('radio', { name: 'Mastercard' }).check();
  const detail = 'This card has expired.';
  world.answer({ call: 'POST /payment/', status: 400, body: { detail }, times: 1 });
  await goOn(page);
  await expect(page.getByRole('alert')).toHaveText(detail);
  await goOn(page);
  await expect(payment).toContainText('Mastercard ending in 5100');
  await payment.click();
  await expect(page.getByRole('radio', { name: 'Mastercard' })).toBeChecked();
  await page.goBack();

  // A customer who leaves the page before the order is placed sees that nothing was charged.
  await expect(payment).toContainText('Mastercard');
  world.answer({ call: 'GET /checkout/', delay: 1000, times: 1 });
  await page.getByRole('button', { name: 'Place order' }).first().click();
  await page.evaluate(() => void app.navigate('/faqs/'));
  await expect(page.getByRole('alert')).toContainText('nothing was charged');
  expect(world.orders.list).toHaveLength(0);
  await page.goBack();
  await page.getByRole('button', { name: 'Place order' }).first().click();
  await expect(page.getByRole('heading', { name: 'Thank you!' })).toBeVisible();
  expect(world.orders.list).toHaveLength(1);
  expect(world.calls('PATCH /payment/wallet')).toHaveLength(0);
});

test('a customer removes saved cards, and the selected card stays selected', async ({ page, world }) => {
  await signIn(page, world);
  await fillCart(page, world, rope);
  await page.goto('/shop/payment/');
  await page.getByRole('radio', { name: 'Mastercard' }).check();
  await page.getByRole('button', { name: 'Remove Groceries' }).click();
  await expect(page.getByRole('radio')).toHaveCount(1);
  await expect(page.getByRole('radio', { name: 'Mastercard' })).toBeChecked();
  await page.getByRole('button', { name: 'Remove Mastercard' }).click();
  await expect(page.getByRole('button', { name: 'Continue' })).toBeHidden();
  await expect(page.getByRole('link', { name: 'Add credit card' })).toHaveAttribute(
    'href',
    '/shop/payment/new/',
  );
});

test.describe('with a new card', () => {
  const home = {
    street_address: '12 Oak & Elm St #3',
    city: 'Portland',
    state_province_region: 'OR',
    zip_code: '97201',
    email: 'zoe+pets@brindlo.test',
  };
  const sentAddress = {
    StateProvince: 'OR',
    PostalCode: '97201',
    AddressLine1: '12 Oak & Elm St #3',
    City: 'Portland',
  };

  test.beforeEach(async ({ page, world }) => {
    await fillCart(page, world, rope);
    await page.addInitScript((address) => {
      if (window !== top) return;
      localStorage.setItem('shippingAddress', JSON.stringify(address));
      localStorage.setItem('guestUserEmail', address.email);
    }, home);
  });

  test('a guest pays the order, and does not enter the card again after an error', async ({
    page,
    world,
  }) => {
    await page.goto('/shop/payment/new/');
    world.answer({ call: 'POST /checkout/', status: 503, times: 1 });
    await enterCard(page, '4242 4242 4242 4242');
    await expect(page.getByText('Nothing has been charged.')).toBeVisible();
    await page.getByRole('button', { name: 'Try again' }).click();
    await expect(page.getByRole('link', { name: 'change the payment method' })).toContainText(
      'Visa ending in 4242',
    );
    await expect(page.getByRole('alert')).toHaveCount(0);
    const [session] = world.calls('POST /payment/init-session');
    expect(session).toMatchObject({
      query: { email: home.email },
      body: { CustomerShippingAddress: sentAddress },
    });
    expect(world.calls('POST /payment/wallet')).toHaveLength(0);
  });

  test('a signed-in customer pays the order, and finds the card saved after going back', async ({
    page,
    world,
  }) => {
    await signIn(page, world);
    await page.goto('/shop/payment/');
    await page.getByRole('link', { name: 'Add new credit card' }).click();
    await cardPage(page).getByRole('button', { name: 'Cancel' }).click();
    await expect(page).toHaveURL('/shop/payment/');
    await page.getByRole('link', { name: 'Add new credit card' }).click();
    await enterCard(page, '4000 0000 0000 0002');
    await expect(cardPage(page).getByText('Your bank refused this card.')).toBeVisible();
    await enterCard(page, '4111 1111 1111 1111', 'Rainy days');
    await expect(page.getByRole('link', { name: 'change the payment method' })).toContainText('Rainy days');
    expect(world.wallet.of(people.emma.id)).toHaveLength(3);
    await page.goBack();
    await expect(page).toHaveURL('/shop/payment/');
    await expect(page.getByRole('radio', { name: 'Rainy days' })).toBeVisible();
  });
});

test('a guest who opens the card page too early is led to the first missing step of the checkout', async ({
  page,
  world,
}) => {
  await page.goto('/shop/payment/new/');
  await expect(page).toHaveURL('/shop/cart/');
  await fillCart(page, world, rope);
  await page.goto('/shop/payment/new/');
  await expect(page).toHaveURL('/shop/login/');
  // The saved address belongs to another guest, who ordered earlier.
  await page.evaluate(() => {
    localStorage.setItem('shippingAddress', '{"email":"otto@brindlo.test","city":"Portland"}');
    localStorage.setItem('guestUserEmail', 'zoe@brindlo.test');
  });
  await page.goto('/shop/payment/new/');
  await expect(page).toHaveURL('/shop/shipping-address/');
  await expect(page.getByLabel('City')).toHaveValue('');
  expect(world.calls('POST /payment')).toHaveLength(0);
});

test('the prescription step follows the payment, but not after a change of the card in the review', async ({
  page,
  world,
}) => {
  await signIn(page, world);
  const cart = await fillCart(page, world, { product_id: 33030, quantity: 1 });
  await page.goto('/shop/shipping-address/');
  await page.getByRole('radio', { name: 'GROUND' }).check();
  await goOn(page);
  await expect(page).toHaveURL('/shop/payment/');
  await goOn(page);
  await expect(page).toHaveURL('/shop/prescription/');
  // The review cannot be opened by its address while the prescription step is incomplete.
  await page.goto('/shop/review/');
  await expect(page).toHaveURL('/shop/prescription/');
  world.checkouts.of(cart).form[33030] = { values: { rxmedicinepetname: 'Biscuit' } };
  await page.goto('/shop/payment/update/?returnTo=review');
  await goOn(page);
  await expect(page).toHaveURL('/shop/review/');
  await page.getByRole('link', { name: 'change the payment method' }).click();
  await page.getByRole('link', { name: 'Add new credit card' }).click();
  await enterCard(page, '4242 4242 4242 4242');
  await expect(page).toHaveURL('/shop/review/');
});
