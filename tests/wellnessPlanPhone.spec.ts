import { devices } from '@playwright/test';
import { test as base, expect } from './support/phone';
import { people, signIn } from './support/signIn';

const test = base.extend({
  services: async ({ services }, use) => {
    services.settings = { NEW_WELLNESS_PLAN: 'false' };
    await use(services);
  },
});

// With the user agent of a phone, the form uses the phone's own control for dates.
test.use({ userAgent: devices['Pixel 7'].userAgent });

test('in the phone app, a member adds two photos to a claim, and a second try adds no photo twice', async ({
  page,
  phone,
  world,
}) => {
  await signIn(page, world, people.nina);
  await phone.open('hollenby-pet-wellness-plan/submit-claim/');
  const yesterday = new Date(Date.now() - 24 * 60 * 60 * 1000).toISOString().slice(0, 10);
  await page.getByLabel('When was the visit?').fill(yesterday);
  await page.getByLabel('Microchip', { exact: true }).check();
  await page.getByLabel('Amount paid: Microchip').fill('40');
  phone.choosePhoto('public/images/thumb.png');
  for (const count of [1, 2]) {
    await page.getByText('Add media content').click();
    await expect(page.getByRole('button', { name: 'Remove this photo' })).toHaveCount(count);
  }
  world.answer({ call: 'POST /images', status: 400, body: { meta: { message: 'Too blurred.' } }, times: 1 });
  await page.getByRole('button', { name: 'Submit claim' }).click();
  await expect(page.getByText('Too blurred.')).toBeVisible();
  await page.getByRole('button', { name: 'Submit claim' }).click();
  await expect(page.getByRole('heading', { name: 'Thank you!' })).toBeVisible();
  const [claim] = world.wellness.claimsOf(people.nina.id);
  expect(claim!.receipts).toHaveLength(2);
});
