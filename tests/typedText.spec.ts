import type { Locator, Page } from '@playwright/test';
import { test as base, expect } from './support/app';
import { fillLogin, people, signIn } from './support/signIn';

const test = base.extend({
  services: async ({ services }, use) => {
    services.settings = { NEW_WELLNESS_PLAN: 'false' };
    await use(services);
  },
});

const { emma, nina, daniel } = people;
const photo = 'public/images/thumb.png';
const signedOut = 'You have been signed out. Please log in again to go on.';

/** Fills in a field of any kind: selects an option, checks a checkbox or types the text. */
async function answer(field: Locator, value: string): Promise<void> {
  const kind = await field.evaluate((element) => (element as HTMLInputElement).type);
  if (kind === 'select-one') await field.selectOption(value);
  else if (kind === 'checkbox') await field.check();
  else await field.fill(value);
}

const valuesOf = (page: Page, labels: string[]) =>
  Promise.all(labels.map((label) => page.getByLabel(label, { exact: true }).inputValue()));

for (const [name, person, address, button, fields] of [
  [
    'reminder',
    emma,
    '/pet/reminder/new/?id=301',
    'Save reminder',
    {
      'Select reminder type': '52',
      'Reminder title': 'Heartworm tablet',
      'Select reminder hours': '11',
      'Select reminder minutes': '59',
      'Select reminder time am pm': 'PM',
      'Select reminder frequency': '3',
      'Reminder notes': 'With food',
    },
  ],
  [
    'claim',
    nina,
    '/hollenby-pet-wellness-plan/submit-claim/',
    'Submit claim',
    {
      'Wellness exam': 'on',
      'Amount paid: Wellness exam': '48',
      'Anything else? (optional)': 'Two visits',
    },
  ],
] as const) {
  test(`an owner whose sign-in has expired logs in and finds the ${name} form filled in`, async ({
    page,
    world,
  }) => {
    // On a phone, the login page slides away while the form appears.
    if (name === 'reminder') await page.setViewportSize({ width: 390, height: 844 });
    await signIn(page, world, person);
    await page.goto(address);
    // The claim is for the second pet, so the test also proves that the chosen pet stays.
    if (name === 'claim') await page.getByRole('button', { name: 'Figaro' }).click();
    const day = page.locator('#tessaron_form_date, #claim-date');
    await day.click();
    await page.locator('.flatpickr-day.today').filter({ visible: true }).click();
    const chosen = await day.inputValue();
    for (const [label, value] of Object.entries(fields))
      await answer(page.getByLabel(label, { exact: true }), value);
    const attach = async () => {
      if (name === 'claim') await page.getByLabel('Attach Photo Button').setInputFiles(photo);
    };
    await attach();
    world.accounts.expireTokens(world.accounts.ofEmail(person.email)!);
    await page.getByRole('button', { name: button }).click();
    await expect(page).toHaveURL('/login/');
    await expect(page.getByText(signedOut)).toBeVisible();

    await fillLogin(page, person);
    await expect(page).toHaveURL(address);
    await expect.poll(() => valuesOf(page, Object.keys(fields))).toEqual(Object.values(fields));
    await expect(day).toHaveValue(chosen);
    await attach();
    await page.getByRole('button', { name: button }).click();
    await expect(page.getByText(/Thank you!/)).toBeVisible();
    if (name === 'claim') expect(world.wellness.claimsOf(nina.id)[0]!.pet).toBe(312);
  });
}

test('when the sign-in expires, forms on an earlier page and in another tab keep their text', async ({
  page,
  context,
  world,
}) => {
  const follow = (address: string) => page.evaluate((to) => void app.navigate(to), address);
  await signIn(page, world, emma);
  await page.goto('/profile/edit/');
  const name = page.getByLabel('Edit profile first name');
  await name.fill('Emmeline');
  const other = await context.newPage();
  await other.goto('/pet/reminder/new/?id=301');
  const title = other.getByLabel('Reminder title');
  await title.fill('Worming');
  await follow('/settings/');
  await expect(name).toBeHidden();
  world.accounts.expireTokens(world.accounts.ofEmail(emma.email)!);
  await follow('/pet/reminders/?id=301');
  await expect(page.getByText(signedOut)).toBeVisible();
  await expect(title).toBeHidden();
  await page.reload();
  await fillLogin(page, emma);
  await expect(page).toHaveURL('/pet/reminders/?id=301');
  await expect(title).toHaveValue('Worming');
  await page.goBack();
  await expect(page).toHaveURL('/settings/');
  await page.goBack();
  await expect(name).toHaveValue('Emmeline');
});

for (const [address, name] of [
  ['/', 'Your question'],
  ['/consultation/new/', 'Message'],
] as const) {
  test(`text that was typed on ${address} stays after a reload, until its owner logs out`, async ({
    page,
    world,
  }) => {
    if (address !== '/') await signIn(page, world, emma);
    await page.goto(address);
    const text = page.getByRole('textbox', { name });
    await text.fill('He limps since Monday');
    await page.reload();
    await expect(text).toHaveValue('He limps since Monday');
    if (address === '/') return;
    await page.getByRole('banner').getByRole('button', { name: 'account' }).click();
    await page.getByRole('banner').getByText('Log out').click();
    await expect(page).toHaveURL('/');
    expect(await page.evaluate(() => JSON.stringify(sessionStorage))).not.toContain('limps');
  });
}

test('a reload keeps only the text of changed fields, and only in a form that is still open', async ({
  page,
  world,
}) => {
  await signIn(page, world, emma);
  await page.goto('/pet/profile/edit/?id=301');
  const name = page.getByLabel('Name', { exact: true });
  await name.fill('Cookie');
  await expect(page.getByLabel('Gender')).toHaveValue('0');
  // The gender is changed in another browser.
  world.pets.find(301)!.gender = 1;
  await page.evaluate(() => localStorage.removeItem('responseCache'));
  await page.reload();
  await expect(name).toHaveValue('Cookie');
  await expect(page.getByLabel('Gender')).toHaveValue('1');

  await page.goto('/pet/reminders/?id=301');
  const add = page.getByRole('link', { name: 'Add a reminder' });
  const title = page.getByLabel('Reminder title');
  await add.click();
  await title.fill('Worming');
  await page.goBack();
  await expect(add).toBeVisible();
  await page.reload();
  await add.click();
  await expect(title).toHaveValue('');
});

test('another owner who logs in sees neither the typed text nor its page', async ({ page, world }) => {
  await signIn(page, world, emma);
  await page.goto('/profile/edit/');
  await page.getByLabel('Edit profile first name').fill('Emmeline');
  world.accounts.expireTokens(world.accounts.ofEmail(emma.email)!);
  await page.getByRole('button', { name: 'Save' }).click();
  await fillLogin(page, daniel);
  await expect(page).toHaveURL('/educational-center/questions/');
  await page.goto('/profile/edit/');
  await expect(page.getByLabel('Edit profile first name')).toHaveValue(daniel.first_name);
  expect(await page.evaluate(() => JSON.stringify(sessionStorage))).not.toContain('Emmeline');
});

for (const place of ['in the same tab', 'in another tab', 'that ends after they have gone back']) {
  test(`the question that a visitor has typed stays after a login ${place}`, async ({
    page,
    context,
    world,
  }) => {
    await page.goto('/question/new/');
    const question = page.getByRole('textbox', { name: 'Ask an expert' });
    await question.fill('Why does Biscuit sneeze?');
    const topic = page.getByLabel('Ask an expert option');
    await expect(topic.getByRole('option')).not.toHaveCount(1);
    await topic.selectOption({ index: 2 });
    const chosen = await topic.inputValue();

    if (place === 'in the same tab') {
      await page.getByRole('banner').getByRole('button', { name: 'account' }).click();
      await page.getByRole('banner').getByText('Log in').click();
      await fillLogin(page, emma);
    } else if (place !== 'in another tab') {
      await page.evaluate(() => void app.navigate('/login/'));
      world.answer({ call: 'POST /oauth/v2/token', delay: 1000 });
      const restart = page.waitForEvent('domcontentloaded');
      await fillLogin(page, emma);
      await page.goBack();
      await question.fill('Why does Biscuit sneeze?');
      await restart;
    } else {
      const other = await context.newPage();
      await other.goto('/login/');
      const restart = page.waitForEvent('domcontentloaded');
      await fillLogin(other, emma);
      await restart;
    }
    await expect(question).toHaveValue('Why does Biscuit sneeze?');
    await expect(topic).toHaveValue(chosen);
  });
}
