import type { Locator, Page, Route } from '@playwright/test';
import type { World } from '../services/world.ts';
import { expect, test } from './support/app';
import { enterCard } from './support/cards';
import { fillAddress, fillCart } from './support/shop';
import { fillLogin, people, signIn } from './support/signIn';

test.beforeEach(({ services }) => {
  services.settings = { SHOP: 'true', SHOP_PROMO_CODE: 'true', AUTO_DELIVERY: 'true' };
});

const rope = { product_id: 31010, quantity: 1 };
const bed = { product_id: 31031, quantity: 1 };
const kibble = { product_id: 20022, quantity: 1, auto_delivery_value: 4, auto_delivery_unit: 'W' } as const;

const price = (page: Page, name: string) =>
  page.locator('.facts > div', { hasText: name }).filter({ visible: true }).getByRole('definition');

const open = (page: Page, address: string) => page.evaluate((target) => void app.navigate(target), address);

test('a guest uses a promo code, corrects the address, orders once and finds the order again', async ({
  page,
  world,
}) => {
  await page.goto('/shop/product/cloverline-cloud-bed/31031/');
  await page.getByRole('button', { name: 'Large' }).click();
  await page.getByRole('button', { name: 'Moss' }).click();
  await expect(page).toHaveURL(/31037/);
  await page.getByRole('button', { name: 'Add to cart' }).click();
  await expect(page.getByRole('heading', { name: 'Subtotal (1 item): $ 67.49' })).toBeVisible();
  await page.getByRole('button', { name: 'Add a promo code' }).click();
  const apply = page.getByRole('button', { name: 'Apply' });
  await apply.click();
  await expect(page.getByText('Promo Code should not be blank.')).toBeVisible();
  await page.getByLabel('Promo code').fill('10%/off?');
  await apply.click();
  await expect(page.getByText('We don’t know this promo code.')).toBeVisible();
  await page.getByLabel('Promo code').fill('happy-paws');
  await apply.click();
  await expect(page.getByText('you save $ 6.75')).toBeVisible();

  await page.getByLabel('Quantity').fill('3');
  await page.getByLabel('Quantity').press('Enter');
  await expect(page.getByText('you save $ 20.25')).toBeVisible();
  // The checkout uses the new quantity, although the customer goes on without pressing Enter.
  await page.getByLabel('Quantity').fill('2');
  await page.getByRole('button', { name: 'Proceed to checkout' }).click();
  await page
    .locator('form', { hasText: 'Check out as a guest' })
    .getByLabel('Email')
    .fill('zoe@brindlo.test');
  await page.getByRole('button', { name: 'Continue to checkout' }).click();
  const [cart] = world.shop.carts.list;
  expect(cart!.line_items).toMatchObject([{ product_id: 31037, quantity: 2 }]);

  await fillAddress(page, 'Zoe Marsh, 12 Elm St, San Diego, California, 9210');
  const ship = page.getByRole('button', { name: 'Ship to this address' });
  await ship.click();
  await expect(page.getByText('Phone number is required.')).toBeVisible();
  await page.getByLabel('Phone number').fill('6195550123');
  await ship.click();
  await expect(page.getByText('Please enter a zip code of 5 digits.')).toBeVisible();
  await page.getByLabel('Zip').fill('92101');
  await ship.click();
  const dialog = page.getByRole('dialog', { name: 'Please select the right address' });
  await expect(dialog.getByRole('radio')).toHaveCount(3);
  await dialog.getByRole('button', { name: 'Load all suggestions' }).click();
  await expect(dialog.getByRole('radio')).toHaveCount(4);
  await dialog.getByLabel('12 Elm Street').check();
  await dialog.getByRole('button', { name: 'Save selection' }).click();

  await expect(page.getByText('12 Elm Street, 92101, San Diego, CA')).toBeVisible();
  await page.reload();
  await expect(page.getByRole('radio', { name: '12 Elm Street' })).toBeChecked();
  const goOn = page.getByRole('button', { name: 'Continue' });
  await goOn.click();
  await expect(page.getByText('Please choose one first.')).toBeVisible();
  await page.getByRole('radio', { name: '2 DAY' }).check();
  await goOn.click();
  await expect(page).toHaveURL('/shop/payment/new/');
  expect(world.calls('GET /api/addresses')).toHaveLength(0);

  await enterCard(page, '4242 4242 4242 4242');
  await expect(price(page, 'Items:')).toHaveText('$ 134.98');
  await expect(price(page, 'Promo code:')).toHaveText('-$ 13.50');
  await expect(price(page, 'Shipping & handling:')).toHaveText('$ 12.95');
  await expect(price(page, 'Total before tax:')).toHaveText('$ 134.43');
  await expect(price(page, 'Estimated tax')).toHaveText('$ 8.81');
  await expect(price(page, 'Order total:')).toHaveText('$ 143.24');
  await page.getByRole('button', { name: 'Place order' }).first().dblclick();
  await expect(page.getByRole('heading', { name: 'Thank you!' })).toContainText('700100');
  await expect(page.getByRole('link', { name: 'Add my pet' })).toBeVisible();
  expect(world.calls('POST /order')).toHaveLength(1);
  expect(world.orders.list).toMatchObject([
    {
      email: 'zoe@brindlo.test',
      total_amount: 143.24,
      shipping_address: { street1: '12 Elm Street', phone: '6195550123' },
    },
  ]);

  await page.goBack();
  await expect(page.getByRole('heading', { name: 'You have no items in your cart yet' })).toBeVisible();
  await page.getByRole('main').getByRole('link', { name: 'Order history' }).click();
  await page.getByLabel('Order number').fill('700100');
  await page.getByRole('main').getByLabel('Email').fill('zoe@brindlo.test');
  await page.getByRole('button', { name: 'Get order status' }).click();
  await expect(page.getByRole('heading', { name: 'Order 700100' })).toBeVisible();
  await expect(price(page, 'Order total:')).toHaveText('$143.24');
});

test('the confirmation page of an unknown order leads to the order history', async ({ page }) => {
  await page.goto('/shop/confirmation/?id=1');
  await expect(page).toHaveURL('/order-history/');
});

test('a customer logs in at the checkout, and changes every step in the review', async ({ page, world }) => {
  const cart = await fillCart(page, world, rope, kibble);
  await page.goto('/shop/cart/');
  await page.getByRole('button', { name: 'Proceed to checkout' }).click();
  const logIn = page.locator('form', { has: page.getByRole('button', { name: 'Continue with email' }) });
  await logIn.getByLabel('Email').fill(people.emma.email);
  await logIn.getByLabel('Password').fill(people.emma.password);
  await logIn.getByRole('button').click();

  await expect(page.getByRole('radio', { name: 'Emma Carter' })).toBeChecked();
  await page.getByRole('radio', { name: 'GROUND' }).check();
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page).toHaveURL('/shop/payment/');
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByRole('link', { name: 'change the payment method' })).toContainText('Groceries');

  await page.getByRole('link', { name: 'change the shipping method' }).click();
  await expect(page.getByRole('radio', { name: 'GROUND' })).toBeChecked();
  await page.getByRole('radio', { name: 'NEXT DAY' }).check();
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(price(page, 'Shipping & handling:')).toHaveText('$ 24.95');

  await page.getByRole('link', { name: 'change the shipping address' }).click();
  await page.getByRole('radio', { name: 'Ruth Carter' }).check();
  await expect.poll(() => world.checkouts.of(cart).shipping_address?.city).toBe('Seattle');
  await page.getByRole('radio', { name: '2 DAY' }).check();
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByRole('link', { name: 'change the shipping address' })).toContainText(
    '7 Harbor Walk',
  );
  await expect(price(page, 'Estimated tax')).toHaveText('$ 3.16');

  await page.getByRole('link', { name: 'Every 4 weeks' }).click();
  await page.getByLabel('Delivery').selectOption('Just once');
  await expect.poll(() => cart.line_items[1]?.auto_delivery_value).toBeUndefined();
  await page.getByRole('button', { name: 'Update' }).click();
  await expect(page.getByText('Delivery Frequency: Just Once')).toBeVisible();

  world.catalogue.find(rope.product_id)!.stock = 0;
  const order = page.getByRole('button', { name: 'Place order' }).first();
  await order.click();
  await expect(page.getByRole('alert')).toContainText('We no longer have enough of Waggonmill Tug Rope.');
  world.catalogue.find(rope.product_id)!.stock = 5;

  // The shop receives the order, but its response gets lost. The next try must not create a second order.
  const loseAnswer = async (route: Route) => {
    await route.fetch();
    await route.abort();
  };
  await page.route('**/order/', loseAnswer, { times: 1 });
  await order.click();
  await expect(page.getByRole('alert')).toContainText('whether this has arrived');
  await order.click();
  await expect(page.getByRole('heading', { name: 'Thank you!' })).toBeVisible();
  await expect(page.getByRole('alert')).toHaveCount(0);
  expect(world.orders.list).toMatchObject([{ owner: people.emma.id, shipping_address: { city: 'Seattle' } }]);
  await expect(page.getByRole('link', { name: 'Add my pet' })).toBeHidden();
});

/** Signs Emma in, fills her cart and goes through the checkout up to the review. */
async function openReview(page: Page, world: World, ...choices: Parameters<World['shop']['fill']>) {
  await signIn(page, world);
  const cart = await fillCart(page, world, ...choices);
  await page.goto('/shop/shipping-address/');
  await page.getByRole('radio', { name: 'Ruth Carter' }).check();
  await page.getByRole('radio', { name: 'GROUND' }).check();
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByRole('radio', { name: 'Groceries' }).check();
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(price(page, 'Shipping & handling:')).toHaveText('$ 0.00');
  return cart;
}

test('a customer who goes back to the first step sees the current address and shipping method', async ({
  page,
  world,
}) => {
  const cart = await openReview(page, world, rope, kibble);
  await page.getByRole('link', { name: 'change the shipping address' }).click();
  await page.getByRole('radio', { name: 'Emma Carter' }).check();
  await page.getByRole('radio', { name: 'NEXT DAY' }).check();
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(price(page, 'Shipping & handling:')).toHaveText('$ 24.95');
  await page.evaluate(() => history.go(-4));
  await expect(page).toHaveURL('/shop/shipping-address/');
  await expect(page.getByRole('radio', { name: 'Emma Carter' })).toBeChecked();
  await expect(page.getByRole('radio', { name: 'NEXT DAY' })).toBeChecked();

  // The address and the shipping method are also selected after a visit to the cart, which calculates the costs again.
  await page.getByRole('radio', { name: 'Ruth Carter' }).check();
  await expect.poll(() => world.checkouts.of(cart).shipping_address?.city).toBe('Seattle');
  await open(page, '/shop/cart/');
  await page.getByRole('button', { name: 'Proceed to checkout' }).click();
  await expect(page.getByRole('radio', { name: 'Ruth Carter' })).toBeChecked();
  await expect(page.getByRole('radio', { name: 'NEXT DAY' })).toBeChecked();
});

test('when the cart has changed, a customer sees the new total before the order is placed', async ({
  page,
  world,
}) => {
  const cart = await openReview(page, world, rope, kibble);
  await page.getByRole('link', { name: 'Every 4 weeks' }).click();
  world.answer({ call: 'PUT /cart', delay: 800, times: 1 });
  await page.getByLabel('Quantity').last().fill('2');
  await page.getByRole('button', { name: 'Update' }).click();
  // The cart page shows the same totals, so the test first waits for a text of the review.
  await expect(page.getByText('Quantity: 2')).toBeVisible();
  await expect(price(page, 'Items:')).toHaveText('$ 89.07');

  // The cart changes, for example in another tab.
  world.shop.put(cart, bed);
  const order = page.getByRole('button', { name: 'Place order' }).first();
  await order.click();
  await expect(page.getByRole('alert')).toContainText('Your order has changed meanwhile.');
  await expect(price(page, 'Items:')).toHaveText('$ 125.06');
  expect(world.orders.list).toHaveLength(0);
  await order.click();
  await expect(page.getByRole('heading', { name: 'Thank you!' })).toBeVisible();
  expect(world.orders.list).toMatchObject([{ subtotal: 125.06 }]);
});

test('a customer who goes back and forward while the order is placed sees the confirmation', async ({
  page,
  world,
}) => {
  await openReview(page, world, bed);
  const order = page.getByRole('button', { name: 'Place order' }).first();
  for (const body of ['<h1>Welcome to our wifi</h1>', '']) {
    await page.route('**/order/', (route) => route.fulfill({ body, contentType: 'application/json' }), {
      times: 1,
    });
    await order.click();
    await expect(page.getByRole('alert')).toContainText('whether this has arrived');
  }
  let answerOrder = () => {};
  const isBack = new Promise<void>((resolve) => {
    answerOrder = resolve;
  });
  await page.route('**/order/', async (route) => {
    await isBack;
    await route.continue();
  });
  const isSent = page.waitForRequest('**/order/');
  await order.click();
  await isSent;
  await page.goBack();
  await expect(order).toBeHidden();
  await page.goForward();
  await expect(order).toBeVisible();
  answerOrder();
  await expect(page.getByRole('heading', { name: 'Thank you!' })).toBeVisible();
  expect(world.orders.list).toHaveLength(1);
});

test('a customer whose sign-in has expired at the review logs in and places the order', async ({
  page,
  world,
}) => {
  await openReview(page, world, bed);
  world.accounts.expireTokens(world.accounts.ofEmail(people.emma.email)!);
  const order = page.getByRole('button', { name: 'Place order' }).first();
  await order.click();
  await expect(page.getByText('You have been signed out.')).toBeVisible();
  await fillLogin(page, people.emma);
  await order.click();
  await expect(page.getByRole('heading', { name: 'Thank you!' })).toBeVisible();
  expect(world.orders.list).toMatchObject([{ owner: people.emma.id, line_items: [{ id: bed.product_id }] }]);
});

test('a customer who only opens the address step keeps the shipping method, and can choose another one', async ({
  page,
  world,
}) => {
  const cart = await openReview(page, world, rope, bed);
  await page.getByRole('link', { name: 'change the shipping address' }).click();
  await expect(page.getByRole('radio', { name: 'Ruth Carter' })).toBeChecked();
  const ground = page.getByRole('radio', { name: 'GROUND' });
  await expect(ground).toBeChecked();
  const method = () => world.checkouts.of(cart).shipping_method?.method_type;
  await expect.poll(method).toBe('UPS_GROUND');

  // The customer also keeps the shipping method when going back before the shipping methods have loaded.
  await page.goBack();
  world.answer({ call: 'GET /shipping-methods', delay: 3000, times: 1 });
  await page.getByRole('link', { name: 'change the shipping address' }).click();
  await expect(page.getByRole('radio', { name: 'Ruth Carter' })).toBeChecked();
  await page.goBack();
  await expect(price(page, 'Shipping & handling:')).toHaveText('$ 0.00');
  expect(method()).toBe('UPS_GROUND');
  await page.getByRole('link', { name: 'change the shipping address' }).click();

  // The response to the first change takes longer than the response to the second one.
  world.answer({ call: 'POST /shipping-method', delay: 800, times: 1 });
  await ground.press('ArrowDown');
  await page.keyboard.press('ArrowDown');
  await expect.poll(method).toBe('UPS_NEXT_DAY_AIR');
  world.answer({ call: 'POST /shipping-method', status: 400, times: 1 });
  await ground.click();
  await expect(page.getByRole('radio', { name: 'NEXT DAY' })).toBeChecked();
  await page.goBack();
  await expect(price(page, 'Shipping & handling:')).toHaveText('$ 24.95');
});

test('a customer cannot go on with a refused address, sees the reason, and can try again', async ({
  page,
  world,
}) => {
  await signIn(page, world);
  await fillCart(page, world, rope);
  await page.setViewportSize({ width: 390, height: 600 });
  await page.goto('/shop/shipping-address/');
  await expect(page).toHaveTitle(/^Shipping address/);
  const goOn = page.getByRole('button', { name: 'Continue' });
  await goOn.click();
  // On a phone, the button stays at the bottom of the window. It must not cover the message.
  const reason = page.getByText('Please choose one first.');
  const edgesOf = async (element: Locator) => {
    const { y, height } = (await element.boundingBox())!;
    return { top: y, bottom: y + height };
  };
  await expect
    .poll(async () => (await edgesOf(goOn)).top - (await edgesOf(reason)).bottom)
    .toBeGreaterThan(0);

  world.answer({
    call: 'POST /shipping-address',
    status: 400,
    body: { postal_code: ['We don’t ship there.'] },
  });
  const ruth = page.getByRole('radio', { name: 'Ruth Carter' });
  await ruth.click();
  await expect(page.getByRole('alert')).toContainText('We don’t ship there.');
  await expect(page.getByRole('button', { name: 'Continue' })).toBeHidden();
  // Another click on the same address sends it again.
  world.answerNormally();
  await ruth.check();
  await expect(page.getByRole('radio', { name: 'GROUND' })).toBeVisible();
});

test('a customer corrects an address, and the order uses it although the first request failed', async ({
  page,
  world,
}) => {
  await signIn(page, world);
  const cart = await fillCart(page, world, rope);
  await page.goto('/shop/shipping-address/');
  await page.getByRole('button', { name: 'Edit the address of Ruth' }).click();
  await page.getByLabel('Address 1').fill('9 Harbor Walk');
  world.answer({ call: 'POST /shipping-address', status: 500, times: 1 });
  await page.getByRole('button', { name: 'Save changes' }).click();
  await expect(page.getByRole('alert')).toBeVisible();
  await page.getByRole('button', { name: 'Cancel' }).click();
  await page.getByRole('radio', { name: '9 Harbor Walk' }).check();
  await expect(page.getByRole('radio', { name: 'GROUND' })).toBeVisible();
  expect(world.checkouts.of(cart).shipping_address?.street1).toBe('9 Harbor Walk');

  // The chosen suggestion replaces the whole typed address, including the state and the zip code.
  await page.getByRole('button', { name: 'Add new address' }).click();
  await fillAddress(page, 'Emma Carter, 5 Lake Rd, Chicago, Indiana, 60600');
  const suggestion = { street1: '5 Lake Road', city: 'Chicago', state: 'IL', zip: '60614', country: 'USA' };
  const body = { is_valid: false, suggested_addresses: [suggestion] };
  world.answer({ call: 'POST /address', status: 200, body, times: 1 });
  await page.getByRole('button', { name: 'Save address' }).click();
  await page.getByRole('dialog').getByLabel('5 Lake Road').check();
  await page.getByRole('button', { name: 'Save selection' }).click();
  await expect(page.getByRole('radio', { name: '5 Lake Road' })).toBeChecked();
  expect(world.calls('POST /api/addresses')).toMatchObject([
    { body: { state: 'IL', state_province_region: 'IL', zipcode: '60614', zip_code: '60614' } },
  ]);
});

test('a customer corrects a new address that the shop refuses, and the address book saves it only once', async ({
  page,
  world,
}) => {
  await signIn(page, world, people.daniel);
  await fillCart(page, world, rope);
  await page.goto('/shop/shipping-address/');
  await fillAddress(page, 'Daniel Reyes, 8 Lake Road, Chicago, Illinois, 60614');
  world.answer({
    call: 'POST /shipping-address',
    status: 400,
    body: { street1: ['Which house?'] },
    times: 1,
  });
  const save = page.getByRole('button', { name: 'Save address' });
  await save.click();
  await expect(page.getByText('Which house?')).toBeVisible();
  await page.getByLabel('Address 1').fill('8b Lake Road');
  await save.click();
  await expect(page.getByRole('radio', { name: '8b Lake Road' })).toBeChecked();
  await expect(page.getByRole('radio', { name: 'GROUND' })).toBeVisible();
  expect(world.addresses.of(people.daniel.id)).toMatchObject([{ street_address: '8b Lake Road' }]);
});

test('a customer who cancels an address form keeps the chosen address, and can correct it later', async ({
  page,
  world,
}) => {
  await signIn(page, world);
  const cart = await fillCart(page, world, rope);
  await page.goto('/shop/shipping-address/');
  await page.getByRole('radio', { name: 'Ruth Carter' }).check();
  await expect(page.getByRole('radio', { name: 'GROUND' })).toBeVisible();
  await page.getByRole('button', { name: 'Edit the address of Emma' }).click();
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(page.getByRole('radio', { name: 'Ruth Carter' })).toBeChecked();
  expect(world.checkouts.of(cart).shipping_address?.city).toBe('Seattle');

  // After a reload, text that was typed for one address doesn't appear in the form for another one.
  await page.getByRole('button', { name: 'Edit the address of Emma' }).click();
  await page.getByLabel('Address 1').fill('99 New Street');
  await page.reload();
  await page.getByRole('button', { name: 'Edit the address of Ruth' }).click();
  await expect(page.getByLabel('Address 1')).toHaveValue('7 Harbor Walk');

  await open(page, '/shop/shipping-address/edit/?id=92');
  await expect(page.getByLabel('Address 1')).toHaveValue('7 Harbor Walk');
  await page.getByLabel('Address 1').fill('9 Harbor Walk');
  await page.getByRole('button', { name: 'Ship to this address' }).click();
  await page.getByRole('radio', { name: 'GROUND' }).check();
  expect(world.addresses.find(92)?.street_address).toBe('9 Harbor Walk');
  expect(world.checkouts.of(cart).shipping_address?.street1).toBe('9 Harbor Walk');
});

test('a guest who opens a later step of the checkout has to enter an email address first', async ({
  page,
  world,
}) => {
  await page.goto('/shop/shipping-address/');
  await expect(page).toHaveURL('/shop/cart/');
  await fillCart(page, world, rope);
  for (const step of ['shipping-address', 'payment', 'review']) {
    await page.goto(`/shop/${step}/`);
    await expect(page).toHaveURL('/shop/login/');
  }
});
