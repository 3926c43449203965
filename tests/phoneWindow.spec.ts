/*
 * Checks that the important parts of a page stay visible when the window gets low, because the
 * keyboard is open or the phone is held sideways. A test browser has no phone keyboard, so
 * `turnKeyboard` imitates one with the events and the smaller window that it causes. `isWhole`
 * then demands that a field or button is completely in view. The last test measures how much of a
 * very low window is left for the content.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, test } from './support/phone';
import { fillCart } from './support/shop';
import { signIn } from './support/signIn';

test.beforeEach(async ({ services, page, world }) => {
  services.settings = { SHOP: 'true', FREE_SHIPPING_BANNER: 'true' };
  await signIn(page, world);
});

/** Opens or closes the phone's keyboard: sends its events, and leaves this height for the window. */
async function turnKeyboard(page: Page, event: string, height: number): Promise<void> {
  const tell = (name: string) => page.evaluate((type) => window.dispatchEvent(new Event(type)), name);
  // The order matters: the first event announces the keyboard, then the window changes its height,
  // and only then does the second event say that the keyboard is open. Closing has no second
  // event.
  await tell(event);
  await page.setViewportSize({ ...page.viewportSize()!, height });
  if (event === 'keyboardWillShow') await tell('native.keyboardshow');
}

/**
 * A ratio of 1 means that every part of the element is inside the window; by default, a single
 * visible pixel would be enough.
 */
const isWhole = (part: Locator) => expect(part).toBeInViewport({ ratio: 1 });

test('the keyboard does not cover the focused field, and hides the tab bar while it is open', async ({
  phone,
  page,
}) => {
  await phone.open('pet/new/?full=true');
  const field = page.getByLabel('Insurance policy number');
  const tabs = page.getByRole('navigation', { name: 'Tabs' });
  await field.focus();
  await turnKeyboard(page, 'keyboardWillShow', 480);
  await isWhole(field);
  await expect(tabs).toBeHidden();
  await turnKeyboard(page, 'keyboardWillHide', 844);
  await isWhole(tabs);
  // The field must still be in view after the window has grown back from 480 to 844 pixels.
  await isWhole(field);

  await page.setViewportSize({ width: 844, height: 390 });
  await phone.open('forgot-password/');
  const email = page.getByLabel('Email address');
  await email.focus();
  // Sideways, the keyboard leaves only 200 of the 390 pixels.
  await turnKeyboard(page, 'keyboardWillShow', 200);
  await isWhole(email);
});

test('an owner who holds the phone sideways sees the chat message and the field for the answer', async ({
  phone,
  page,
}) => {
  await page.setViewportSize({ width: 844, height: 390 });
  await phone.open('consultation/?id=401');
  const text = page.getByRole('textbox', { name: 'Type a message' });
  await text.focus();
  await turnKeyboard(page, 'keyboardWillShow', 200);
  await isWhole(text);
  await isWhole(page.getByRole('log').getByText('Has he thrown up'));
  // Only the focus goes away. The window stays 200 pixels high, and the button has to fit into it.
  await text.blur();
  await isWhole(page.getByRole('button', { name: 'Actions' }));
});

test('on a phone held sideways, the last line of the menu and of the account panel can be pressed', async ({
  phone,
  page,
}) => {
  await page.setViewportSize({ width: 844, height: 390 });
  await phone.open('about/');
  const header = page.getByRole('banner');
  for (const [button, line] of [
    ['menu', 'Privacy Policy'],
    ['account', 'Log out'],
  ] as const) {
    await header.getByRole('button', { name: button }).click();
    // A trial scrolls to the line and checks that it could receive a click, but doesn't click. So
    // "Log out" is tested without logging the user out.
    await header.getByText(line).click({ trial: true });
  }
});

test('in a very low window, the page fills more than half of the height and shows its main button', async ({
  page,
  world,
  baseURL,
}) => {
  await fillCart(page, world, { product_id: 31010, quantity: 1 });
  await page.setViewportSize({ width: 320, height: 256 });
  for (const [address, action] of [
    ['/shop/cart/', 'Proceed to checkout'],
    ['/shop/product/waggonmill-tug-rope/31010/', 'Add to cart'],
    ['/shop/shipping-address/', 'Continue'],
    ['/question/?id=206', 'Share'],
    ['/consultation/?id=401', 'Send the message!'],
  ] as const) {
    await page.goto(baseURL + address);
    const button = page.getByRole('main').getByRole('button', { name: action }).first();
    await expect(button).toBeVisible();
    const share = await page.evaluate(() => {
      // Looks up the topmost element in the middle of each row of pixels, which makes 256 elements
      // for this window.
      const rows = Array.from({ length: innerHeight }, (_, y) =>
        document.elementFromPoint(innerWidth / 2, y),
      );
      // Counts the rows that belong to the page's content. Headers, banners and the bar with the
      // main button don't count. With 140 of 256 rows, the share is about 0.55 and passes; with
      // 128 it is exactly 0.5 and fails.
      return rows.filter((row) => row?.closest('main') && !row.closest('.action-bar')).length / rows.length;
    });
    expect(share, address).toBeGreaterThan(0.5);
    // Scrolls only after the measurement, which is meant for the page as it first appears.
    await button.scrollIntoViewIfNeeded();
    await isWhole(button);
  }
});
