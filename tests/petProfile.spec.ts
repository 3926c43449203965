import type { Page } from '@playwright/test';
import { expect, test } from './support/app';
import { moveTo } from './support/moves';
import { people, signIn } from './support/signIn';

const tab = (page: Page, name: string) => page.getByRole('tab', { name });
const openTab = (page: Page) => page.getByRole('tabpanel');

test('an owner reads the health records of a pet, down to a single lab value', async ({ page, world }) => {
  await signIn(page, world);
  await page.goto('/profile/');
  await page.getByRole('link', { name: 'Biscuit' }).click();
  await expect(page.getByRole('heading', { name: 'Biscuit', level: 1 })).toBeVisible();
  await expect(page.getByRole('main')).toContainText(/Beagle.*Male \| Neutered \| \d+ years/s);
  await expect(openTab(page).getByRole('link', { name: /Ate half a sandwich/ })).toBeVisible();

  await tab(page, 'Reminders').click();
  await expect(openTab(page).getByRole('link').first()).toHaveText('Add a reminder');
  await expect(openTab(page)).toContainText('Added by me');

  await tab(page, 'Lab work').click();
  await expect(page.getByRole('heading', { name: 'Lab work' })).toBeVisible();
  await openTab(page)
    .getByRole('link', { name: /^\d\d\.\d\d\.\d{4}\s*Labwork\s*Blood count.*@ Riverside/ })
    .click();

  const row = (name: string) => page.getByRole('row', { name });
  await expect(row('Hematocrit')).toContainText(/38\.3 - 56\.5\s*37\.1 %\s*Low/);
  await expect(row('Hematocrit').locator('.mark:visible')).toHaveCount(1);
  await expect(row('Hematocrit').locator('.chart__low .mark')).toBeVisible();
  await expect(row('Glucose').locator('.mark:visible')).toHaveAttribute('style', 'left: 56.86%');
  await expect(row('Heinz bodies').locator('.mark:visible')).toHaveCount(0);

  const comment = page.getByText('Slightly below the range.');
  await expect(comment).toBeVisible();
  await page.getByRole('button', { name: 'Comments' }).first().click();
  await expect(comment).toBeHidden();
});

test('an owner adds a pet with a photo, uses its health records and deletes it', async ({ page, world }) => {
  await signIn(page, world, people.daniel);
  await page.goto('/profile/');
  await page.getByRole('link', { name: /Add a pet/ }).click();
  await page.getByLabel('Add a photo').setInputFiles('public/images/thumb.png');
  await page.getByLabel('Name', { exact: true }).fill('Momo');
  await page.getByLabel('Kind of animal').selectOption('Cat');
  await page.getByLabel('Weight').fill('8');
  await page.getByRole('button', { name: 'Create profile' }).click();
  await expect(page.getByRole('heading', { name: 'Momo', level: 1 })).toBeVisible();
  await expect(page.getByText('8 lbs')).toBeVisible();
  const momo = world.pets.ofOwner(people.daniel.id)[0]!;
  expect(momo.picture).toBeTruthy();

  // The practice adds lab work and a prescription.
  momo.vet_data_id = 7400;
  world.labworks.add({ ...world.labworks.find(452)!, id: 480, pet: momo.id });
  world.prescriptions.add({ ...world.prescriptions.find(442)!, id: 481, pet: momo.id });
  await page.getByRole('link', { name: 'Edit profile' }).click();
  await page.getByLabel('Weight').fill('9.5');
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText('9.5 lbs')).toBeVisible();

  await tab(page, 'Reminders').click();
  await openTab(page).getByRole('link', { name: 'Add a reminder' }).click();
  const save = page.getByRole('button', { name: 'Save reminder' });
  await save.click();
  await expect(page.getByText('Please provide reminder title.')).toBeVisible();
  await page.getByLabel('Select reminder type').selectOption('Check-up');
  await page.getByLabel('Reminder title').fill('Weigh her again');
  await page.getByLabel('Select reminder frequency').selectOption('Once');
  await page.getByRole('button', { name: 'Choose a day' }).click();
  await page.locator('.flatpickr-next-month').click();
  await page.locator('.flatpickr-day:not(.prevMonthDay)', { hasText: /^15$/ }).click();
  await save.click();
  await page.getByRole('checkbox', { name: 'Notify me' }).click();
  await expect.poll(() => world.reminders.ofPet(momo)[0]?.enabled).toBe(0);
  await page.goBack();
  await expect(openTab(page).getByRole('link', { name: /Weigh her again/ })).toBeVisible();

  await tab(page, 'Lab work').click();
  await openTab(page)
    .getByRole('link', { name: /Blood count/ })
    .click();
  await expect(page.getByRole('row', { name: 'Hematocrit' })).toContainText('Low');
  await page.getByRole('link', { name: 'Momo' }).click();
  await tab(page, 'Prescriptions').click();
  await openTab(page)
    .getByRole('link', { name: /Ear drops/ })
    .click();
  await page.getByRole('button', { name: 'Request a refill' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Yes' }).click();
  await expect(page.getByText('Your practice has your refill request.')).toBeVisible();

  await page.getByRole('link', { name: 'Momo' }).click();
  await page.getByRole('link', { name: 'Edit profile' }).click();
  await page.getByRole('button', { name: 'Delete this pet' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Yes' }).click();
  await expect(page.getByText('The pet was deleted.')).toBeVisible();
  await expect(page.getByRole('region', { name: 'My pets' }).getByRole('link')).toHaveText([/Add a pet/]);
  expect(world.pets.ofOwner(people.daniel.id)).toEqual([]);
});

test('an owner refreshes the health records of a pet, and the same tab stays open', async ({
  page,
  world,
}) => {
  await signIn(page, world);
  await page.goto('/pet/profile/?id=301');
  await tab(page, 'Lab work').click();
  const report = { ...world.labworks.find(452)!, id: 470, description: 'Blood count, second look' };
  world.labworks.list.unshift(report);

  world.answer({ call: 'GET /api/pets/301', status: 503, times: 1 });
  await page.getByRole('button', { name: 'Refresh' }).click();
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(openTab(page)).toContainText('Urinalysis');
  await page.getByRole('button', { name: 'Refresh' }).click();
  await expect(openTab(page)).toContainText('second look');
  expect(world.calls('GET /api/pets/301').filter(({ query }) => query.refresh === 'true')).toHaveLength(2);

  await openTab(page).getByRole('link', { name: 'See all lab work' }).click();
  await expect(page.getByRole('main').getByRole('link', { name: /Labwork/ })).toHaveCount(4);
});

test('an owner adds the insurance of a pet after some errors', async ({ page, world }) => {
  await signIn(page, world);
  await page.goto('/pet/profile/?id=301');
  world.answer({ call: 'GET /api/pets/insurances', status: 503, times: 1 });
  await page.getByRole('button', { name: 'Add insurance' }).click();
  await expect(page.getByRole('alert')).toBeVisible();
  // The owner looks at another pet until the list of insurers has arrived.
  world.answer({ call: 'GET /api/pets/insurances', delay: 1000, times: 1 });
  const insurers = page.waitForResponse(/insurances/);
  await page.getByRole('button', { name: 'Add insurance' }).click();
  await moveTo(page, 'pet/profile/?id=302');
  await (await insurers).finished();
  await page.goBack();

  const insurer = page.getByLabel('Insurer');
  const number = page.getByLabel('Insurance policy number');
  const save = page.getByRole('button', { name: 'Save insurance' });
  await number.fill('CV-1234');
  const refreshed = page.waitForResponse(/refresh=true/);
  await page.getByRole('button', { name: 'Refresh' }).click();
  await refreshed;
  await expect(page.getByRole('button', { name: 'Refresh' })).toBeFocused();
  await save.click();
  await expect(insurer).toHaveAccessibleDescription('You must select an insurance');
  expect(world.calls('POST /insurance')).toHaveLength(0);

  await insurer.selectOption('Covenda');
  const body = { meta: { errors: { insurance_policy_number: 'Nobody has this number.' } } };
  world.answer({ call: 'POST /insurance', status: 400, body, times: 1 });
  await save.click();
  await expect(number).toHaveAccessibleDescription('Nobody has this number.');
  await save.dblclick();
  await expect(page.getByRole('heading', { name: 'Biscuit is insured' })).toBeVisible();
  await expect(page.getByRole('img', { name: 'Covenda' })).toBeVisible();
  expect(world.calls('POST /insurance')).toHaveLength(2);
  expect(world.pets.find(301)).toMatchObject({ insurance: 41, insurance_policy_number: 'CV-1234' });

  await page.getByRole('button', { name: 'Update' }).click();
  await expect(insurer).toHaveValue('41');
  await expect(number).toHaveValue('CV-1234');
  await page.getByRole('link', { name: 'Edit profile' }).click();
  await number.fill('CV-5678');
  await page.getByRole('button', { name: 'Save' }).click();
  await page.getByRole('button', { name: 'Update' }).click();
  await expect(number).toHaveValue('CV-5678');
});

test('an owner searches for a practice on the profile of a pet without one', async ({ page, world }) => {
  await signIn(page, world);
  await page.goto('/pet/profile/?id=302');
  await expect(tab(page, 'Reminders')).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByRole('button', { name: 'Refresh' })).toBeHidden();
  await tab(page, 'Reminders').press('ArrowLeft');
  await tab(page, 'Lab work').press('ArrowLeft');
  await openTab(page).getByLabel('Your practice').fill('Paws & Claws');
  const asked = page.evaluate(() => new Promise((resolve) => Object.assign(app, { navigate: resolve })));
  await openTab(page).getByRole('button', { name: 'Search' }).click();
  expect(await asked).toBe('/practices/search/?query=Paws%20%26%20Claws');
});

test('an expert sees who owns a pet, and cannot change anything', async ({ page, world }) => {
  world.pets.find(302)!.bio = 'Afraid of <b>vacuum cleaners</b>';
  await signIn(page, world, people.hannah);
  await page.goto('/pet/profile/?id=302');
  await expect(page.getByRole('link', { name: 'Emma Carter' })).toHaveAttribute(
    'href',
    '/user/profile/?id=101',
  );
  await expect(page.getByText('Afraid of <b>vacuum cleaners</b>')).toBeVisible();
  await tab(page, 'Medical history').click();
  await expect(openTab(page)).toHaveText('No visits to the vet yet');
  await expect(page.getByRole('link', { name: 'Edit profile' })).toBeHidden();
  await expect(page.getByRole('button', { name: 'Add insurance' })).toBeHidden();
  await expect(page.getByRole('link', { name: 'Photo 1' })).toBeVisible();
  await expect(page.getByLabel('Add photo')).toBeHidden();
});

test('an owner sees a changed weight at once, and an unknown pet is not found', async ({ page, world }) => {
  await signIn(page, world);
  await page.goto('/pet/profile/?id=301');
  await page.getByRole('link', { name: 'Edit profile' }).click();
  await page.getByLabel('Weight').fill('26');
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText('26 lbs')).toBeVisible();
  await page.goto('/pet/profile/?id=9999');
  await expect(page.getByRole('heading', { name: "We can't find this page" })).toBeVisible();
});
