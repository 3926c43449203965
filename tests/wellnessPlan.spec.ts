import type { Page } from '@playwright/test';
import { test as base, expect } from './support/app';
import { moveTo } from './support/moves';
import { fillLogin, people, signIn } from './support/signIn';

/** When `NEW_WELLNESS_PLAN` is off, the app has its own pages for the wellness plan. Otherwise it leads to the plan's site. */
const test = base.extend({
  services: async ({ services }, use) => {
    services.settings = { NEW_WELLNESS_PLAN: 'false' };
    await use(services);
  },
});

const photo = 'public/images/thumb.png';
const receipt = (name: string) => ({ name, mimeType: 'image/png', buffer: Buffer.from('a photo') });
const next = (page: Page) => page.getByRole('button', { name: 'Continue', exact: true }).click();

async function fillAddress(page: Page): Promise<void> {
  const fields = {
    'First Name': 'Omar',
    'Last Name': 'Haddad',
    'Address 1': '88 Canfield St',
    City: 'Detroit',
  };
  for (const [label, text] of Object.entries(fields)) await page.getByLabel(label).fill(text);
  await page.getByLabel('State', { exact: true }).selectOption('Michigan');
}

test('a member adds a pet, sets up the wellness plan and sees the dashboard', async ({ page, world }) => {
  world.wellness.planOf(people.omar.id).petCount = 2;
  await signIn(page, world, people.omar);
  await page.goto('/hollenby-pet-wellness-plan/dashboard/');
  await page.getByRole('button', { name: 'Add another pet' }).click();
  await page.getByLabel('Name').fill('Juno');
  await next(page);
  await page.getByRole('button', { name: 'Cat', exact: true }).click();
  await page.getByLabel('Year of birth').selectOption('2020');
  await page.getByLabel('Month of birth').selectOption('December');
  await next(page);
  await page.getByRole('button', { name: 'Not sure' }).click();
  await page.getByLabel('Select Breed').fill('Siam');
  await page.getByText('Siamese').click();
  await page.getByLabel('Enter Weight (lbs)').fill('9');
  await next(page);
  await page.getByRole('button', { name: 'Female' }).dblclick();
  await page.getByRole('button', { name: 'Juno' }).click();
  await page.getByRole('button', { name: 'Pepper' }).click();
  await next(page);
  expect(world.calls('POST /api/pets')).toHaveLength(1);

  await test.step('a wrong bank number shows an error, and the browser stores no bank number', async () => {
    await page.getByLabel('Account Number').fill('5550001234');
    await page.getByLabel('Routing Number').fill('07200032');
    await next(page);
    await expect(page.getByText('must have 9 digits')).toBeVisible();
    await page.getByLabel('Routing Number').fill('072000327');
    await next(page);
    await expect(page.getByText('No bank has this routing number.')).toBeVisible();
    await page.getByLabel('Routing Number').fill('072000326');
    await next(page);
    await expect(page.getByLabel('First Name')).toBeVisible();
    expect(await page.evaluate(() => JSON.stringify({ ...sessionStorage, ...localStorage }))).not.toContain(
      '555000',
    );
  });

  await fillAddress(page);
  await next(page);
  await expect(page.getByText('Please enter a valid zip code.')).toBeVisible();
  await page.getByLabel('Zip').fill('48201');
  await next(page);

  await test.step('the review leads to a step for corrections, and back', async () => {
    await expect(page.getByText('Account #: •••• 1234')).toBeVisible();
    await page.getByRole('button', { name: 'Edit Juno' }).click();
    await expect(page.getByLabel('Select Breed')).toHaveValue('Siamese');
    await page.getByLabel('Enter Weight (lbs)').fill('10');
    await next(page);
    await expect(page.getByText('10 lbs')).toBeVisible();
    await page.goBack();
    await expect(page.getByLabel('Enter Weight (lbs)')).toBeVisible();
    await page.goBack();
    await expect(page.getByText('10 lbs')).toBeVisible();
  });

  await test.step('the member opens the other pet while the first one is still being saved', async () => {
    await page.getByRole('button', { name: 'Edit Juno' }).click();
    await expect(page.getByLabel('Select Breed')).toHaveValue('Siamese');
    world.answer({ call: 'POST /api/pets', delay: 1000, times: 1 });
    const saved = page.waitForResponse(/api\/pets\/\d+\.json/);
    await next(page);
    await page.goBack();
    await page.getByRole('button', { name: 'Edit Pepper' }).click();
    await expect(page.getByLabel('Select Breed')).not.toHaveValue('');
    await (await saved).finished();
    await next(page);
    await expect(page.getByRole('button', { name: 'Edit Juno' })).toBeVisible();
    expect(world.pets.ofOwner(people.omar.id).map(({ name }) => name)).toEqual(['Pepper', 'Juno']);
  });
  await next(page);
  await expect(page.getByRole('heading', { name: /is ready$/ })).toBeVisible();
  await next(page);
  await expect(page.getByRole('heading', { name: 'Your wellness benefits' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Juno' })).toBeVisible();
  const [juno] = world.pets.ofOwner(people.omar.id).filter(({ name }) => name === 'Juno');
  expect(juno).toMatchObject({ birthday: '2020-12-01', neutered: null, weight: 10 });
});

test('the review does not show changes that failed to save', async ({ page, world }) => {
  await signIn(page, world, people.omar);
  await page.goto('/hollenby-pet-wellness-plan/onboarding/0/');
  await page.getByRole('button', { name: 'Pepper' }).click();
  await next(page);
  await page.getByLabel('By a check in the mail').check();
  await next(page);
  await next(page);
  await expect(page.getByLabel('First Name')).toBeFocused();
  await fillAddress(page);
  await page.getByLabel('Zip').fill('48201');
  await next(page);

  await page.getByRole('button', { name: 'Edit Mailing address' }).click();
  await page.getByLabel('Address 1').fill('1 New Road');
  await page.getByLabel('Zip').fill('4');
  await next(page);
  await expect(page.getByText('Please enter a valid zip code.')).toBeVisible();
  world.answer({ call: 'POST /api/addresses', status: 400, body: { meta: { message: 'No such address.' } } });
  await next(page);
  await expect(page.getByText('No such address.')).toBeVisible();
  await page.goBack();

  await page.getByRole('button', { name: 'Edit Pepper' }).click();
  world.answer({ call: 'POST /api/pets', status: 500, times: 1 });
  await page.getByLabel('Name').fill('Pepita');
  await next(page);
  await expect(page.getByRole('alert')).toBeVisible();
  await page.reload();
  await expect(page.getByLabel('Select Breed')).not.toHaveValue('');
  await page.getByLabel('Name').fill('Pepita');
  await next(page);
  await expect(page.getByRole('button', { name: 'Edit Pepita' })).toBeVisible();
  await expect(page.getByText('88 Canfield St')).toBeVisible();
  await next(page);
  await expect(page.getByRole('heading', { name: /is ready$/ })).toBeVisible();
  expect(world.wellness.planOf(people.omar.id).address).toMatchObject({ street_address: '88 Canfield St' });
});

test('a member who opens the dashboard without a sign-in logs in and sees it', async ({ page }) => {
  await page.addInitScript(() => localStorage.setItem('tour', 'true'));
  await page.goto('/hollenby-pet-wellness-plan/dashboard/');
  await fillLogin(page, people.nina);
  await expect(page.getByRole('heading', { name: 'Your wellness benefits' })).toBeVisible();
});

test.describe('on a phone', () => {
  test.use({ viewport: { width: 390, height: 844 } });

  test('a dashboard that loads slowly is complete, and a part that failed can be loaded again', async ({
    page,
    world,
  }) => {
    world.answer({ call: 'GET /api/wellness/pets', delay: 1000, times: 1 });
    world.answer({ call: 'GET /api/wellness/reimbursement-method', status: 500, times: 1 });
    await signIn(page, world, people.nina);
    await page.goto('/hollenby-pet-wellness-plan/dashboard/');
    await expect(page.getByRole('link', { name: /^Claim #805/ })).toBeVisible();
    await page.getByRole('alert').filter({ hasText: 'can’t be shown' }).getByRole('button').click();
    await expect(page.getByText('Direct Deposit')).toBeVisible();
    // The window gets wide, as when a tablet is turned.
    await page.setViewportSize({ width: 1024, height: 768 });
    await expect(page.getByText('Direct Deposit')).toBeVisible();
  });
});

test('a member submits a claim, and a photo that failed to upload is added to the same claim', async ({
  page,
  world,
}) => {
  world.answer({ call: 'GET /api/wellness/claims', status: 500, times: 1 });
  await signIn(page, world, people.nina);
  await page.goto('/hollenby-pet-wellness-plan/dashboard/');
  await page.getByRole('alert').filter({ hasText: 'Your claims' }).getByRole('button').click();
  await expect(page.getByRole('link', { name: /^Claim #805/ })).toBeVisible();
  await expect(page.getByText('Direct Deposit')).toBeVisible();
  await page.getByRole('button', { name: 'Figaro' }).click();
  await expect(page.getByRole('row', { name: /Dental cleaning/ })).toContainText('Claim #802');
  await page.getByRole('link', { name: 'Submit a claim' }).filter({ visible: true }).click();

  const submit = page.getByRole('button', { name: 'Submit claim' });
  // The button looks disabled, but a click shows what is missing.
  await submit.click({ force: true });
  await expect(page.getByText('Please choose the day of the visit.')).toBeVisible();
  await expect(page.getByPlaceholder('MM/DD/YY')).toBeFocused();
  await page.getByPlaceholder('MM/DD/YY').click();
  await page.locator('.flatpickr-day.today').filter({ visible: true }).click();
  await page.getByLabel('Wellness exam', { exact: true }).check();
  await page.getByLabel('Amount paid: Wellness exam').fill('$48');
  await page.getByLabel('Attach Photo Button').setInputFiles(receipt('notes.gif'));
  await submit.click();
  await expect(page.getByText('Invalid file format.')).toBeVisible();
  expect(world.calls('POST /api/wellness/planclaim')).toHaveLength(0);

  await page.getByRole('button', { name: /remove/i }).click();
  const attach = async () => {
    await page.getByLabel('Attach Photo Button').setInputFiles(receipt('FRONT.PNG'));
    await page.getByLabel('Attach Photo Button').setInputFiles(photo);
    await expect(page.getByRole('button', { name: /remove/i })).toHaveCount(2);
  };
  await attach();
  world.answer({ call: 'POST /images', status: 400, body: { meta: { message: 'Too blurred.' } }, times: 1 });
  await submit.click();
  await expect(page.getByText('Too blurred.')).toBeVisible();
  await expect(page.getByText(/not all of its photos/)).toBeVisible();
  await page.reload();
  await expect(page.getByText(/not all of its photos/)).toBeVisible();
  // A new claim has nothing to do with this one, also after a reload.
  await moveTo(page, 'hollenby-pet-wellness-plan/dashboard/');
  await page.getByRole('link', { name: 'Submit a claim' }).filter({ visible: true }).click();
  await expect(submit).toBeVisible();
  await page.reload();
  await expect(page.getByPlaceholder('MM/DD/YY')).toBeEnabled();
  await expect(page.getByText(/not all of its photos/)).toBeHidden();
  await page.goBack();
  await expect(page).toHaveURL('/hollenby-pet-wellness-plan/dashboard/');
  await page.goBack();
  await expect(page.getByText(/not all of its photos/)).toBeVisible();
  await attach();
  await submit.click();
  await expect(page.getByRole('heading', { name: 'Thank you!' })).toBeVisible();
  const [claim] = world.wellness.claimsOf(people.nina.id);
  expect(claim).toMatchObject({ pet: 311, services: [{ cost: 48 }] });
  expect(claim!.receipts).toHaveLength(2);
  expect(world.wellness.claimsOf(people.nina.id)).toHaveLength(6);

  // Going back skips the form, so that nobody submits the claim again.
  await page.goBack();
  await expect(page).toHaveURL('/hollenby-pet-wellness-plan/dashboard/');
  await page.goForward();
  await page.goBack();
  await expect(page.getByRole('row', { name: /Wellness exam/ })).toContainText(`Claim #${claim!.id}`);
  await page.goForward();
  await page.getByRole('link', { name: 'Go to Dashboard' }).click();
  await page
    .getByRole('link', { name: `Claim #${claim!.id}` })
    .first()
    .click();
  await expect(page.getByText(/^Submitted on/)).toBeVisible();
  await expect(page.getByRole('img', { name: 'Receipt 1' })).toBeVisible();
});

test('a member who goes back to the dashboard on a tablet finds the same scroll position', async ({
  page,
  world,
}) => {
  await page.setViewportSize({ width: 820, height: 600 });
  await signIn(page, world, people.nina);
  await page.goto('/hollenby-pet-wellness-plan/dashboard/');
  const claim = page.getByRole('link', { name: /^Claim #805/ });
  await claim.click();
  await expect(page).toHaveURL(/claim\/\?id=805/);
  await page.goBack();
  await expect(claim).toBeInViewport();
});

test('a member loads all claims and looks at the receipts of one claim', async ({ page, world }) => {
  await signIn(page, world, people.nina);
  await page.goto('/hollenby-pet-wellness-plan/claims/');
  const claims = page.getByRole('heading', { name: /^Claim #/ });
  await expect(claims).toHaveCount(3);
  world.answer({ call: 'GET /api/wellness/claims', status: 500, times: 1 });
  await page.getByRole('button', { name: 'Show More' }).click();
  await expect(page.getByRole('alert')).toBeVisible();
  await page.getByRole('button', { name: 'Show More' }).click();
  await expect(claims).toHaveCount(5);
  await expect(page.getByRole('button', { name: 'Show More' })).toBeHidden();
  await page.goto('/hollenby-pet-wellness-plan/claim/?id=805');
  await expect(page.getByText('$86.50')).toBeVisible();
  await page.getByText('View all attachments').click();
  const viewer = page.getByRole('dialog');
  await expect(viewer.getByRole('img', { name: 'Receipt 1' })).toBeVisible();
  await viewer.getByRole('button', { name: /next/i }).click();
  await expect(viewer.getByRole('img', { name: 'Receipt 2' })).toBeVisible();
});
