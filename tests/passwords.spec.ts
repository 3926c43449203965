import { expect, test } from './support/app';
import { people } from './support/signIn';

test('an owner replaces a forgotten password with a link from an email, which works only once', async ({
  page,
  world,
}) => {
  await page.goto('/forgot-password/');
  const email = page.getByLabel('Email address');
  await email.fill('emma');
  await email.press('Enter');
  await expect(page.getByText('Please enter a valid email address.')).toBeVisible();
  await expect(email).toHaveValue('emma');
  await email.fill(people.emma.email);
  await email.press('Enter');
  await expect(page.getByText('is on its way')).toBeVisible();
  const { page: link } = world.registration.letters[0]!;

  await page.goto(link);
  const [password, repeated] = [page.getByLabel('New password *'), page.getByLabel('New password again')];
  const save = page.getByRole('button', { name: 'Save and log in' });
  await save.click();
  await expect(page.getByRole('alert')).toHaveText('The new password must be filled');
  await password.fill('much-better-now');
  await repeated.fill('much-better');
  await save.click();
  await expect(page.getByRole('alert')).toHaveText('The passwords are not the same');
  expect(world.calls('POST /resetpassword')).toHaveLength(0);
  await repeated.fill('much-better-now');
  await save.dblclick();
  await expect(page).toHaveURL(/\/educational-center\/questions\/$/);
  expect(world.calls('POST /resetpassword')).toHaveLength(1);

  await page.goto(link);
  await password.fill('once-more-please');
  await repeated.fill('once-more-please');
  await save.click();
  await expect(page.getByRole('alert')).toContainText('already been used');
  await expect(password).toHaveValue('once-more-please');
  await expect(page.locator('.loading')).toBeHidden();
});

test('a new password is saved although the login after it fails', async ({ page, world }) => {
  const code = world.registration.sendPasswordLink(world.accounts.ofEmail(people.emma.email)!);
  world.answer({ call: 'POST /oauth/v2/token', status: 503 });
  await page.goto(`/reset-password/?hash=${code}`);
  await page.getByLabel('New password *').fill('much-better-now');
  await page.getByLabel('New password again').fill('much-better-now');
  await page.context().setOffline(true);
  await page.getByRole('button', { name: 'Save and log in' }).click();
  await expect(page.getByRole('alert')).toContainText('check your connection');
  await page.context().setOffline(false);
  await page.getByRole('button', { name: 'Save and log in' }).click();
  await expect(page.getByText('Your new password is saved. Please log in with it.')).toBeVisible();
  await expect(page).toHaveURL('/login/');
});

test('an owner whose account has no password creates one', async ({ page, world }) => {
  const code = world.registration.sendPasswordLink(world.accounts.ofEmail(people.daniel.email)!);
  await page.goto(`/create-password/?hash=${code}`);
  const password = page.getByLabel('Password', { exact: true });
  const confirmation = page.getByLabel('Password confirmation');
  const save = page.getByRole('button', { name: 'Save password' });
  await expect(save).toBeDisabled();
  await password.pressSequentially('1234567');
  await expect(page.getByText('at least 8 characters')).toBeVisible();
  await expect(confirmation).toBeDisabled();
  await password.press('8');
  await expect(page.getByText('at least 8 characters')).toBeHidden();
  await confirmation.fill('1234567');
  await expect(page.getByText('not the same yet')).toBeVisible();
  await expect(save).toBeDisabled();
  await confirmation.press('8');

  world.answer({ call: 'PUT /password/create', status: 500, times: 1 });
  await save.click();
  await expect(page.getByRole('alert')).toContainText('Please try again');
  await save.click();
  await expect(page.getByText('Thanks for creating your password!')).toBeVisible();
  await expect(page).toHaveURL(/:\d+\/$/);
  expect(world.accounts.ofEmail(people.daniel.email)!.password).toBe('12345678');
});
