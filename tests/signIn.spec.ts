import type { Page } from '@playwright/test';
import { expect, test } from './support/app';
import { fillLogin, logIn, newcomer, people, signIn } from './support/signIn';

/** Answers in the provider's window, which closes then: perhaps before the click has come to its end. */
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

test('a private page asks newcomers to join, lets them log in, and then opens', async ({ page, world }) => {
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
  test(`a login that finds no service (${JSON.stringify(trouble)}) can be tried again`, async ({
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

test('someone who comes back to a private page logs in first', async ({ page }) => {
  await page.addInitScript(() => localStorage.setItem('tour', 'true'));
  await page.goto('/settings/');
  await expect(page).toHaveURL('/login/');
  await fillLogin(page, people.hannah);
  await expect(page).toHaveURL('/settings/');
  expect(await stored(page, 'kind')).toBe('stylers');
});

test('a token of unknown age is renewed before the first page asks for anything', async ({ page, world }) => {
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

test('a token service that hangs keeps nobody from their page', async ({ page, world }) => {
  await signIn(page, world);
  await page.addInitScript(() => localStorage.removeItem('oauth_updated_at'));
  world.answer({ call: 'POST /oauth/v2/token', delay: 60_000 });
  await page.goto('/settings/');
  await expect(page.getByRole('heading', { name: 'Emma Carter' })).toBeVisible();
});

test('whoever is signed out by the service is told so, and goes on where they were', async ({
  page,
  world,
}) => {
  await signIn(page, world);
  world.accounts.expireTokens(world.accounts.ofEmail(people.emma.email)!);
  await page.goto('/settings/');
  await expect(page.getByRole('alert')).toContainText('Please log in again');
  await fillLogin(page, people.emma);
  await expect(page).toHaveURL('/settings/');
  await expect(page.getByRole('heading', { name: 'Emma Carter' })).toBeVisible();
});

for (const [person, target] of [
  [people.emma, '/pet/choose/'],
  [people.daniel, '/educational-center/questions/'],
] as const) {
  test(`Emma’s question waits for her when she is signed out while she asks: ${person.first_name} logs in`, async ({
    page,
    world,
  }) => {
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
  test(`a link from an e-mail that meets a failure of ${call} says so at the log-in`, async ({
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

test('a link from an e-mail opens its page in the account it was made for, once', async ({
  page,
  services,
  world,
}) => {
  await signIn(page, world, people.emma);
  const token = world.accounts.oneTimeToken(world.accounts.ofEmail(people.daniel.email)!);
  // Some mailers join the site and the path with a "/" too many.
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
  test(`signing in with ${provider} can be cancelled, or agreed to`, async ({ page }) => {
    await page.goto('/login/');
    await signInWith(page, provider, 'Cancel');
    await expect(page.locator('.loading')).toBeHidden();
    expect(await stored(page, 'access_token')).toBeNull();

    await signInWith(page, provider, 'Continue as Emma Carter');
    await expect(page).toHaveURL('/educational-center/questions/');
    expect(JSON.parse((await stored(page, 'user'))!).id).toBe(people.emma.id);
  });
}

test('a newcomer who joins through a provider is taken to their first pet', async ({ page }) => {
  await page.goto('/login/');
  await signInWith(page, 'Google', 'Continue as Nina Newcomer');
  await expect(page).toHaveURL('/pet/new');
});

test('an owner without a zip code is asked for it once', async ({ page, world }) => {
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
