/*
 * Drives the card form in a browser, first inside the signed-in profile and then on a separate
 * webview page, and checks both what the owner sees and what reached `world`. Cases script the
 * refusals, failures and delays they need before the card is entered, then compare the address or
 * message with the recorded calls and the stored wallet. The setup of the first group does not
 * apply to the webview cases, which start with an access token instead.
 */
import type { Page, Route } from '@playwright/test';
import type { World } from '../services/world.ts';
import { expect, test } from './support/app';
import { cardPage, enterCard } from './support/cards';
import { people, signIn } from './support/signIn';

test.describe('on the page for a new card', () => {
  test.beforeEach(async ({ page, world }) => {
    await signIn(page, world);
    await page.goto('/profile/');
    await expect(page.getByRole('heading', { name: 'Emma Carter' })).toBeVisible();
    // Moves within the running app, so `/profile/` stays the previous history entry that the cases
    // expect to return to. `void` keeps `evaluate` from waiting for the result of `navigate`.
    await page.evaluate(() => void app.navigate('/profile/payment-method/new/'));
  });

  test('an owner saves a card after another one was refused, and returns to the previous page', async ({
    page,
    world,
  }) => {
    await enterCard(page, '4000 0000 0000 0002', 'Holidays');
    await expect(cardPage(page).getByRole('alert')).toHaveText(/Your bank refused this card/);
    // The refusal comes before any request for a new token, so a refused card never gets as far as
    // the wallet.
    expect(world.calls('POST /payment/wallet/new-token')).toHaveLength(0);
    await enterCard(page, '4242 4242 4242 4242', 'Holidays');
    await expect(page).toHaveURL('/profile/');
    expect(world.wallet.of(people.emma.id).at(-1)).toMatchObject({ nickname: 'Holidays', lastfour: '4242' });
  });

  test('an owner cancels, and no card is saved', async ({ page, world }) => {
    await cardPage(page).getByRole('button', { name: 'Cancel' }).click();
    await expect(page).toHaveURL('/profile/');
    expect(world.calls('POST /payment/wallet/new-token')).toHaveLength(0);
  });

  test('an owner presses Back while the card is being saved, and it is saved only once', async ({
    page,
    world,
  }) => {
    // The save request stays held while this handler runs. Back therefore takes effect in the
    // middle of the save, and the request goes on only after the card frame has loaded its empty
    // page.
    const goBack = async (route: Route) => {
      // The wait has to start before `history.back()`, or the navigation could be over before
      // anyone listens.
      const cardFrame = page.waitForEvent('framenavigated', (frame) => frame.url().includes('empty.html'));
      await page.evaluate(() => history.back());
      await (await cardFrame).waitForLoadState();
      await route.continue();
    };
    // Only the first request is intercepted. A second one would pass straight through and raise
    // the count checked at the end.
    await page.route(/new-token/, goBack, { times: 1 });
    await enterCard(page, '4242 4242 4242 4242');
    await expect(page).toHaveURL('/profile/');
    expect(world.calls('POST /payment/wallet/new-token')).toHaveLength(1);
  });

  test('an owner opens another page while the card is being saved, and gets there although its script is slow', async ({
    page,
    world,
  }) => {
    // Serves two purposes: it lets the held script go, and being set shows that the app has asked
    // for that script.
    let release: (() => void) | undefined;
    const hold = (route: Route) => {
      release = () => void route.continue();
    };
    await page.route(/assets\/settings.*js/, hold, { times: 1 });
    world.answer({ call: 'POST /payment/wallet/new-token', delay: 1000 });
    // Starts listening before the card is entered, and is awaited only after the navigation has
    // begun.
    const saved = page.waitForResponse(/new-token/);
    await enterCard(page, '4242 4242 4242 4242');
    await expect.poll(() => world.calls('POST /payment/wallet/new-token')).toHaveLength(1);
    await page.evaluate(() => void app.navigate('/settings/'));
    await expect.poll(() => release).toBeTruthy();
    await (await saved).finished();
    // When a later request has ended, the app has dealt with this response.
    await page.evaluate(() => fetch('/').then(() => {}));
    // Released only now, so the save ends while the settings page is still loading. If the app
    // then went back to the profile, the last check would fail.
    release!();
    await expect(page.getByRole('link', { name: /^Edit profile/ })).toBeVisible();
    await expect(page).toHaveURL('/settings/');
  });

  test('an owner enters a card again after it could not be saved', async ({ page, world }) => {
    // Older browsers have no `navigation`. To go back, the app then counts the history entries that the card frames added.
    await page.evaluate(() => Object.defineProperty(window, 'navigation', { value: undefined }));
    world.answer({ call: 'POST /payment/wallet/new-token', status: 400, times: 1 });
    await enterCard(page, '4242 4242 4242 4242');
    await expect(page.getByRole('alert')).toHaveText(/didn't work/);
    await enterCard(page, '4242 4242 4242 4242');
    await expect(page).toHaveURL('/profile/');
    await expect(page.getByRole('alert')).toBeHidden();
    // The wallet starts with two cards. The failed attempt adds none and the second adds one,
    // which makes three.
    expect(world.wallet.of(people.emma.id)).toHaveLength(3);
  });
});

/** Opens the card page and starts it with an access token, as the phone app does in a separate window. */
async function startCardEntry(page: Page, world: World, query: string): Promise<void> {
  await page.goto(`/webview/payment.html?${query}`);
  const { access_token } = world.accounts.signIn(world.accounts.ofEmail(people.emma.email)!);
  // Inside the callback this is the page's own global function, not the helper around it, so the
  // page must be loaded first. The token is passed as an argument because browser code cannot see
  // local variables.
  await page.evaluate((token) => void globalThis.startCardEntry(token), access_token);
}

/**
 * Gives the text 'true', or null as long as nothing is stored, so callers compare with a string
 * and not a boolean.
 */
const isCardSaved = (page: Page) => page.evaluate(() => localStorage.getItem('isCardSaved'));

test('in the phone app, an owner saves a card on a separate page', async ({ page, world }) => {
  await startCardEntry(page, world, 'route=account');
  await enterCard(page, '5100 0000 0000 5100');
  await expect.poll(() => isCardSaved(page)).toBe('true');
  expect(world.wallet.of(people.emma.id)).toHaveLength(3);
  expect(world.calls('POST /payment/wallet/init-session')).toHaveLength(1);
});

test('in the phone app, a card entered during the checkout pays the order after a failed request', async ({
  page,
  world,
}) => {
  const cart = world.shop.fill();
  const home = { first_name: 'Emma', last_name: 'Carter', city: 'Portland', postal_code: '97201' };
  const shipping_address = { ...home, street1: '12 Oak & Elm St #3', region_code: 'OR', country_code: 'US' };
  Object.assign(world.checkouts.of(cart), { shipping_address });
  // Unencoded, the `&` would end the street at "12 Oak " and the `#` would turn the rest, city and
  // postcode included, into a fragment.
  const street = encodeURIComponent(shipping_address.street1);
  const query = `route=checkout&cart_id=${cart.id}&street_address=${street}&city=Portland&zipcode=97201`;
  world.answer({ call: 'POST /billing-address', status: 500, times: 1 });
  await startCardEntry(page, world, query);
  await enterCard(page, '4242 4242 4242 4242');
  await expect(page.getByRole('alert')).toHaveText('Something wrong occurred, please try again!');
  // The flag must stay unset when the order could not be completed, even though the card itself
  // was accepted.
  expect(await isCardSaved(page)).toBeNull();

  // Loads the page afresh with the same cart. The scripted 500 was used up by the first attempt,
  // so this one can finish.
  await startCardEntry(page, world, query);
  await enterCard(page, '4242 4242 4242 4242');
  await expect.poll(() => isCardSaved(page)).toBe('true');
  expect(world.calls('POST /payment/wallet/init-session')[0]!.body).toMatchObject({
    CustomerShippingAddress: { AddressLine1: shipping_address.street1, PostalCode: '97201' },
  });
  expect(world.checkouts.of(cart)).toMatchObject({
    billing_address: shipping_address,
    payment_method: { LastFour: '4242' },
  });
});
