/*
 * Checks how people sign in within the phone app, and what the app does right after that. The
 * Android tests cover the login with an email address and the question for a missing zip code. The
 * iOS test replaces the phone's own Apple dialog with prepared answers, and then compares what the
 * app asked the phone for with what it sent to the server.
 */
import { tokenOf } from '../services/sign-in/index.ts';
import { expect, test } from './support/phone';
import { fillLogin, newcomer, people, signIn } from './support/signIn';

test('in the Android app, an owner logs in with an email address and returns to the requested page', async ({
  phone,
  page,
}) => {
  // Runs before the app's own scripts at every page load, so the value is already stored when the
  // app starts.
  await page.addInitScript(() => localStorage.setItem('tour', 'true'));
  await phone.open('settings/?from=mail');
  await expect(page).toHaveURL(/#login\/$/);
  await expect(page.getByRole('button', { name: /Continue with/ })).toHaveCount(0);
  await fillLogin(page, people.emma);
  // The address must come back complete, including the part after the question mark.
  await expect(page).toHaveURL(/#settings\/\?from=mail$/);
  await page.getByRole('button', { name: 'Log out' }).click();
  await expect(page).toHaveURL(/index\.html#(login|register)\/$/);
});

test('the phone app asks an owner for a missing zip code only once, not at every start', async ({
  phone,
  page,
  world,
}) => {
  await signIn(page, world, world.accounts.add(newcomer));
  await phone.open('about/');
  const dialog = page.getByRole('dialog', { name: 'Where do you and your pets live?' });
  await expect(dialog).toBeVisible();
  // Loads the app anew with the same storage, which stands for the second start.
  await page.reload();
  await expect(page.getByRole('heading', { level: 1 })).toBeVisible();
  // Waits until the menu is there and nothing is loading any more. By then, the app would have opened the dialog.
  await expect(page.getByRole('banner')).not.toBeEmpty();
  await page.waitForLoadState('networkidle');
  await expect(dialog).toBeHidden();
});

test.describe('in the iOS app', () => {
  test.use({ platform: 'iOS' });

  test("an owner cancels the phone's own sign-in with Apple, and then signs in with it", async ({
    phone,
    page,
    world,
  }) => {
    await phone.open('login/');
    const apple = page.getByRole('button', { name: 'Continue with Apple' });
    // An error from the phone plays the part of a user who closes the Apple dialog.
    phone.answer('appleSignIn.signIn', () => {
      throw new Error('Cancelled');
    });
    await apple.click();
    // The cancelled attempt shows up in the logs. Waiting for it makes sure that the first attempt
    // is over before the next answer is prepared.
    await expect.poll(() => world.logs.map(({ category }) => category)).toContain('Apple Authentication');

    const { email, first_name: givenName, last_name: familyName } = people.emma;
    const identityToken = tokenOf({ email, firstName: givenName, lastName: familyName });
    phone.answer('appleSignIn.signIn', () => ({
      state: 'login',
      authorizationCode: 'code',
      identityToken,
      email,
      fullName: { givenName, familyName },
    }));
    await apple.click();
    await expect(page).toHaveURL(/#educational-center\/questions\/$/);
    // The call at position 0 was the cancelled one, so the second attempt is at position 1.
    expect(phone.calls('appleSignIn.signIn')[1]).toEqual([{ requestedScopes: [0, 1] }]);
    // Here the successful attempt is at position 0, because the cancelled one must not reach the
    // server. The app also renames the fields on the way: `authorizationCode` becomes `code`, and
    // `identityToken` becomes `id_token`.
    expect(world.calls('POST /api/users/appleid/signin')[0]?.body).toEqual({
      authorization: { state: 'login', code: 'code', id_token: identityToken },
      user: { email, name: { firstName: givenName, lastName: familyName } },
      client_id: 'example.brindlo.app',
    });
  });
});
