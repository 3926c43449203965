/*
 * Checks where the phone's back button leads when a panel is open, after a first login, and after
 * a login that was needed again. A press must undo only the latest step: it closes a panel before
 * it leaves a page, and it passes over login pages that have served their purpose. The tests
 * compare the address and the content after each press with the app's calls to `exitApp`, which
 * must stay at zero until there is no page left to go back to.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './support/phone';
import { fillLogin, people, signIn } from './support/signIn';

/**
 * The panels that can open over a page: the address of the page, the button that opens the panel, and an element that
 * is visible only while the panel is open.
 */
const panels: [
  address: string,
  button: string | RegExp,
  panel: (page: Page) => ReturnType<Page['locator']>,
][] = [
  ['settings/', 'menu', (page) => page.getByRole('link', { name: 'My Feed' })],
  ['settings/', 'account', (page) => page.getByRole('link', { name: 'My Account' })],
  ['settings/', 'Show search bar', (page) => page.getByRole('banner').getByRole('searchbox')],
  ['search/questions/', 'Filter', (page) => page.getByRole('button', { name: 'Close' })],
  ['shop/catalog/dog-food/101/', /^Filter \(/, (page) => page.locator('.filters__mobilePlaceholder')],
];

test.beforeEach(({ services }) => {
  // The last panel of the list is on a page of the shop.
  services.settings = { SHOP: 'true' };
});

test('the back button closes an open panel before it leaves the page', async ({ phone, page, world }) => {
  await signIn(page, world);
  for (const [address, button, panel] of panels) {
    await phone.open(address);
    // `exact` keeps a name such as "menu" from matching longer names that contain it. Playwright
    // ignores it for the regular expression.
    await page.getByRole('button', { name: button, exact: true }).click();
    await expect(panel(page)).toBeVisible();
    await phone.pressBack();
    await expect(panel(page)).toBeHidden();
    // The `$` makes sure that the press changed nothing in the address, for example that
    // `#settings/` is still the end of it.
    await expect(page).toHaveURL(new RegExp(`#${address}$`));
  }
  expect(phone.calls('exitApp')).toHaveLength(0);
});

test('after the first login, the back button leaves the app and does not lead to the login page', async ({
  phone,
  page,
}) => {
  // Nobody is signed in here, so the app starts with its introduction.
  await phone.open();
  await page.getByRole('button', { name: 'Skip' }).click();
  await page.getByRole('link', { name: 'I already have an account' }).click();
  await fillLogin(page, people.emma);
  await expect(page).toHaveURL(/#educational-center\/questions\/$/);
  await phone.pressBack();
  await expect.poll(() => phone.calls('exitApp')).toHaveLength(1);

  // On an iPhone, people can go back with a swipe, which doesn't call the app's code for the back button.
  await page.goBack();
  await expect(page).toHaveURL(/#educational-center\/questions\/$/);
  await expect(page.getByRole('banner').getByRole('button', { name: 'account' })).toBeVisible();
});

test('an owner who had to log in again goes back to the earlier page and finds the typed text', async ({
  phone,
  page,
  world,
}) => {
  await signIn(page, world);
  await phone.open('consultation/new/');
  const message = page.getByRole('textbox', { name: 'Message' });
  await message.fill('He limps since Monday');
  // The app still believes that the owner is signed in. It learns otherwise from its next request,
  // and then asks for the password.
  world.accounts.expireTokens(world.accounts.ofEmail(people.emma.email)!);
  // `void` drops what `navigate` returns, so the test doesn't wait for a navigation that the login
  // interrupts.
  await page.evaluate(() => void app.navigate('/pet/reminders/?id=301'));
  await fillLogin(page, people.emma);
  await expect(page.getByRole('heading', { name: 'Reminders' }).first()).toBeVisible();
  await phone.pressBack();
  // One press leads from the reminders to the form, without the login page in between, and the
  // text must have survived the login.
  await expect(message).toHaveValue('He limps since Monday');
  expect(phone.calls('exitApp')).toHaveLength(0);
});
