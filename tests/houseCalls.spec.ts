import type { Page } from '@playwright/test';
import { expect, test } from './support/app';

const dialog = (page: Page) => page.getByRole('dialog');
const banner = (page: Page) => page.locator('#errormanager');

test('an owner looks at the prices and the service area, and requests a house call', async ({
  page,
  world,
  services,
}) => {
  services.settings = { SERVICES: 'true' };
  await page.goto('/services/house-call-veterinarians/');
  await page.getByRole('button', { name: 'wellness packages from $179' }).click();
  await expect(page.getByRole('heading', { name: 'Senior dog' })).toBeVisible();
  const map = page.getByRole('region', { name: 'Map of the area that we serve' });
  await expect(map.locator('img.leaflet-tile-loaded').first()).toBeVisible();
  await expect(map.locator('path.mapArea')).toBeVisible();

  await page.getByRole('button', { name: 'Book appointment' }).first().click();
  const send = page.getByRole('button', { name: 'Send' });
  await send.click();
  await expect(page.getByText('Please tell us your name.')).toBeVisible();
  await expect(page.getByText('Please choose the pet type.')).toBeVisible();
  expect(world.calls('POST /housecall/appointment/book')[0]!.body).toMatchObject({
    name: '',
    service: 'well',
    pet_type: '',
    follow_up_method: 'phone_call',
  });

  await page.getByLabel('Name').fill('Nina Okafor');
  await page.getByLabel('Phone number').fill('(858) 555-0199');
  await page.getByLabel('Zip code').fill('92064');
  await page.getByLabel('Email').fill('nina@brindlo.test');
  await page.getByLabel('Pet type').selectOption('Cat');
  await page.getByLabel('Text', { exact: true }).check();
  await page.getByLabel('Tell us more').fill('She hides.');
  await expect(page.getByText('490', { exact: true })).toBeVisible();
  await send.dblclick();
  await expect(banner(page)).toContainText('We have your request');
  await expect(send).toBeHidden();
  expect(world.houseCalls).toMatchObject([
    { name: 'Nina Okafor', phone_number: '(858) 555-0199', pet_type: 'cat', follow_up_method: 'text' },
  ]);

  await page.getByRole('button', { name: 'Get care now' }).click();
  await expect(page.getByLabel('Name')).toHaveValue('');
  await expect(page.locator('#house-call-form').getByText('500', { exact: true })).toBeVisible();
});

test('an owner requests a house call on the page of a store', async ({ page, world, services }) => {
  services.settings = { SERVICES: 'true', ENABLE_DISPLAY_LOCATION_INFO: 'true' };
  await page.goto('/locations/san-marcos/');
  await page.getByRole('button', { name: 'Book Appointment' }).click();
  const send = dialog(page).getByRole('button', { name: 'Schedule a visit' });
  await send.click();
  await expect(dialog(page).getByText('Email cannot be blank')).toBeVisible();
  await expect(dialog(page).getByText('Phone cannot be blank')).toBeHidden();
  await dialog(page).getByLabel('Name').fill('Nina');
  await dialog(page).getByLabel('Phone number').fill('555');
  await dialog(page).getByLabel('Email').fill('nina@brindlo.test');
  await send.click();
  await expect(dialog(page).getByText('Please enter a phone number with its area code.')).toBeVisible();
  await dialog(page).getByLabel('Phone number').fill('858 555 0199');
  const body = { meta: { message: 'Too many requests today.' } };
  world.answer({ call: 'POST /housecalls/appointment', status: 429, body, times: 1 });
  await send.click();
  await expect(banner(page)).toContainText('Too many requests today.');
  await send.click();
  await expect(dialog(page)).toBeHidden();
  await expect(banner(page)).toContainText('We have your request');
  expect(world.houseCalls).toMatchObject([
    { email: 'nina@brindlo.test', name: 'Nina', zipcode: '', phone: '858 555 0199' },
  ]);
});

test('the short page about house calls shows the phone number to call', async ({ page, services }) => {
  services.settings = { SERVICES: 'true' };
  await page.goto('/services/house-calls/');
  await expect(page.locator('meta[name="description"]')).toHaveAttribute('content', /^House calls for cats/);
  await expect(page.locator('meta[property="og:image"]')).toHaveAttribute('content', /house-call-facebook/);
  await expect(page.locator('path.mapArea')).toBeVisible();
  for (const name of ['Get care now', 'Book an appointment']) {
    await page.getByRole('button', { name }).click();
    await expect(dialog(page).getByRole('link', { name: '(858) 555-0117' })).toBeVisible();
    await dialog(page).getByRole('button', { name: 'Close' }).click();
    await expect(dialog(page)).toBeHidden();
  }
});

test('a vet applies to make house calls', async ({ page, world }) => {
  await page.goto('/become-a-house-call-veterinarian/');
  await page.getByRole('button', { name: 'Apply now' }).last().click();
  const email = dialog(page).getByPlaceholder('Enter your email here');
  await email.press('Enter');
  await expect(dialog(page).getByText('Invalid email')).toBeVisible();
  await email.fill('vet@');
  await email.press('Enter');
  await expect(dialog(page).getByText('Please enter a valid email address.')).toBeVisible();
  await email.fill('ada@byrne-vets.test');
  await dialog(page).getByRole('button', { name: 'Submit' }).click();
  await expect(dialog(page)).toBeHidden();
  await expect(banner(page)).toContainText('Check out your inbox');
  expect(world.subscribers.get('ada@byrne-vets.test')).toBe('HOUSECALLS_EXPERT');
});
