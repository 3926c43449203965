import type { Locator, Page } from '@playwright/test';
import { expect, test } from './support/app';
import { cardPage, goodCard } from './support/cards';
import { fillCart } from './support/shop';
import { signIn } from './support/signIn';

/**
 * Returns the actions of a person who uses only the keyboard. Each action fails when the focus is lost, or when
 * something covers the focused element.
 */
function keysOf(page: Page) {
  /** Presses Tab until this element has the focus. */
  async function reach(target: Locator): Promise<void> {
    await expect(target).toBeVisible();
    await expect(page.locator('body')).not.toBeFocused();
    const hasFocus = () => target.evaluate((element) => element === document.activeElement);
    for (let stop = 0; stop < 40 && !(await hasFocus()); stop += 1) await page.keyboard.press('Tab');
    await expect(target).toBeFocused();
    await expect.poll(() => target.evaluate(isUncovered)).toBe(true);
  }
  return {
    reach,
    /** Types into a field. In a list of options, the text selects the option that begins with it. */
    async type(label: string | Locator, text: string): Promise<void> {
      await reach(typeof label === 'string' ? page.getByLabel(label) : label);
      await page.keyboard.type(text);
    },
    async press(name: string | RegExp | Locator, key = 'Enter'): Promise<void> {
      const isLocator = typeof name === 'object' && 'page' in name;
      await reach(isLocator ? name : page.getByRole('button', { name }));
      await page.keyboard.press(key);
    },
    /** Checks that the focus is on this heading, where a screen reader goes on reading. */
    async hear(name: string | RegExp): Promise<void> {
      await expect(page.getByRole('heading', { name })).toBeFocused();
    },
  };
}

function isUncovered(element: Element): boolean {
  const { x, y, width, height } = element.getBoundingClientRect();
  return element.contains(document.elementFromPoint(x + width / 2, y + height / 2));
}

async function payByKeys(page: Page, price: string): Promise<void> {
  const { type, press } = keysOf(page);
  await type('Card number', goodCard);
  await type('Name on the card', 'Emma Carter');
  await type('Month', '11');
  await type('Year', '2040');
  await type('Security code', '123');
  await press(`Pay ${price}`);
}

const phone = { width: 390, height: 844 };

test.beforeEach(({ services }) => {
  services.settings = { SHOP: 'true', SERVICES: 'true' };
});

test('an owner asks a question in the forum and pays with the keyboard only', async ({ page, world }) => {
  const { type, press, hear } = keysOf(page);
  await signIn(page, world);
  await page.setViewportSize(phone);
  await page.goto('/question/new/');
  await page.getByRole('heading', { name: 'Ask an expert' }).waitFor();
  await page.keyboard.press('Tab');
  await type(page.getByRole('textbox', { name: 'Ask an expert' }), 'Biscuit scratches his ears. Why?');
  await type(page.getByRole('combobox', { name: 'Ask an expert' }), 'Skin');
  await press('Send my question');
  await hear('Who is it about?');
  await press(page.getByRole('checkbox', { name: 'Biscuit' }), 'Space');
  await press('Continue');
  await hear('How would you like your answer?');
  await press('Ask now for $5');
  await payByKeys(page, '$5.00');
  await hear('Your question is on its way');
  expect(world.payments.charges).toHaveLength(1);
});

test('an owner starts a consultation, pays and closes the tips with the keyboard only', async ({
  page,
  world,
}) => {
  const { type, press, hear } = keysOf(page);
  await signIn(page, world);
  await page.setViewportSize(phone);
  await page.goto('/consultations/');
  await page.getByRole('heading', { name: 'Consultations', exact: true }).waitFor();
  await page.keyboard.press('Tab');
  await press(page.getByRole('link', { name: 'New consultation' }));
  await press(page.getByRole('checkbox', { name: 'Biscuit' }));
  await press('Continue');
  await press('Chat now for $20');
  await type('Subject', 'Biscuit limps');
  await type('Message', 'Since Monday');
  await press('Continue');
  await payByKeys(page, '$20.00');
  await press('Tap anywhere to begin');
  await hear('Biscuit limps');
  expect(world.payments.charges).toHaveLength(1);
});

test('a guest orders and pays with the keyboard only', async ({ page, world }) => {
  const { type, press, hear } = keysOf(page);
  await fillCart(page, world, { product_id: 31010, quantity: 1 });
  await page.goto('/shop/cart/');
  await page.getByRole('heading', { name: /^Subtotal/ }).waitFor();
  await page.keyboard.press('Tab');
  await press('Proceed to checkout');
  await hear('Check out as a guest');
  await type(page.getByRole('main').getByLabel('Email').first(), 'zoe@brindlo.test');
  await press('Continue to checkout');
  await type('First name', 'Zoe');
  await type('Last name', 'Marsh');
  await type('Address 1', '8 Lake Road');
  await type('City', 'Chicago');
  await type(page.getByRole('combobox', { name: 'State' }), 'Illinois');
  await type('Zip', '60614');
  await type('Phone number', '3125550123');
  await press('Ship to this address');
  await press(page.getByRole('radio', { name: 'GROUND' }), 'Space');
  await press('Continue');
  await hear('Payment method');
  const card = cardPage(page);
  await type(card.getByLabel('Card number'), goodCard);
  await type(card.getByLabel('Expires'), '12/30');
  await type(card.getByLabel('Security code'), '123');
  await press(card.getByRole('button', { name: 'Save card' }));
  await hear('Review order');
  await press(page.getByRole('button', { name: 'Place order' }).first());
  await hear('Thank you!');
  expect(world.orders.list).toHaveLength(1);
});

test('an owner uses the weight calculator with the keyboard only, and each question gets the focus', async ({
  page,
}) => {
  const { type, press, hear } = keysOf(page);
  await page.goto('/healthy-weight-calculator/');
  await page.getByLabel('Pet name').waitFor();
  await page.keyboard.press('Tab');
  await type('Pet name', 'Biscuit');
  await type('Select pet type', 'Dog');
  await type('Input pet weight', '30');
  await type('Select activity level', 'Low');
  await press('Continue');
  await hear('1. Can you feel your dog’s ribs?');
  await press('Yes, each one, under a thin layer');
  await hear('2. Does your dog have a waist?');
  await press('Yes, a gentle curve behind the ribs');
  await hear('3. How does the belly line run?');
  await press('It rises a little');
  await hear(/^Biscuit’s weight today/);
});

test('an owner uses the food tool with the keyboard only', async ({ page }) => {
  const { reach, type, press, hear } = keysOf(page);
  await page.setViewportSize(phone);
  await page.goto('/kibblewise/');
  await page.getByPlaceholder("Enter your Pet's Name").waitFor();
  await page.keyboard.press('Tab');
  await type(page.getByPlaceholder("Enter your Pet's Name"), 'Biscuit');
  await press('Get started');
  await hear('Is Biscuit a dog or a cat?');
  await press('Dog');
  await hear('When was Biscuit born?');
  await type('Year', String(new Date().getFullYear() - 4));
  await type('Month', 'March');
  await press('Next');
  await press(/^No$/);
  await hear('What breed is Biscuit, and how heavy?');
  await type('Select Breed', 'beag');
  await page.getByRole('option', { name: 'Beagle' }).waitFor();
  for (const key of ['ArrowDown', 'Enter']) await page.keyboard.press(key);
  await type('Enter Weight', '30');
  await press('Next');
  await press('Barely, I have to press');
  await press('Yes, a gentle curve behind the ribs');
  await press('It rises a little');
  await press(/^Active/);
  await hear('What does Biscuit like?');
  await press(page.getByLabel('Dry'), 'Space');
  await press('Next');
  await hear('Does Biscuit need anything special?');
  await press('Next');
  await hear('Foods for Biscuit');
  // The bar at the bottom of the window must not cover this button.
  await reach(page.getByRole('button', { name: 'Show more foods' }));
});

test('the filter panel takes the focus when it opens, and returns it when it closes', async ({ page }) => {
  const { press } = keysOf(page);
  await page.setViewportSize(phone);
  await page.goto('/search/questions/');
  const opener = page.getByRole('button', { name: 'Filter', exact: true });
  await opener.waitFor();
  await page.keyboard.press('Tab');
  await press(opener);
  await expect(page.getByRole('button', { name: 'Close' })).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(opener).toBeFocused();
});

test('the keyboard scrolls a page that has just loaded', async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 844 });
  await page.goto('/tos/');
  const title = page.getByRole('heading', { level: 1 });
  await expect(title).toBeInViewport();
  await page.keyboard.press('End');
  await expect(title).not.toBeInViewport();
});

test('the question panel closes when it covers the focused link, unless it contains a question', async ({
  page,
}) => {
  await page.goto('/article/brushing-a-dogs-teeth/');
  const question = page.getByRole('region', { name: 'Raz i Zoz' }).getByRole('textbox');
  const below = page.getByRole('contentinfo').getByRole('link', { name: 'FAQs' });
  await question.fill('My dog');
  await below.focus();
  await expect(question).toBeVisible();
  await question.fill('');
  await below.focus();
  await expect(question).toBeHidden();
});
