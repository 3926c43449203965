import type { Page } from '@playwright/test';
import { expect, test } from './support/app';

const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name });
const choose = (page: Page, answer: string) => page.getByRole('button', { name: answer }).click();
const next = (page: Page) => page.getByRole('button', { name: 'Continue' });
const calculations = 'POST /api/healthyweighttool/calculate';

async function describePet(page: Page, name: string, type: 'Dog' | 'Cat', weight: string): Promise<void> {
  await page.getByLabel('Pet name').fill(name);
  await page.getByLabel('Select pet type').selectOption(type);
  await page.getByLabel('Input pet weight').fill(weight);
  await page.getByLabel('Select activity level').selectOption({ label: 'Low: naps and short walks' });
  await next(page).click();
}

test('an owner learns that the dog is overweight, shares the calculator and starts it again', async ({
  page,
  context,
  world,
}) => {
  await page.goto('/healthy-weight-calculator/');
  await expect(page.getByText('2,847 pet parents found this helpful')).toBeVisible();
  await next(page).click();
  await expect(page.getByLabel('Pet name')).toHaveAccessibleDescription('Please tell us your pet’s name.');
  await expect(page.getByRole('alert')).toHaveCount(4);
  await describePet(page, 'biscuit', 'Dog', '44.9');

  await expect(heading(page, '1. Can you feel your dog’s ribs?')).toBeVisible();
  const player = page.frameLocator('[title="See how to check"]').last();
  await player.getByRole('button', { name: 'Play' }).click();
  await page.getByRole('button', { name: 'read video transcription' }).click();
  await expect(page.getByText('You have to dig for them', { exact: false })).toBeVisible();
  await page.getByRole('button', { name: 'hide the video transcription' }).click();
  await expect(page.getByRole('button', { name: 'read video transcription' })).toBeFocused();
  await choose(page, 'Yes, and I can see them, too');
  await expect(heading(page, '2. Does your dog have a waist?')).toBeFocused();

  // The owner goes back to change the first answer. The video of this question no longer plays.
  await page.goBack();
  await expect(player.getByRole('button', { name: 'Play' })).toBeVisible();
  await page.getByRole('button', { name: 'Barely, I have to press' }).dblclick();
  await expect(heading(page, '2. Does your dog have a waist?')).toBeVisible();
  await choose(page, 'Yes, a gentle curve behind the ribs');
  await expect(heading(page, '3. How does the belly line run?')).toBeVisible();
  await page.reload();
  await expect(heading(page, '3. How does the belly line run?')).toBeVisible();
  await page.goBack();
  await page.getByRole('button', { name: 'Yes, a gentle curve behind the ribs', pressed: true }).click();
  await choose(page, 'It runs level or hangs down');

  await expect(heading(page, 'Biscuit’s weight today: overweight')).toBeVisible();
  for (const text of ['8/9', '30%', '32.8 - 34.9 lbs', 'There is a gentle waist behind the ribs.'])
    await expect(page.getByText(text, { exact: true })).toBeVisible();
  await expect(page.getByText(/^\d+ - \d+$/)).toBeVisible();
  expect(world.calls(calculations).map(({ body }) => body)).toEqual([
    {
      pet_name: 'biscuit',
      pet_type: '2',
      weight: '44',
      neutered: '',
      activity_level: '0',
      answer_one: '3',
      answer_two: '5',
      answer_three: '9',
    },
  ]);

  await page.getByRole('button', { name: 'Mark as helpful' }).click();
  const thanks = page.getByRole('dialog', { name: 'Thank you! We really appreciate your feedback' });
  const shared = context.waitForEvent('request', (request) => request.url().includes('/share?'));
  await thanks.getByRole('button', { name: 'Tweet about us' }).click();
  expect(decodeURIComponent((await shared).url())).toContain('/healthy-weight-calculator/');
  await thanks.getByRole('button', { name: 'Close' }).click();
  await expect(page.getByText('2,848 pet parents found this helpful')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Take it again' })).toBeFocused();
  expect(world.healthyWeight.helpful).toBe(2848);

  await page.getByRole('button', { name: 'Take it again' }).click();
  await expect(page.getByLabel('Pet name')).toHaveValue('');

  // The owner describes another pet, but then goes back to change the last answer about the first one.
  await describePet(page, 'Olive', 'Cat', '10');
  await expect(heading(page, '1. Can you feel your cat’s ribs?')).toBeVisible();
  await page.evaluate(() => history.go(-3));
  await choose(page, 'It rises a little');
  await expect(heading(page, 'Biscuit’s weight today: overweight')).toBeVisible();
  await page.getByRole('button', { name: 'Take it again' }).click();
  await page.goto('/healthy-weight-calculator/results/');
  await expect(next(page)).toBeVisible();
});

test('an owner repeats a failed calculation, and tells the editors what is missing', async ({
  page,
  world,
}) => {
  world.answer({ call: calculations, status: 503, times: 1 });
  await page.goto('/healthy-weight-calculator/');
  await describePet(page, '<i>Olive</i>', 'Cat', '10');
  await choose(page, 'Yes, each one, under a thin layer');
  await choose(page, 'Yes, a gentle curve behind the ribs');
  await choose(page, 'It rises a little');
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByText('Well done!')).toBeVisible();
  await expect(page.getByText('<i>Olive</i> is in great shape.')).toBeVisible();

  const notHelpful = page.getByRole('button', { name: 'Mark as not helpful' });
  const dialog = page.getByRole('dialog', {
    name: 'Did you find our Healthy Pet Weight Calculator unhelpful?',
  });
  await notHelpful.click();
  await dialog.getByRole('button', { name: 'No' }).click();
  await expect(dialog).toBeHidden();
  await expect(notHelpful).toBeFocused();
  expect(world.calls('POST /helpful/')).toHaveLength(0);
  await notHelpful.click();
  await dialog.getByRole('textbox').fill('Kittens are missing');
  await dialog.getByRole('button', { name: 'Yes' }).click();
  await expect(notHelpful).toBeHidden();
  await expect
    .poll(() => [...world.healthyWeight.votes.values()])
    .toEqual([{ isHelpful: false, message: 'Kittens are missing' }]);

  await page.getByRole('link', { name: '8 Pet Obesity Facts You Should Know' }).click();
  await expect(heading(page, '8 Pet Obesity Facts You Should Know')).toBeVisible();

  // The answers about the cat are not used for the next pet.
  await page.goto('/healthy-weight-calculator/');
  await describePet(page, 'Biscuit', 'Dog', '30');
  await expect(heading(page, '1. Can you feel your dog’s ribs?')).toBeVisible();
  await page.goto('/healthy-weight-calculator/results/');
  await expect(next(page)).toBeVisible();
});
