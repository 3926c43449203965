import type { Page } from '@playwright/test';
import type { Choice } from '../services/commerce/cart/state.ts';
import type { World } from '../services/world.ts';
import { expect, test } from './support/app';
import { people } from './support/signIn';

const toy = { product_id: 31010, quantity: 1 };
const tablets = { product_id: 33030, quantity: 1 };
const monthlyKibble = {
  product_id: 20022,
  quantity: 1,
  auto_delivery_value: 1,
  auto_delivery_unit: 'M',
} as const;

const nextPage = '/shop/shipping-address/';

/** Fills the cart of a visitor, and opens the login page of the checkout. */
async function goToCheckout(page: Page, world: World, ...choices: Choice[]) {
  const cart = world.shop.fill(...choices);
  await page.addInitScript((record) => {
    if (!sessionStorage.getItem('hasShopped')) localStorage.setItem('cart', record);
    sessionStorage.setItem('hasShopped', 'true');
  }, JSON.stringify(cart));
  await page.goto('/login/?from=shop');
  return cart;
}

const guestEmail = (page: Page) =>
  page.locator('form', { hasText: 'Check out as a guest' }).getByLabel('Email');

test('a guest needs only an email address to go on with the checkout', async ({ page, world }) => {
  world.answer({ call: 'POST /api/subscribe', status: 503 });
  const cart = await goToCheckout(page, world, toy);
  const email = guestEmail(page);
  await email.fill('Zoe@brindlo..test');
  await page.getByRole('button', { name: 'Continue to checkout' }).click();
  await expect(page.getByText('Please enter a valid email address.')).toBeVisible();
  await expect(email).toBeFocused();
  expect(world.calls('POST /api/subscribe')).toHaveLength(0);

  await email.fill("Zoe.O'Hara@brindlo.test");
  await email.press('Enter');
  await expect(page).toHaveURL(nextPage);
  expect(await page.evaluate(() => localStorage.getItem('guestUserEmail'))).toBe("Zoe.O'Hara@brindlo.test");
  await expect
    .poll(() => world.calls('POST /api/subscribe').map(({ body }) => body))
    .toEqual([{ email: "Zoe.O'Hara@brindlo.test", source: `guest-shop-cart-${cart.id}` }]);
  expect(world.calls('POST /oauth')).toHaveLength(0);
});

for (const [name, choice] of Object.entries({
  'prescription tablets': tablets,
  'kibble every month': monthlyKibble,
})) {
  test(`a customer who buys ${name} has to create an account for the checkout`, async ({ page, world }) => {
    await goToCheckout(page, world, toy, choice);
    await expect(page.getByRole('heading', { name: 'Register with your email' })).toBeVisible();
    await expect(page.getByText('Check out as a guest')).toBeHidden();

    const form = page.locator('form', { hasText: 'Register with your email' });
    await form.getByLabel('First name').fill('Nora');
    await form.getByLabel('Last name').fill('Okafor');
    await form.getByLabel('Email').fill(people.emma.email);
    await form.getByLabel('Password').fill('short');
    await form.getByLabel('Zip code').fill('97201');
    const join = form.getByRole('button', { name: 'Create account' });
    await join.click();
    await expect(form.getByText('already has an account')).toBeVisible();
    await expect(form.getByText('at least 8 characters')).toBeVisible();

    await form.getByLabel('Email').fill('nora@brindlo.test');
    await form.getByLabel('Password').fill('purring-loudly');
    await join.click();
    await expect(page).toHaveURL(nextPage);
    expect(world.accounts.ofEmail('nora@brindlo.test')).toMatchObject({ country: 'US' });
    await page.getByRole('banner').getByRole('button', { name: 'account' }).click();
    await expect(page.getByRole('banner').getByRole('button', { name: 'Log out' })).toBeVisible();
  });
}

test('the login page asks for an account when the cart needs one, and a customer logs in there', async ({
  page,
  world,
}) => {
  await goToCheckout(page, world, toy);
  await expect(guestEmail(page)).toBeVisible();
  await page.getByRole('link', { name: 'Choose a new one' }).click();
  await expect(page).toHaveURL('/forgot-password/');
  await page.evaluate((cart) => localStorage.setItem('cart', cart), JSON.stringify(world.shop.fill(tablets)));
  await page.goBack();
  await expect(page.getByRole('heading', { name: 'Register with your email' })).toBeVisible();

  const logIn = page.getByRole('button', { name: 'Continue with email' });
  const form = page.locator('form', { has: logIn });
  await form.getByLabel('Email').fill(people.emma.email);
  await form.getByLabel('Password').fill(people.emma.password);
  await logIn.click();
  await expect(page).toHaveURL(nextPage);
});

test('the normal login page loads no code of the shop', async ({ page }) => {
  const scripts: string[] = [];
  page.on('request', (request) => scripts.push(request.url()));
  await page.goto('/login/');
  await expect(page.getByRole('button', { name: 'Log in', exact: true })).toBeVisible();
  expect(scripts.filter((address) => address.includes('CheckoutRegisterComponent'))).toEqual([]);
});
