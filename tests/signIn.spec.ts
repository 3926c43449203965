import type { Page } from '@playwright/test';
import { expect, test } from './support/app';
import { fillLogin, logIn, newcomer, people, signIn } from './support/signIn';

/**
 * Opens the window of a sign-in provider and presses the button `answer` there. The window can close before the click
 * has finished, so an error of the click is ignored.
 */
async function signInWith(page: Page, provider: string, answer: string): Promise<void> {
  const opened = page.waitForEvent('popup');
  await page.getByRole('button', { name: `Continue with ${provider}` }).click();
  const popup = await opened;
  const closed = popup.waitForEvent('close');
  popup
    .getByRole('button', { name: answer })
    .click()
    .catch(() => {});
  await closed;
}

const stored = (page: Page, key: string) => page.evaluate((name) => localStorage.getItem(name), key);

test('a visitor opens a private page, logs in after a wrong password, and then sees the page', async ({
  page,
  world,
}) => {
  await page.goto('/profile/');
  await expect(page).toHaveURL('/register/');
  await page.getByRole('link', { name: 'I already have an account' }).click();

  await fillLogin(page, { ...people.emma, password: 'two-bad-pets' });
  await expect(page.getByText('Invalid email or password')).toBeVisible();
  await expect(page.getByText('Please provide a valid email.')).toBeVisible();
  await expect(page.getByText('Please provide a correct password.')).toBeVisible();
  await expect(page.getByLabel('Email')).toHaveValue(people.emma.email);
  await expect(page.getByLabel('Email')).toBeFocused();

  await page.getByLabel('Password').fill(people.emma.password);
  await page.getByLabel('Password').press('Enter');
  await expect(page).toHaveURL('/profile/');
  await expect(page.getByText('Invalid email or password')).toBeHidden();
  await page.getByRole('banner').getByRole('button', { name: 'account' }).click();
  await expect(page.getByRole('banner').getByRole('button', { name: 'Log out' })).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Emma Carter' })).toBeVisible();
  expect(world.calls('GET /api/users/me/updatelastlogin')).toHaveLength(1);
});

for (const trouble of [{ refuse: true }, { status: 500 }, { status: 503 }]) {
  test(`a person can try to log in again after a failed request (${JSON.stringify(trouble)})`, async ({
    page,
    world,
  }) => {
    world.answer({ call: 'POST /oauth/v2/token', ...trouble });
    await logIn(page);
    await expect(page.getByRole('alert')).toHaveText('Connection error, please try again');
    await expect(page.getByLabel('Email')).toHaveValue(people.emma.email);
    world.answerNormally();
    await page.getByRole('button', { name: 'Log in', exact: true }).click();
    await expect(page).toHaveURL('/educational-center/questions/');
  });
}

test('an expert who has used Brindlo before logs in to see a private page', async ({ page }) => {
  await page.addInitScript(() => localStorage.setItem('tour', 'true'));
  await page.goto('/settings/');
  await expect(page).toHaveURL('/login/');
  await fillLogin(page, people.hannah);
  await expect(page).toHaveURL('/settings/');
  expect(await stored(page, 'kind')).toBe('stylers');
});

test('an access token of unknown age is renewed before the first page uses it', async ({ page, world }) => {
  await signIn(page, world, people.hannah);
  await page.addInitScript(() => localStorage.removeItem('oauth_updated_at'));
  await page.goto('/profile/');
  await expect.poll(() => world.calls('GET /api/stylers/me/stats')).toHaveLength(1);

  const [refresh] = world.calls('POST /oauth/v2/token');
  expect(refresh?.body).toMatchObject({ grant_type: 'refresh_token' });
  const token = await stored(page, 'access_token');
  expect(world.calls('GET /api/stylers/me/stats')[0]?.query.access_token).toBe(token);
  expect(await stored(page, 'kind')).toBe('stylers');
  expect(JSON.parse((await stored(page, 'user'))!).id).toBe(people.hannah.id);
});

test('an owner sees the page although the renewal of the access token gets no response', async ({
  page,
  world,
}) => {
  await signIn(page, world);
  await page.addInitScript(() => localStorage.removeItem('oauth_updated_at'));
  world.answer({ call: 'POST /oauth/v2/token', delay: 60_000 });
  await page.goto('/settings/');
  await expect(page.getByRole('heading', { name: 'Emma Carter' })).toBeVisible();
});

test('an owner whose sign-in has expired logs in again and returns to the same page', async ({
  page,
  world,
}) => {
  await signIn(page, world);
  world.accounts.expireTokens(world.accounts.ofEmail(people.emma.email)!);
  world.answer({ call: 'GET /api/me/profile', delay: 2000, times: 1 });
  const lateRefusal = page.waitForResponse(
    (answer) => answer.url().includes('/api/me/profile') && answer.status() === 401,
  );
  await page.goto('/settings/');
  await expect(page.getByRole('alert')).toContainText('Please log in again');
  await fillLogin(page, people.emma);
  await expect(page).toHaveURL('/settings/');
  await expect(page.getByRole('heading', { name: 'Emma Carter' })).toBeVisible();
  // This response is about the expired sign-in, so the new one goes on.
  await (await lateRefusal).finished();
  await page.reload();
  await expect(page.getByRole('heading', { name: 'Emma Carter' })).toBeVisible();
});

for (const [title, person, target] of [
  ['an owner whose sign-in expires while asking a question goes on with it', people.emma, '/pet/choose/'],
  ['another owner who logs in does not see the question', people.daniel, '/educational-center/questions/'],
] as const) {
  test(title, async ({ page, world }) => {
    await signIn(page, world);
    await page.goto('/about/');
    await page.evaluate(() =>
      sessionStorage.setItem('pendingQuestion', '{"question":"Why does she sneeze?","specialty":-1}'),
    );
    await page.goto('/ask-an-expert/options/');
    const ask = page.getByRole('button', { name: 'Ask now for $5' });
    await expect(ask).toBeVisible();
    world.accounts.expireTokens(world.accounts.ofEmail(people.emma.email)!);
    await ask.click();
    await fillLogin(page, person);
    await expect(page).toHaveURL(target);
    const question = await page.evaluate(() => sessionStorage.getItem('pendingQuestion'));
    expect(question?.includes('sneeze') ?? false).toBe(person === people.emma);
  });
}

for (const call of ['POST /api/users/autologin', 'GET /api/me/profile']) {
  test(`a person whose email link fails at ${call} sees an error and logs in instead`, async ({
    page,
    world,
  }) => {
    const token = world.accounts.oneTimeToken(world.accounts.ofEmail(people.daniel.email)!);
    world.answer({ call, status: 503 });
    await page.goto(`/settings/?autoLogin=${token}`);
    await expect(page.getByRole('alert')).toContainText('try again');
    world.answerNormally();
    await fillLogin(page, people.daniel);
    await expect(page).toHaveURL('/settings/');
  });
}

test('a link from an email opens its page and signs the owner in, but only once', async ({
  page,
  services,
  world,
}) => {
  await signIn(page, world, people.emma);
  const token = world.accounts.oneTimeToken(world.accounts.ofEmail(people.daniel.email)!);
  // Some email programs put two slashes between the site and the path.
  const link = `${services.origin}//settings/?from=mail&autoLogin=${token}`;
  await page.goto(link);
  await expect(page).toHaveURL('/settings/?from=mail');
  await expect.poll(async () => JSON.parse((await stored(page, 'user')) ?? '{}').id).toBe(people.daniel.id);

  await page.goto(link);
  await expect(page).toHaveURL('/login/');
  await expect(page.getByText('This link has already been used. Please log in.')).toBeVisible();
  expect(await stored(page, 'access_token')).toBeNull();
  await expect.poll(() => world.calls('POST /-/logs').length).toBeGreaterThan(0);
  const reports = [...world.calls('POST /-/logs'), ...world.calls('POST /-/analytics')];
  expect(JSON.stringify(reports)).not.toContain(token);
});

for (const provider of ['Apple', 'Google']) {
  test(`an owner cancels the sign-in with ${provider}, and then signs in with it`, async ({ page }) => {
    await page.goto('/login/');
    await signInWith(page, provider, 'Cancel');
    await expect(page.locator('.loading')).toBeHidden();
    expect(await stored(page, 'access_token')).toBeNull();

    await signInWith(page, provider, 'Continue as Emma Carter');
    await expect(page).toHaveURL('/educational-center/questions/');
    expect(JSON.parse((await stored(page, 'user'))!).id).toBe(people.emma.id);
  });
}

test('a new owner who signs in with Google is led to the form for a first pet', async ({ page }) => {
  await page.goto('/login/');
  await signInWith(page, 'Google', 'Continue as Nina Newcomer');
  await expect(page).toHaveURL('/pet/new');
});

test('an owner without a zip code is asked for it after the login', async ({ page, world }) => {
  const account = world.accounts.add(newcomer);
  await logIn(page, account);
  const dialog = page.getByRole('dialog', { name: 'Where do you and your pets live?' });
  await dialog.getByLabel('Zipcode').fill('nowhere');
  await dialog.getByRole('button', { name: 'Save' }).click();
  await expect(dialog.getByText('Please enter a valid zip code.')).toBeVisible();
  await dialog.getByLabel('Zipcode').fill('97201');
  await dialog.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText('Zip code registered with success!')).toBeVisible();
  await expect(dialog).toBeHidden();
  expect(account.zip_code).toBe('97201');
});
