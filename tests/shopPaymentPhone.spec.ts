import type { Page } from '@playwright/test';
import type { World } from '../services/world.ts';
import { expect, test } from './support/phone';
import { fillCart } from './support/shop';
import { signIn } from './support/signIn';

const street_address = '12 Oak & Elm St #3';

/** Fills the cart, and saves the shipping address that the payment page needs. */
async function prepareCheckout(page: Page, world: World) {
  const cart = await fillCart(page, world, { product_id: 31010, quantity: 1 });
  const email = 'zoe@brindlo.test';
  const address = { street_address, city: 'Portland', state_province_region: 'OR', zip_code: '97201', email };
  await page.addInitScript((record) => {
    localStorage.setItem('shippingAddress', JSON.stringify(record));
    localStorage.setItem('guestUserEmail', record.email);
  }, address);
  return cart;
}

test.beforeEach(({ services }) => {
  services.settings = { SHOP: 'true' };
});

test('in the phone app, a customer enters a card in a window whose address has no access token', async ({
  phone,
  page,
  world,
}) => {
  await signIn(page, world);
  const cart = await prepareCheckout(page, world);
  await phone.open('shop/payment/new/');
  await expect.poll(() => phone.calls('browser.open')).toHaveLength(1);
  const address = new URL(String(phone.calls('browser.open')[0]![0]));
  expect(address.pathname).toBe('/webview/payment.html');
  expect([...address.searchParams]).toEqual([
    ['route', 'checkout'],
    ['state_province_region', 'OR'],
    ['zipcode', '97201'],
    ['street_address', street_address],
    ['city', 'Portland'],
    ['cart_id', String(cart.id)],
  ]);
  expect(world.calls('POST /payment')).toHaveLength(0);
});

test('in the phone app, a guest is asked to sign in before paying', async ({ phone, page, world }) => {
  await prepareCheckout(page, world);
  await phone.open('shop/payment/new/');
  await expect(page.getByRole('heading', { name: 'Sign in to pay in the app' })).toBeVisible();
  await page.getByRole('link', { name: 'Sign in' }).click();
  await expect(page.getByRole('button', { name: 'Continue with email' })).toBeVisible();
  expect(phone.calls('browser.open')).toHaveLength(0);
});
