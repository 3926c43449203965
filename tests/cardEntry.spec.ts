import { expect, test } from './support/app';
import { cardPage, enterCard } from './support/cards';
import { people, signIn } from './support/signIn';

test.describe('a new card for the wallet', () => {
  test.beforeEach(async ({ page, world }) => {
    await signIn(page, world);
    await page.goto('/profile/');
    await expect(page.getByRole('heading', { name: 'Emma Carter' })).toBeVisible();
    await page.evaluate(() => void app.navigate('/profile/payment-method/new/'));
  });

  test('is typed on the card page, which may refuse it; then people are where they came from', async ({
    page,
    world,
  }) => {
    await enterCard(page, '4000 0000 0000 0002', 'Holidays');
    await expect(cardPage(page).getByRole('alert')).toHaveText(/Your bank refused this card/);
    expect(world.calls('POST /payment/wallet/new-token')).toHaveLength(0);
    await enterCard(page, '4242 4242 4242 4242', 'Holidays');
    await expect(page).toHaveURL('/profile/');
    expect(world.wallet.of(people.emma.id).at(-1)).toMatchObject({ nickname: 'Holidays', lastfour: '4242' });
  });

  test('may be left out: nothing is saved', async ({ page, world }) => {
    await cardPage(page).getByRole('button', { name: 'Cancel' }).click();
    await expect(page).toHaveURL('/profile/');
    expect(world.calls('POST /payment/wallet/new-token')).toHaveLength(0);
  });

  test('can be entered again when it could not be saved', async ({ page, world }) => {
    world.answer({ call: 'POST /payment/wallet/new-token', status: 400, times: 1 });
    await enterCard(page, '4242 4242 4242 4242');
    await expect(page.getByRole('alert')).toHaveText(/didn't work/);
    await enterCard(page, '4242 4242 4242 4242');
    await expect(page).toHaveURL('/profile/');
    expect(world.wallet.of(people.emma.id)).toHaveLength(3);
  });
});

test('the phone app has it entered on a page of its own, which starts only with a token', async ({
  page,
  world,
}) => {
  await page.goto('/webview/payment.html?route=account');
  const { access_token } = world.accounts.signIn(world.accounts.ofEmail(people.emma.email)!);
  await page.evaluate((token) => void startCardEntry(token), access_token);
  await enterCard(page, '5100 0000 0000 5100');
  await expect.poll(() => page.evaluate(() => localStorage.getItem('isCardSaved'))).toBe('true');
  expect(world.wallet.of(people.emma.id)).toHaveLength(3);
  expect(world.calls('POST /payment/wallet/init-session')).toHaveLength(1);
});
