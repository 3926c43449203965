import { devices, type Page } from '@playwright/test';
import { DAY } from '../services/clock';
import { expect, test } from './support/app';
import { moveTo } from './support/moves';
import { people, signIn } from './support/signIn';

const next = (page: Page) => page.getByRole('button', { name: 'Continue' });

/** Presses "Continue" as soon as the previous page has slid away, because that page has such a button, too. */
async function goOn(page: Page): Promise<void> {
  await expect(next(page)).toHaveCount(1);
  await next(page).click();
}

/** Chooses the 15th of the next month, or of a later one. */
async function chooseDay(page: Page, months = 1): Promise<void> {
  await page.getByRole('button', { name: 'Choose a day' }).click();
  for (let month = 0; month < months; month++) await page.locator('.flatpickr-next-month').click();
  await page.locator('.flatpickr-day:not(.prevMonthDay)', { hasText: /^15$/ }).click();
}

test('an owner books an appointment after correcting many errors, and switches its reminder off', async ({
  page,
  world,
}) => {
  await signIn(page, world);
  await page.goto('/pet/profile/?id=301');
  await page.getByRole('tab', { name: 'Appointments' }).click();
  await page.getByRole('link', { name: 'Book an appointment' }).click();

  const place = page.getByRole('checkbox', { name: /1420 NW Lovejoy St Portland, OR 97209/ });
  await place.check();
  await place.uncheck();
  await next(page).click();
  await expect(page.getByRole('alert')).toHaveText('You must select a location');
  await page.getByRole('checkbox').first().check();
  await place.check();
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(1);
  await next(page).click();

  await expect(page.getByRole('heading', { name: 'What does your pet need?' })).toBeVisible();
  await next(page).click();
  await expect(page.getByRole('alert')).toHaveText('You must select a service');
  await page.getByRole('checkbox', { name: /Vaccination/ }).check();
  await page.getByLabel(/^Notes to tell the team/).fill('He hates <needles>');
  await next(page).click();

  await expect(page.getByRole('heading', { name: 'Select the service partner:' })).toBeVisible();
  await next(page).click();
  await expect(page.getByRole('alert')).toHaveText('You must select a service partner');
  await page.goBack();
  await expect(page.getByLabel(/^Notes to tell the team/)).toHaveValue('He hates <needles>');
  await next(page).click();
  await page.getByRole('radio', { name: 'Hannah Lindqvist' }).check();
  await next(page).click();

  await expect(page.getByRole('heading', { name: 'When suits you?' })).toBeVisible();
  await next(page).click();
  await expect(page.getByText('You must choose a date')).toBeVisible();
  await page.getByRole('button', { name: 'Choose a day' }).click();
  await page.locator('.flatpickr-prev-month').click();
  await page.locator('.flatpickr-day:not(.prevMonthDay)', { hasText: /^15$/ }).click();
  await next(page).click();
  await expect(page.getByRole('alert')).toHaveText('Wrong Date');
  expect(world.calls('POST /scheduling')).toHaveLength(0);

  await chooseDay(page, 2);
  await page.getByLabel('Select appointment hours').selectOption('12');
  await page.getByLabel('Select appointment minutes').selectOption('45');
  await page.getByLabel('Select appointment time am pm').selectOption('pm');
  world.answer({ call: 'POST /scheduling', status: 503, times: 1 });
  await next(page).click();
  await expect(page.getByRole('alert')).toBeVisible();
  world.answer({ call: 'POST /scheduling', delay: 300 });
  await next(page).dblclick();
  await expect(
    page.getByText(/appointment is booked\. Please tell the team .*: He hates <needles>$/),
  ).toBeVisible();
  await expect(page).toHaveURL('/pet/profile/?id=301');
  const [, booked, ...more] = world.calls('POST /scheduling');
  expect(more).toEqual([]);
  expect(booked!.body).toMatchObject({ service_partner: 2105, item: 12, location: 501, pet: '301' });
  expect(booked!.body.stop_time).toBe(booked!.body.start_time);

  await page.getByRole('tab', { name: 'Appointments' }).click();
  await page.getByRole('link', { name: 'See all appointments' }).click();
  await page.getByRole('link', { name: /15, \d{4} at 12:45 PM.*Vaccination/ }).click();
  await expect(page.getByRole('heading', { name: /at 12:45 PM/ })).toBeVisible();
  const reminder = world.reminders.list.at(-1)!;
  const notice = page.getByRole('switch', { name: 'Remind me' });
  world.answer({ call: 'PUT /disable', status: 400, times: 1 });
  await notice.click();
  await expect(page.getByText('Something wrong occurred...')).toBeVisible();
  await expect(notice).toBeChecked();
  await notice.click();
  await expect.poll(() => reminder.enabled).toBe(0);
  await expect(notice).toBeEnabled();
  await page.reload();
  await expect(notice).not.toBeChecked();
});

test('an owner reads the notes of an appointment and how to cancel it', async ({ page, world }) => {
  const [dental] = world.appointments.list;
  Object.assign(dental!, { notes: '<b>No food</b>\nafter eight', reason: '' });
  await signIn(page, world);
  await page.goto('/appointment/?id=481');
  expect(await page.getByText('<b>No food</b>').innerText()).toBe('<b>No food</b>\nafter eight');
  await expect(page.getByRole('heading', { name: 'Reason for the visit' })).toBeHidden();
  await page.getByRole('button', { name: 'Cancel appointment' }).click();
  const dialog = page.getByRole('dialog', { name: 'Need to cancel?' });
  await expect(dialog).toContainText('Riverside Animal Clinic');
  await expect(dialog.getByRole('link', { name: '(503) 555-0180' })).toHaveAttribute(
    'href',
    'tel:5035550180',
  );
  await dialog.getByRole('button', { name: 'Got it' }).click();
  await expect(dialog).toBeHidden();

  await signIn(page, world, people.hannah);
  await page.goto('/appointment/?id=481');
  await expect(page.getByRole('link', { name: 'Biscuit' })).toBeVisible();
  await expect(page.getByRole('switch')).toBeHidden();
  await expect(page.getByRole('button', { name: 'Cancel appointment' })).toBeHidden();
});

test('an owner who goes back from a booking for one pet to that for another finds the chosen practice', async ({
  page,
  world,
}) => {
  await signIn(page, world);
  const choosePlace = async (pet: number, name: string) => {
    await moveTo(page, `appointment/location/?id=${pet}`);
    await page.getByRole('checkbox', { name }).check();
    await goOn(page);
    await expect(page.getByRole('heading', { name: 'What does your pet need?' })).toBeVisible();
  };
  await page.goto('/pet/profile/?id=301');
  await choosePlace(301, '1420 NW Lovejoy St');
  await choosePlace(302, '3625 SE Hawthorne Blvd');
  await page.goBack();
  await expect(page).toHaveURL('/appointment/location/?id=302');
  await page.goBack();
  await expect(page).toHaveURL('/appointment/service/?id=301');
  await page.getByRole('checkbox', { name: 'Vaccination' }).check();
  await goOn(page);
  await page.getByRole('radio', { name: 'Hannah Lindqvist' }).check();
  await goOn(page);
  await chooseDay(page);
  await next(page).click();
  await expect(page).toHaveURL('/pet/profile/?id=301');
  expect(world.calls('POST /scheduling')[0]!.body).toMatchObject({ pet: '301', location: 501 });

  // After a reload, only the choices for the other pet are known, so the owner chooses a practice again.
  await choosePlace(301, '1420 NW Lovejoy St');
  await choosePlace(302, '3625 SE Hawthorne Blvd');
  await page.goBack();
  await expect(page).toHaveURL('/appointment/location/?id=302');
  await page.goBack();
  await expect(page).toHaveURL('/appointment/service/?id=301');
  await page.reload();
  await expect(page).toHaveURL('/appointment/location/?id=301');
});

test('an owner requests an appointment from their practice', async ({ page, world }) => {
  world.accounts.ofEmail(people.emma.email)!.practice = people.hannah.practice;
  await signIn(page, world);
  // The owner begins a booking, but doesn't finish it. Its choices must not appear in the later request.
  await page.goto('/appointment/location/');
  await page.getByRole('checkbox').first().check();
  await next(page).click();
  await expect(page.getByRole('heading', { name: 'What does your pet need?' })).toBeVisible();
  await page.goto('/experts/choose/?flow=appointment');
  await page.getByRole('checkbox', { name: 'Hannah Lindqvist' }).click();
  await next(page).click();
  await chooseDay(page);
  await next(page).click();

  const phone = page.getByLabel('Phone number');
  await expect(phone).toHaveValue(people.emma.phone_number);
  await phone.fill('503');
  await page.getByRole('button', { name: 'Send request' }).click();
  await expect(page.getByText('Please enter your phone number.')).toBeVisible();
  await page.reload();
  await expect(phone).toHaveValue('503');
  await phone.fill('5035550100');
  // While a first request is being sent, the owner prepares a second one.
  world.answer({ call: 'POST /appointments/request', delay: 2500, times: 1 });
  const sent = page.waitForResponse(/appointments\/request/);
  await page.getByRole('button', { name: 'Send request' }).click();
  await moveTo(page, 'experts/choose/?flow=appointment');
  await expect(page.getByRole('checkbox', { name: 'Hannah Lindqvist', checked: true })).toBeVisible();
  await goOn(page);
  await chooseDay(page);
  await goOn(page);
  await (await sent).finished();
  await phone.fill('5035550100');
  await page.getByRole('button', { name: 'Send request' }).click();
  await expect(page.getByText(/The practice will contact you soon/)).toBeVisible();
  const { body } = world.calls('POST /appointments/request').at(-1)!;
  expect(body).toMatchObject({
    expert: String(people.hannah.id),
    phone: '5035550100',
    address: '',
    location: '',
  });
  expect(body.date).toMatch(/-15T.*Z$/);
  expect(await page.evaluate(() => localStorage.getItem('pendingappointment'))).toBeNull();
});

test('an owner books appointments for two pets in two tabs, and each tab keeps its own choices', async ({
  page,
  context,
  world,
}) => {
  world.accounts.ofEmail(people.emma.email)!.practice = people.hannah.practice;
  await signIn(page, world);
  const choose = async (tab: Page, name: string) => {
    await tab.getByRole('checkbox', { name }).click();
    await next(tab).click();
  };
  await page.goto('/appointment/location/?id=301');
  await choose(page, '1420 NW Lovejoy St');
  await choose(page, 'Vaccination');
  const other = await context.newPage();
  await other.goto('/appointment/location/?id=302');
  await choose(other, '1420 NW Lovejoy St');
  await choose(other, 'Nail trim');

  // Phones load a tab again when it was in the background for a long time.
  for (const tab of [page, other]) {
    await tab.reload();
    await tab.getByRole('radio', { name: 'Hannah Lindqvist' }).check();
    await next(tab).click();
    await chooseDay(tab);
  }
  await next(page).click();
  await expect(page).toHaveURL('/pet/profile/?id=301');

  await page.goto('/experts/choose/?flow=appointment');
  await choose(page, 'Hannah Lindqvist');
  await chooseDay(page);
  await next(page).click();
  await next(other).click();
  await expect(other).toHaveURL('/pet/profile/?id=302');
  await page.getByRole('button', { name: 'Send request' }).click();
  await expect(page.getByText(/The practice will contact you soon/)).toBeVisible();

  expect(world.calls('POST /scheduling').map(({ body }) => body)).toMatchObject([
    { pet: '301', item: 12 },
    { pet: '302', item: 14 },
  ]);
  expect(world.calls('POST /appointments/request')[0]!.body).toMatchObject({
    expert: String(people.hannah.id),
    service: '',
    pet_id: '',
  });
});

test('an owner who requests an appointment at home enters the address', async ({ page, world }) => {
  world.accounts.ofEmail(people.emma.email)!.practice = people.hannah.practice;
  await signIn(page, world);
  await page.addInitScript(() =>
    localStorage.setItem('pendingappointment', '{"location":{"id":-1,"name":"Home"},"pet":"301"}'),
  );
  await page.goto('/appointment/contact/');
  await page.getByLabel('Address', { exact: true }).fill('12 Elm Street');
  await page.getByRole('button', { name: 'Send request' }).click();
  await expect(page).toHaveURL('/pet/profile/?id=301');
  expect(world.calls('POST /appointments/request')[0]!.body).toMatchObject({
    location: 'Home',
    address: '12 Elm Street',
    pet_id: '301',
  });
});

test('an owner requests an appointment from an expert, and the typed text stays after an error', async ({
  page,
  world,
}) => {
  await signIn(page, world);
  await page.goto(`/expert/profile/?id=${people.hannah.id}`);
  await page
    .getByRole('link', { name: /appointment/i })
    .first()
    .click();
  const details = page.getByLabel('What is it about?');
  await details.fill('Biscuit limps');
  await expect(page.getByText('287')).toBeVisible();
  await page.getByRole('button', { name: 'Send request' }).click();
  await expect(page.getByText('Please enter your phone number.')).toBeVisible();
  await expect(details).toHaveValue('Biscuit limps');
  await page.getByLabel('Phone number').fill('(503) 555-0142');
  await page.getByRole('button', { name: 'Send request' }).click();
  await expect(page.getByText('Thank you for your request')).toBeVisible();
  await expect(page).toHaveURL(`/expert/profile/?id=${people.hannah.id}`);
  expect(world.calls('POST /users/me/appointment').at(-1)!.body).toEqual({
    expertId: String(people.hannah.id),
    details: 'Biscuit limps',
    when: 'As soon as possible',
    availability: '',
    phoneNumber: '(503) 555-0142',
  });
});

test.describe('on a phone', () => {
  const { userAgent, viewport, hasTouch, isMobile } = devices['Pixel 7'];
  test.use({ userAgent, viewport, hasTouch, isMobile });

  test("an owner chooses the date and time of an appointment with the phone's own controls", async ({
    page,
    world,
  }) => {
    await signIn(page, world);
    await page.goto('/appointment/date/');
    await expect(page).toHaveURL('/appointment/location/');
    await page.getByRole('checkbox', { name: /1420 NW Lovejoy St/ }).check();
    await goOn(page);
    await page.getByRole('checkbox', { name: /Vaccination/ }).check();
    await goOn(page);
    await page.getByRole('radio', { name: 'Hannah Lindqvist' }).check();
    await goOn(page);
    const tomorrow = new Date(Date.now() + DAY);
    tomorrow.setHours(14, 20, 0, 0);
    await page.getByLabel('Appointment date').fill(tomorrow.toLocaleDateString('sv'));
    await goOn(page);
    await expect(page.getByText('You must choose a time')).toBeVisible();
    await page.getByLabel('Appointment time').fill('14:20');
    await goOn(page);
    await expect(page.getByText('Your appointment is booked.')).toBeVisible();
    expect(world.calls('POST /scheduling')[0]!.body).toMatchObject({
      start_time: tomorrow.toISOString(),
      pet: null,
    });
  });
});
