/*
 * Runs the cart pages in a browser while the cases change the shop's records behind the page's
 * back. A cart is known in two places, the shop in `world` and `localStorage` in the browser, and
 * much of the code makes these disagree and then checks which message, products and subtotal the
 * customer gets. Changes made through `world` reach the page only with its next request or a
 * reload, so the order of these steps matters.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, test } from './support/app';
import { fillCart } from './support/shop';
import { signIn } from './support/signIn';

test.beforeEach(({ services }) => {
  // A new object for each test, so the banner setting that the last case adds stays out of the
  // others.
  services.settings = { SHOP: 'true', SHOP_PROMO_CODE: 'true', AUTO_DELIVERY: 'true' };
});

const rope = { product_id: 31010, quantity: 1 };
const bed = { product_id: 31031, quantity: 1 };

/**
 * The closing bracket is left to the caller, who decides how much to check: '1 item)' matches the
 * count alone, '1 item): $ 35.99' the amount too.
 */
const subtotal = (page: Page, text: string) => page.getByRole('heading', { name: `Subtotal (${text}` });
const emptyCart = (page: Page) => page.getByRole('heading', { name: 'You have no items in your cart yet' });
const alert = (page: Page) => page.getByRole('alert');

test('a customer sees why the shop refuses a quantity, and removes all products', async ({ page, world }) => {
  await fillCart(page, world, rope, bed);
  await page.goto('/shop/cart/');
  const quantity = page.getByLabel('Quantity').first();
  await quantity.fill('99');
  await quantity.press('Enter');
  await expect(page.getByText('We have 75 of these.')).toBeVisible();
  await expect(page.getByText('Something went wrong')).toBeHidden();
  // The refused 99 does not stay in the field, which shows the quantity the cart still has.
  await expect(quantity).toHaveValue('1');
  // The customer can go on to the checkout after the error.
  await page.getByRole('button', { name: 'Proceed to checkout' }).click();
  // Nobody has signed in here, so the checkout leads to the login page first.
  await expect(page).toHaveURL('/shop/login/');
  await page.goBack();

  // The click on "Remove" moves the focus out of the field, so the app sends the new quantity first.
  await quantity.fill('3');
  // The delay lies between pressing and releasing the mouse button. The field loses focus on the
  // press, so the cart may be redrawn before the click is complete, and the click must still
  // count.
  await page.getByRole('button', { name: 'Remove: Waggonmill Tug Rope' }).click({ delay: 300 });
  // This is the price of the bed alone, so the rope is gone despite its new quantity.
  await expect(subtotal(page, '1 item): $ 35.99')).toBeVisible();
  await page.getByRole('button', { name: /^Remove/ }).click();
  await expect(emptyCart(page)).toBeVisible();
  expect(await page.evaluate(() => localStorage.getItem('cart'))).toBeNull();
});

test('a customer who opens a link gets its product in the cart once, or sees why it cannot be added', async ({
  page,
  world,
}) => {
  await page.goto('/shop/cart/?sku=31010&addToCart=1');
  await expect(subtotal(page, '1 item)')).toBeVisible();
  // The query has left the address, which is why the reload below does not add the product a
  // second time.
  await expect(page).toHaveURL('/shop/cart/');
  await page.reload();
  await expect(subtotal(page, '1 item)')).toBeVisible();
  for (const [query, reason] of [
    ['sku=31010&addToCart=90', 'We have 75 of these.'],
    ['sku=31034&addToCart=1', 'we don’t have this any more'],
    ['sku=1&addToCart=1', 'we don’t have this any more'],
  ]) {
    await page.goto(`/shop/cart/?${query}`);
    await expect(alert(page)).toContainText(reason!);
    await expect(subtotal(page, '1 item)')).toBeVisible();
  }
  // Arrays must match in length, so this also proves that the refused links made no second cart
  // and no extra line.
  expect(world.shop.carts.list).toMatchObject([{ line_items: [{ product_id: 31010, quantity: 1 }] }]);
});

test('a customer sees the changes that were made to the cart in another tab', async ({ page, world }) => {
  await signIn(page, world);
  const cart = await fillCart(page, world, rope);
  await page.goto('/shop/cart/');
  const quantity = page.getByLabel('Quantity').first();
  const remove = page.getByRole('button', { name: /^Remove/ });
  await expect(quantity).toBeVisible();

  world.shop.put(cart, bed);
  await quantity.fill('2');
  await quantity.press('Enter');
  // The page learns of the bed from the answer to its own update: two ropes and one bed make 3
  // items on two lines.
  await expect(subtotal(page, '3 items)')).toBeVisible();
  await expect(remove).toHaveCount(2);

  // Takes the bed out in the shop only. The page still shows its button, so the next click asks to
  // remove a line that no longer exists.
  world.shop.takeOut(cart, cart.line_items[1]!);
  await remove.last().click();
  await expect(alert(page)).toContainText('Your cart has changed meanwhile');
  await expect(remove).toHaveCount(1);

  world.shop.carts.remove(cart);
  await quantity.fill('3');
  await quantity.press('Enter');
  await expect(alert(page)).toContainText('This cart is over.');
  await expect(emptyCart(page)).toBeVisible();
});

test('after a reload, the cart shows its current products and their own delivery intervals', async ({
  page,
  world,
}) => {
  const food = { product_id: 20022, quantity: 1, auto_delivery_value: 4, auto_delivery_unit: 'W' } as const;
  const drops = { ...food, product_id: 35032, auto_delivery_value: 8 };
  const cart = await fillCart(page, world, food, drops);
  await page.goto('/shop/cart/');
  const delivery = page.getByLabel('Delivery');
  await expect(delivery).toHaveCount(2);
  // With the food gone, the drops move up to index 0, so the next statement changes their
  // intervals.
  world.shop.takeOut(cart, cart.line_items[0]!);
  // The shop no longer offers the interval of 8 weeks, but products that already have it keep it.
  cart.line_items[0]!.repeat_delivery_available_intervals = [{ value: 4, unit: 'weeks' }];
  await page.reload();
  await expect(delivery).toHaveCount(1);
  // A 4 here would be the interval of the removed food, or the only one still on offer.
  await expect(delivery).toHaveValue('8');
});

test('a customer whose cart no longer exists sees a message at every step, and starts a new cart', async ({
  page,
  world,
}) => {
  await signIn(page, world);
  // Locators are resolved when used, so they can be built before their pages open. The optional
  // third part is for a step whose first click does not yet send the cart to the shop.
  const steps: [address: string, target: Locator, goOn?: () => Promise<void>][] = [
    ['/shop/shipping-address/', page.getByRole('radio', { name: 'GROUND' })],
    ['/shop/payment/', page.getByRole('button', { name: 'Continue' })],
    [
      '/shop/cart/',
      page.getByRole('button', { name: 'Add a promo code' }),
      async () => {
        await page.getByLabel('Promo code').fill('happy-paws');
        await page.getByRole('button', { name: 'Apply' }).click();
      },
    ],
  ];
  for (const [address, target, goOn] of steps) {
    const cart = world.shop.fill(rope);
    // `localStorage` belongs to an origin, so a page of the app must be open before the cart can
    // be stored for the next address.
    await page.goto('/shop/');
    await page.evaluate((record) => localStorage.setItem('cart', record), JSON.stringify(cart));
    await page.goto(address);
    await expect(target).toBeVisible();
    // Removed only after the target is visible, so the page has loaded with a valid cart and meets
    // the loss on the click.
    world.shop.carts.remove(cart);
    await target.click();
    await goOn?.();
    await expect(alert(page)).toContainText('This cart is over.');
    await expect(emptyCart(page)).toBeVisible();
  }

  const cart = world.shop.fill(rope);
  await page.goto('/shop/');
  await page.evaluate((record) => localStorage.setItem('cart', record), JSON.stringify(cart));
  await page.goto('/shop/product/cloverline-cloud-bed/31031/');
  await expect(page.getByRole('heading', { name: 'Other Products' })).toBeVisible();
  world.shop.carts.remove(cart);
  await page.getByRole('button', { name: 'Add to cart' }).click();
  // The bed alone is counted: adding a product starts a new cart without the old rope, and no
  // message appears.
  await expect(subtotal(page, '1 item): $ 35.99')).toBeVisible();
  await expect(alert(page)).toHaveCount(0);
});

test('with large text on a small phone, no banner and no fixed button cover the cart', async ({
  page,
  services,
  world,
}) => {
  services.settings['FREE_SHIPPING_BANNER'] = 'true';
  await page.setViewportSize({ width: 320, height: 568 });
  await fillCart(page, world, rope);
  await page.goto('/shop/cart/');
  const offer = page.getByRole('complementary', { name: 'Offer' });
  const checkOut = page.getByRole('button', { name: 'Proceed to checkout' });
  await expect(offer).toBeVisible();
  // Both are checked at normal text size first, so their absence later is due to the larger text.
  await expect(checkOut).toBeInViewport();
  await page.evaluate(() => {
    document.documentElement.style.fontSize = '200%';
  });
  await expect(offer).toBeHidden();
  // The button still exists but lies outside the visible area, whereas the banner is hidden
  // altogether.
  await expect(checkOut).not.toBeInViewport();
});
