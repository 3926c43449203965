import type { Page } from '@playwright/test';
import { expect, test } from './support/app';
import { loseAnswers } from './support/loseAnswers';

const nina = { first: 'Nina', last: 'Okafor', email: 'nina.okafor@brindlo.test', password: 'purring-loudly' };

async function fillRegistration(page: Page, person = nina): Promise<void> {
  await page.getByLabel('First name').fill(person.first);
  await page.getByLabel('Last name').fill(person.last);
  await page.getByLabel('Email').fill(person.email);
  await page.getByLabel('Password').fill(person.password);
  await page.getByLabel('Zip code').fill('97201');
}

const join = (page: Page) => page.getByRole('button', { name: 'Create account' }).click();

test.describe('a new pet owner', () => {
  test('signs up with an email address after filling in the missing fields', async ({ page, world }) => {
    await page.goto('/register/');
    await page.getByRole('link', { name: 'Sign up with email' }).click();
    await join(page);
    for (const message of [
      'Please provide first name.',
      'Please provide last name.',
      'Please enter your email.',
      'Please enter your password.',
      'Please enter a zip code',
    ]) {
      await expect(page.getByText(message)).toBeVisible();
    }
    await expect(page.getByLabel('First name')).toBeFocused();
    expect(world.calls('POST /api/users')).toHaveLength(0);

    await fillRegistration(page);
    await page.getByLabel('Zip code').press('Enter');
    await expect(page).toHaveURL('/practices/match/');
    const [call] = world.calls('POST /api/users');
    expect(call!.body).toEqual({
      firstName: 'Nina',
      lastName: 'Okafor',
      email: 'nina.okafor@brindlo.test',
      'plainPassword[first]': 'purring-loudly',
      'plainPassword[second]': 'purring-loudly',
      country: 'US',
      zipCode: '97201',
    });
  });

  test('keeps what was typed when the service refuses', async ({ page, world }) => {
    await page.goto('/user/register/');
    await fillRegistration(page, { ...nina, email: 'emma@brindlo.test', password: 'short' });
    await join(page);
    await expect(page.getByText('already has an account')).toBeVisible();
    await expect(page.getByText('at least 8 characters')).toBeVisible();
    await expect(page.getByLabel('Email')).toBeFocused();
    await expect(page.getByLabel('First name')).toHaveValue('Nina');
    await expect(page.locator('.loading')).toBeHidden();

    world.answer({ call: 'POST /api/users', status: 429, body: 'Please wait a minute.' });
    await join(page);
    await expect(page.getByRole('alert')).toContainText('Please wait a minute.');
    await expect(page.locator('.loading')).toBeHidden();
  });

  test('has an account although the first login fails', async ({ page, world }) => {
    world.answer({ call: 'POST /oauth/v2/token', status: 400 });
    await page.goto('/user/register/');
    await fillRegistration(page);
    await join(page);
    await expect(page.getByText('Your account is ready. Please log in.')).toBeVisible();
    await expect(page).toHaveURL('/login/');
    expect(world.accounts.ofEmail(nina.email)).toBeDefined();
  });

  test('can send the form again when the response to the first request gets lost', async ({
    page,
    world,
  }) => {
    await loseAnswers(page, /api\/users\.json/);
    await page.goto('/user/register/');
    await fillRegistration(page);
    await join(page);
    await expect(page.getByRole('alert')).toContainText('try again');
    await join(page);
    await expect(page).toHaveURL('/practices/match/');
    expect(world.calls('POST /api/users')).toHaveLength(2);
  });

  test('sends the name of the feature where the sign-up began', async ({ page, world }) => {
    await page.goto('/user/register/?flow=membership');
    await page.evaluate(() => {
      localStorage.setItem('practice', '{"id":501}');
      sessionStorage.setItem('pendingQuestion', '{"source":"reefmoor"}');
    });
    await expect(page.getByRole('link', { name: 'Log in' }).last()).toHaveAttribute(
      'href',
      '/login/?flow=membership',
    );
    await fillRegistration(page);
    await join(page);
    await expect.poll(() => world.calls('POST /api/users').length).toBeGreaterThan(0);
    const { body } = world.calls('POST /api/users')[0]!;
    expect(body.source).toBe('membership');
    expect(body).not.toHaveProperty('practice');
  });
});

test('an owner who comes from a practice joins Brindlo and this practice', async ({ page, world }) => {
  await page.addInitScript(() => localStorage.setItem('practice', '{"id":501}'));
  await page.goto('/profile/?flow=practice');
  await expect(page.getByText('connect with your practice')).toBeVisible();
  await fillRegistration(page);
  await join(page);
  await expect.poll(() => world.accounts.ofEmail(nina.email)?.practice?.name).toBe('Riverside Animal Clinic');
});

test.describe('in Britain', () => {
  test.use({ locale: 'en-GB' });

  test('the country is already selected, and no zip code is needed', async ({ page, world }) => {
    await page.goto('/user/register/');
    await expect(page.getByLabel('Select country')).toHaveValue('GB');
    await fillRegistration(page);
    await page.getByLabel('Zip code').clear();
    await join(page);
    await expect.poll(() => world.accounts.ofEmail(nina.email)?.country).toBe('GB');
  });
});

test('a customer of the insurer Covenda chooses a password and goes on with the question', async ({
  page,
  world,
}) => {
  await page.goto('/register/');
  await page.evaluate(() =>
    sessionStorage.setItem('pendingQuestion', '{"email":"noor@brindlo.test","source":"covenda"}'),
  );
  await page.goto('/covenda/register/');
  await expect(page.getByLabel('Email')).toHaveValue('noor@brindlo.test');
  await expect(page.getByLabel('Email')).not.toBeEditable();
  const importPets = page.getByText('Bring my pets over');
  await importPets.click();
  await page.getByLabel('Password').press('Enter');
  await expect(page.getByText('at least 8 characters')).toBeVisible();
  expect(world.calls('POST /api/covendausers')[0]!.body.importPets).toBe('false');

  await importPets.click();
  await page.getByLabel('Password').fill('purring-loudly');
  await page.getByLabel('Password').press('Enter');
  await expect(page.getByRole('checkbox', { name: /Saffron/ })).toBeVisible();
  expect(world.calls('POST /api/covendausers').at(-1)!.body).toEqual({
    email: 'noor@brindlo.test',
    'plainPassword[first]': 'purring-loudly',
    'plainPassword[second]': 'purring-loudly',
    importPets: 'true',
    source: 'covenda',
  });
});

test('a visitor requests an invitation, and its code opens the registration', async ({ page, world }) => {
  await page.goto('/user/request-invite/');
  await page.getByLabel('Email').fill('friend@brindlo.test');
  await page.getByRole('button', { name: 'Send me an invitation' }).click();
  await expect(page.getByText('Check your inbox')).toBeVisible();
  const { code } = world.registration.letters[0]!;

  const field = page.getByLabel('Invitation code');
  await field.fill('   ');
  await field.press('Enter');
  await expect(page.getByRole('alert')).toHaveText('Please enter your invitation code.');
  await field.fill('../../me');
  await field.press('Enter');
  await expect(page.getByRole('alert')).toContainText('don’t know this invitation code');
  expect(world.calls('GET /invitation/')[0]!.path).toContain('/users/invitation/..%2F..%2Fme/check');

  await field.fill(` ${code} `);
  await field.press('Enter');
  await expect(page).toHaveURL(/\/user\/register\/$/);
});
