import { yearlyMembership } from '../services/commerce/memberships/state.ts';
import { newId } from '../services/records.ts';
import { expect, test } from './support/app';
import { people, signIn } from './support/signIn';

const picture = 'public/images/thumb.png';

test('an owner finds the pets and the consultations on the profile page', async ({ page, world }) => {
  world.memberships.set(people.emma.id, [{ ...yearlyMembership(world.clock), status: 'cancelled' }]);
  await signIn(page, world);
  await page.goto('/profile/');
  await expect(page.getByRole('heading', { name: 'Emma Carter' })).toBeVisible();
  const pets = page.getByRole('region', { name: 'My pets' });
  await expect(pets.getByRole('link')).toHaveText([/Add a pet/, /Biscuit/, /Olive/]);
  await expect(pets.getByRole('link', { name: 'Olive' })).toHaveAttribute('href', '/pet/profile/?id=302');
  await expect(page.getByRole('link', { name: /^Consultations/ })).toBeVisible();
  await expect(page.getByRole('link', { name: /^Membership/ })).toBeHidden();
});

test('an owner with more pets than fit in a row scrolls through them with arrows', async ({
  page,
  world,
}) => {
  await signIn(page, world);
  await page.goto('/profile/');
  const pets = page.getByRole('region', { name: 'My pets' });
  await expect(pets.getByRole('link', { name: 'Olive' })).toBeVisible();
  await expect(pets.getByRole('button')).toHaveCount(0);

  for (const name of ['Pip', 'Moss', 'Juno', 'Figaro'])
    world.pets.add({ ...world.pets.find(302)!, id: newId(), name });
  // The cache is cleared at the next start, because the app may still write to it until then.
  await page.addInitScript(() => localStorage.removeItem('responseCache'));
  await page.reload();
  const [previous, next] = [/before/, /next/].map((name) => pets.getByRole('button', { name }));
  await expect(previous!).toBeDisabled();
  await next!.click();
  await expect(previous!).toBeEnabled();
  await previous!.click();
  await expect(previous!).toBeDisabled();
});

test('the reviewer, who has a membership, sees a link to it, but none to consultations', async ({
  page,
  world,
}) => {
  world.memberships.set(people.reviewer.id, [{ ...yearlyMembership(world.clock), status: 'expired' }]);
  await signIn(page, world, people.reviewer);
  await page.goto('/profile/');
  await expect(page.getByRole('link', { name: /^Membership/ })).toBeVisible();
  await expect(page.getByRole('link', { name: /^Consultations/ })).toBeHidden();
});

test('an owner corrects the fields that the service refuses, and sees the changed profile', async ({
  page,
  world,
}) => {
  await signIn(page, world);
  await page.goto('/profile/');
  await page.getByRole('link', { name: 'Edit profile' }).click();
  const second = page.getByLabel('Secondary phone number', { exact: true });
  await expect(page.getByLabel('Phone number', { exact: true })).toHaveValue('(503) 555-0142');
  await expect(second).toHaveValue('(503) 555-0178');

  await page.getByLabel('Edit profile first name').fill('Emmeline');
  await page.getByLabel('Zip Code').fill('9720');
  await second.fill('0178');
  await second.press('Enter');
  await expect(page.getByText('Please enter a valid zip code.')).toBeVisible();
  await expect(second).toHaveAccessibleDescription('Please enter the number with its area code.');
  await expect(page.getByLabel('Edit profile first name')).toHaveValue('Emmeline');

  await page.getByLabel('Zip Code').fill('97201');
  await second.fill('503-555-0100');
  await page.getByRole('checkbox', { name: /^Send me text messages/ }).uncheck();
  await page.getByRole('button', { name: 'Save' }).dblclick();
  await expect(page).toHaveURL(/\/profile\/$/);
  await expect(page.getByRole('heading', { name: 'Emmeline Carter' })).toBeVisible();
  const saved = world.calls('POST /api/users/me/profile');
  expect(saved).toHaveLength(2);
  expect(saved[1]!.body).toMatchObject({
    'phoneNumbers[0][number]': '5035550142',
    'phoneNumbers[0][isMobile]': '1',
    'phoneNumbers[0][isPrimary]': '1',
    'phoneNumbers[1][number]': '5035550100',
    'phoneNumbers[1][isMobile]': '0',
    'phoneNumbers[1][isPrimary]': '0',
    smsNotifications: '0',
  });
});

test('an owner changes the profile picture after two errors, and the typed text stays', async ({
  page,
  world,
}) => {
  await signIn(page, world);
  await page.goto('/profile/edit/');
  const input = page.getByLabel('Change your profile picture');
  const shown = page.locator('.e-change-profile-picture img:visible');
  await page.getByLabel('Edit profile last name').fill('Carter-Reyes');
  const before = await shown.getAttribute('src');

  await input.setInputFiles('package.json');
  await expect(page.getByRole('alert')).toHaveText("That file isn't a picture. Please choose a photo.");
  expect(world.calls('POST /profile/avatar')).toHaveLength(0);

  const body = { meta: { errors: { message: 'This picture is too dark.' } } };
  world.answer({ call: 'POST /profile/avatar', status: 400, body, times: 1 });
  await input.setInputFiles(picture);
  await expect(page.getByRole('alert')).toHaveText('This picture is too dark.');
  await expect(shown).toHaveAttribute('src', before!);

  await input.setInputFiles(picture);
  await expect(shown).not.toHaveAttribute('src', before!);
  await expect(page.getByLabel('Edit profile last name')).toHaveValue('Carter-Reyes');
});

test('a new profile picture appears although the owner left the page during the upload', async ({
  page,
  world,
}) => {
  await signIn(page, world);
  await page.goto('/settings/');
  const shown = page.locator('.e-change-profile-picture img:visible');
  const before = await shown.getAttribute('src');
  await page.getByRole('link', { name: /^Edit profile/ }).click();
  await expect(page).toHaveURL(/edit/);

  world.answer({ call: 'POST /profile/avatar', delay: 2000 });
  const sent = page.waitForResponse(/avatar/);
  await page.getByLabel('Change your profile picture').last().setInputFiles(picture);
  await page.goBack();
  await page.evaluate(() => app.navigate('/about/'));
  await sent;
  await page.evaluate(() => app.navigate('/profile/'));
  await expect(shown).not.toHaveAttribute('src', before!);
});

test('an owner who opened the profile form in a new tab sees the profile after saving', async ({
  page,
  world,
}) => {
  await signIn(page, world);
  await page.goto('/settings/');
  const opened = page.waitForEvent('popup');
  await page.evaluate(() => window.open('/profile/edit/'));
  const tab = await opened;
  await tab.getByRole('button', { name: 'Save' }).click();
  await expect(tab).toHaveURL(/\/profile\/$/);
});

test('a country that is not in the list stays selected', async ({ page, world }) => {
  world.accounts.ofEmail(people.emma.email)!.country = 'XK';
  await signIn(page, world);
  await page.goto('/profile/edit/');
  await expect(page.getByLabel('Edit profile country')).toHaveValue('XK');
  await page.getByRole('button', { name: 'Save' }).click();
  await expect.poll(() => world.calls('POST /api/users/me/profile')[0]?.body.country).toBe('XK');
});

test('an expert sees the rating and response time, and keeps the city when the profile is changed', async ({
  page,
  world,
}) => {
  await signIn(page, world, people.hannah);
  await page.goto('/profile/');
  await expect(page.getByRole('img', { name: 'Rating: 4 out of 5 stars' })).toBeVisible();
  await expect(page.getByText('45mins')).toBeVisible();
  await expect(page.getByText('Portland, United States')).toBeVisible();
  await page.getByRole('link', { name: 'Settings', exact: true }).first().click();
  await page.getByRole('link', { name: /^Edit profile/ }).click();
  await page.getByLabel('Edit expert bio').fill('Teeth first.');
  const shown = page.locator('.e-change-profile-picture img:visible');
  const before = await shown.getAttribute('src');
  await page.getByLabel('Change your profile picture').last().setInputFiles(picture);
  await expect(shown).not.toHaveAttribute('src', before!);
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page).toHaveURL(/\/settings\/$/);
  expect(world.calls('POST /api/stylers/me/profile')[0]!.body).not.toHaveProperty('user[city]');
  expect(world.profiles.of(people.hannah.id)).toMatchObject({ bio: 'Teeth first.', city: 'Portland' });
});

test('an expert changes the price of a consultation, and a refused price is reset', async ({
  page,
  world,
}) => {
  await signIn(page, world, people.hannah);
  await page.goto('/settings/');
  const price = page.getByRole('spinbutton', { name: 'Price of a consultation' });
  await expect(price).toHaveValue('25');
  await price.fill('30');
  await price.blur();
  await expect.poll(() => world.profiles.of(people.hannah.id).expert.new_thread_price).toBe(30);
  await expect(price).toHaveValue('30');
  await price.fill('9000');
  await price.blur();
  await expect(page.getByRole('alert')).toHaveText('Please choose a price between $5 and $500.');
  await expect(price).toHaveValue('30');

  const body = { meta: { errors: { price: 'Whole dollars only, please.' } } };
  world.answer({ call: 'PUT /price', status: 400, body });
  await price.fill('20.5');
  await price.blur();
  await expect(price).toHaveAccessibleDescription('Whole dollars only, please.');
});

test('an owner sees the pets, practices and photos of another owner, and cannot change them', async ({
  page,
  world,
}) => {
  world.profiles.of(people.emma.id).bio = 'I <b>love</b> dogs';
  await signIn(page, world, people.daniel);
  await page.goto(`/user/profile/?id=${people.emma.id}`);
  await expect(page.getByText('I <b>love</b> dogs')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Riverside Animal Clinic' })).toBeVisible();
  await expect(page.getByRole('link', { name: /^Photo \d$/ })).toHaveCount(2);
  await expect(page.getByRole('link', { name: 'Biscuit', exact: true })).toBeVisible();

  world.pets.add({ id: 310, owner: people.emma.id, name: 'Pickle', type: 3 });
  await page.getByRole('button', { name: 'Refresh' }).click();
  await expect(page.getByRole('link', { name: 'Pickle' })).toBeVisible();

  await page.getByRole('link', { name: 'Biscuit', exact: true }).click();
  await expect(page.getByRole('heading', { name: 'Biscuit' })).toBeVisible();
  await expect(page.getByRole('link', { name: 'Photo 1' })).toBeVisible();
  await expect(page.getByRole('link', { name: 'Edit profile' })).toBeHidden();
  await expect(page.getByRole('tab')).toHaveCount(0);
  await page.goto('/pet/profile/edit/?id=301');
  await expect(page).toHaveURL('/pet/profile/?id=301');
});

test('the profile of an owner without pets and photos has no empty sections', async ({ page, world }) => {
  await signIn(page, world);
  await page.goto(`/user/profile/?id=${people.daniel.id}`);
  await expect(page.getByRole('heading', { name: 'Daniel Reyes' })).toBeVisible();
  await expect(page.locator('[data-role="content"]').getByRole('heading', { level: 2 })).toHaveCount(0);
});

test('an unknown owner is not found, and a late response does not replace the page opened since', async ({
  page,
  world,
}) => {
  await signIn(page, world);
  await page.goto('/user/profile/?id=9999');
  await expect(page.getByRole('heading', { name: "We can't find this page" })).toBeVisible();

  world.answer({ call: 'GET /api/users/9998/profile', status: 404, delay: 1000 });
  await page.evaluate(() => app.navigate('/user/profile/?id=9998'));
  await expect.poll(() => world.calls('GET /api/users/9998/profile')).toHaveLength(1);
  const answer = page.waitForResponse(/users\/9998/);
  // The settings page then gets the same page id as the profile that is still loading.
  await page.goBack();
  await page.evaluate(() => app.navigate('/settings/'));
  await expect(page.getByRole('button', { name: 'Log out' })).toBeVisible();
  await answer;
  await expect(page.getByRole('button', { name: 'Log out' })).toBeVisible();
  await expect(page.getByRole('heading', { name: "We can't find this page" })).toBeHidden();
});
