/*
 * Tests the medical history, prescriptions and reminders of a pet, as the owner and in one place
 * as an expert. `world` serves both ends: tests change its records before a page loads them, and
 * read from it what the page has saved. Failures are queued for a single request, so the same step
 * can be repeated and must then succeed without losing what was typed. The reminder tests share
 * the fields that `describe` fills in, and set date and time separately, because phones get other
 * controls for these.
 */
import { devices, type Page } from '@playwright/test';
import { DAY } from '../services/clock';
import { expect, test } from './support/app';
import { people, signIn } from './support/signIn';

const biscuit = 301;

test('an owner reads the whole medical history of a pet, also after a failed request', async ({
  page,
  world,
}) => {
  await signIn(page, world);
  await page.goto('/pet/medicalhistory/?id=301');
  const notes = page.getByRole('main').getByRole('listitem');
  await expect(notes).toHaveCount(10);
  await expect(notes.filter({ hasText: 'Phone call' })).toContainText('No description');

  // The failed request must not use up the page of entries: the second click brings the remaining
  // two, so 10 becomes 12 with no gap and no repeated entry.
  world.answer({ call: 'GET /medicalhistory', status: 503, times: 1 });
  const more = page.getByRole('button', { name: 'Show more' });
  await more.click();
  await expect(page.getByRole('alert')).toBeVisible();
  await more.click();
  await expect(notes).toHaveCount(12);
  await expect(more).toBeHidden();
  await expect(notes.last()).toContainText('First boosters');
  // Polled because the report may arrive after the notes are visible. The page number in it shows
  // that loading more counts as a page view of its own.
  await expect
    .poll(() => world.calls('POST /-/analytics').map(({ body }) => body.page))
    .toContain('/pet/medicalhistory/?id=301&page=2');

  // A copy of the first entry with its own id, placed in front. Refreshing starts again from the
  // first page, so ten entries are expected and not thirteen.
  world.medicalHistory.list.unshift({ ...world.medicalHistory.list[0]!, id: 400, type: 'Emergency' });
  await page.getByRole('button', { name: 'Refresh' }).click();
  await expect(notes.first()).toContainText('Emergency');
  await expect(notes).toHaveCount(10);
  expect(world.calls('GET /api/pets/301').some(({ query }) => query.refresh === 'true')).toBe(true);
});

test('the notes of a practice keep their line breaks, and HTML in them is shown as text', async ({
  page,
  world,
}) => {
  // Changed before the page is opened, so that the first load already has these texts.
  Object.assign(world.medicalHistory.list[0]!, {
    details: 'Temperature <b>101</b>\nPulse 90',
    comments: '<i>Call me</i>',
  });
  await signIn(page, world);
  await page.goto('/pet/medicalhistory/?id=301');
  await page.getByRole('link', { name: /sandwich/ }).click();
  await expect(page.getByText('Temperature <b>101</b>')).toBeVisible();
  // `innerText` gives the text as it is laid out, so a line break that the page collapses would
  // show up as a space. `toHaveText` treats the two alike and couldn't tell.
  expect(await page.getByText('Pulse 90').innerText()).toBe('Temperature <b>101</b>\nPulse 90');
  await expect(page.getByText('<i>Call me</i>')).toBeVisible();
  await expect(page.getByRole('link', { name: '(503) 555-0180' })).toHaveAttribute('href', 'tel:5035550180');
  await expect(page.getByRole('link', { name: 'Biscuit' })).toHaveAttribute('href', '/pet/profile/?id=301');
  await expect(page.getByRole('main').getByRole('link', { name: 'Ask a vet' })).toBeVisible();
});

test('a pet without prescriptions has an empty list, and an unknown prescription is not found', async ({
  page,
  world,
}) => {
  await signIn(page, world);
  await page.goto('/pet/prescriptions/?id=302');
  await expect(page.getByRole('heading', { name: 'No prescriptions yet' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Refresh' })).toBeHidden();
  await page.goto('/prescription/?id=999');
  await expect(page.getByRole('heading', { name: "We can't find this page" })).toBeVisible();
});

test('an owner requests a refill, and the typed note stays after a refusal', async ({ page, world }) => {
  await signIn(page, world);
  await page.goto('/pet/prescriptions/?id=301');
  await page.getByRole('link', { name: /tablets/ }).click();
  const dialog = page.getByRole('dialog');
  const note = dialog.getByRole('textbox', { name: 'prescription refills notes' });
  const ask = () => page.getByRole('button', { name: 'Request a refill' }).click();
  await ask();
  await expect(dialog).toContainText('Biscuit');
  // This note is given up with “No”. It must be gone when the dialog opens again, and must not be
  // among the stored refills at the end.
  await note.fill('Never sent');
  await dialog.getByRole('button', { name: 'No', exact: true }).click();
  await expect(dialog).toBeHidden();

  await ask();
  await expect(note).toHaveValue('');
  await note.fill('Two left');
  const body = { meta: { code: 400, message: 'Please see us first.' } };
  // Refuses one request, with a message that the page has to show word for word. The second “Yes”
  // sends the same note without retyping, so one refill is stored.
  world.answer({ call: 'POST /refill', status: 400, body, times: 1 });
  await dialog.getByRole('button', { name: 'Yes' }).click();
  await expect(page.getByText('Please see us first.')).toBeVisible();
  await expect(note).toHaveValue('Two left');
  await dialog.getByRole('button', { name: 'Yes' }).click();
  await expect(page.getByText('Your practice has your refill request.')).toBeVisible();
  await expect(dialog).toBeHidden();
  expect(world.prescriptions.find(441)!.refills).toEqual(['Two left']);
});

/** Fills in the fields of a reminder that are the same on computers and phones. */
async function describe(page: Page): Promise<void> {
  await page.getByLabel('Select reminder type').selectOption('Medication');
  await page.getByLabel('Reminder title').fill('Heartworm tablet');
  await page.getByLabel('Select reminder frequency').selectOption('Every month');
}

test('an owner adds a reminder after some errors, switches its notification off and deletes it', async ({
  page,
  world,
}) => {
  await signIn(page, world);
  await page.goto('/pet/reminders/?id=301');
  await page.getByRole('link', { name: 'Add a reminder' }).click();
  const save = page.getByRole('button', { name: 'Save reminder' });
  // Saving the empty form must report all four missing values at once and move the focus to the
  // first field concerned.
  await save.click();
  for (const message of [
    'Please provide reminder type.',
    'Please provide reminder title.',
    'You must choose a date.',
    'Please provide reminder frequency.',
  ]) {
    await expect(page.getByText(message)).toBeVisible();
  }
  await expect(page.getByLabel('Select reminder type')).toBeFocused();

  await describe(page);
  await page.getByRole('button', { name: 'Choose a day' }).click();
  await page.locator('.flatpickr-day.today').click();
  // The choice of am or pm is left as it is, so 12 has to mean midnight, which has already passed
  // today. Read as noon, the result would depend on the time of the test run.
  await page.getByLabel('Select reminder hours').selectOption('12');
  await save.click();
  await expect(page.getByText('You must choose a later date.')).toBeVisible();
  expect(world.calls('POST /reminders')).toHaveLength(0);

  await page.getByRole('button', { name: 'Choose a day' }).click();
  await page.locator('.flatpickr-next-month').click();
  // The 15th of next month lies in the future on whatever day the test runs. With 07 and pm it
  // must appear as “07:00 PM”; the pattern below leaves the month and year open.
  await page.locator('.flatpickr-day:not(.prevMonthDay)', { hasText: /^15$/ }).click();
  await page.getByLabel('Select reminder hours').selectOption('07');
  await page.getByLabel('Select reminder time am pm').selectOption('pm');
  await save.click();
  await expect(page.getByText('Thank you! Your reminder has been created')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Heartworm tablet' })).toBeVisible();
  await expect(page.getByText(/15, \d{4} at 07:00 PM/)).toBeVisible();
  const reminder = world.reminders.list.at(-1)!;
  // The choices are stored as numbers: “Medication” has become 52 and “Every month” 3.
  expect(reminder).toMatchObject({ pet: biscuit, type: 52, how_often: 3, enabled: 1, notes: '' });

  const notice = page.getByRole('checkbox', { name: 'Notify me' });
  // After the refusal the box must be checked, in line with the stored value of 1. The next click
  // goes through and turns that into 0.
  world.answer({ call: 'PUT /disable', status: 400, times: 1 });
  await notice.click();
  await expect(page.getByText('Something wrong occurred...')).toBeVisible();
  await expect(notice).toBeChecked();
  await notice.click();
  // Reads the entry taken from the list earlier, so this relies on `world` changing that object in
  // place.
  await expect.poll(() => reminder.enabled).toBe(0);

  // Goes back to see the new reminder in the list, then forward again, because the button to
  // delete it is on its own page.
  await page.goBack();
  const reminders = page.getByRole('main').getByRole('listitem');
  await expect(reminders.first()).toContainText('Add a reminder');
  await expect(reminders.filter({ hasText: 'Heartworm tablet' })).toBeVisible();
  await page.goForward();
  await page.getByRole('button', { name: 'Delete this reminder' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Yes' }).click();
  await expect(page.getByText('The reminder is deleted.')).toBeVisible();
  await expect(page).toHaveURL('/pet/profile/?id=301');
  expect(world.reminders.find(reminder.id)).toBeUndefined();
});

test("an owner can switch off but not delete a practice's reminder, and an expert can only read one", async ({
  page,
  world,
}) => {
  await signIn(page, world);
  await page.goto('/reminder/?id=462');
  await expect(page.getByText('Added by Riverside Animal Clinic')).toBeVisible();
  await expect(page.getByRole('checkbox', { name: 'Notify me' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Delete this reminder' })).toBeHidden();
  // Signing in again on the same page replaces the owner's session with the expert's.
  await signIn(page, world, people.hannah);
  await page.goto('/reminder/?id=461');
  await expect(page.getByRole('heading', { name: 'Flea and tick tablet' })).toBeVisible();
  await expect(page.getByRole('checkbox')).toBeHidden();
  await expect(page.getByRole('button', { name: 'Delete this reminder' })).toBeHidden();
});

test.describe('on a phone', () => {
  // Picks single settings because a device also carries `defaultBrowserType`, which Playwright
  // doesn't accept inside a group of tests. `hasTouch` is needed for `tap`.
  const { userAgent, viewport, hasTouch, isMobile } = devices['Pixel 7'];
  test.use({ userAgent, viewport, hasTouch, isMobile });

  test("an owner chooses the date and time of a reminder with the phone's own controls", async ({
    page,
    world,
  }) => {
    await signIn(page, world);
    await page.goto('/pet/profile/?id=302');
    await page.getByRole('link', { name: 'Add a reminder' }).tap();
    await describe(page);
    const tomorrow = new Date(Date.now() + DAY);
    tomorrow.setHours(14, 30, 0, 0);
    // Swedish dates have the form year-month-day, which a date field requires. `toISOString` would
    // give the day in UTC, which can differ from the local one.
    await page.getByLabel('Reminder date').fill(tomorrow.toLocaleDateString('sv'));
    await page.getByRole('button', { name: 'Save reminder' }).tap();
    await expect(page.getByText('You must choose a time.')).toBeVisible();
    await page.getByLabel('Reminder time').fill('14:30');
    await page.getByRole('button', { name: 'Save reminder' }).tap();
    await expect(page.getByText(/at 02:30 PM/)).toBeVisible();
    // `date_due` is in seconds and `getTime` in milliseconds. They can be equal because the
    // seconds and milliseconds were set to 0 above, and as long as the browser and the test use
    // the same time zone.
    expect(world.reminders.list.at(-1)!.date_due * 1000).toBe(tomorrow.getTime());

    await page.goBack();
    await expect(page.getByRole('heading', { name: 'Olive' })).toBeVisible();
    await expect(page.getByRole('link', { name: /Heartworm tablet/ })).toBeVisible();
  });
});
