import { expect, test } from './support/app';
import { loseAnswers } from './support/loseAnswers';
import { people, signIn } from './support/signIn';

const { daniel, emma } = people;

test('a form sent again after a lost response creates one consultation, and going back skips the form', async ({
  page,
  world,
}) => {
  const own = () => world.consultations.list.filter(({ title }) => title === 'Momo limps');
  await signIn(page, world, emma);
  await page.goto('/consultations/');
  await page.goto('/consultation/new/');
  await page.getByLabel('Subject').fill('Momo limps');
  await page.getByLabel('Message').fill('Since Monday.');
  await loseAnswers(page, /me\/threads\.json/);
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByRole('alert')).toContainText('try again');
  const [first] = own();
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page).toHaveURL(`/consultation/payment/?id=${first!.id}`);
  expect(own()).toEqual([first]);

  await expect(page.getByRole('heading', { name: 'Start your consultation' })).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL('/consultations/');
});

test('an owner whose new pet may have been saved is warned before sending it again', async ({
  page,
  world,
}) => {
  await signIn(page, world, daniel);
  await page.goto('/pet/new/');
  await page.getByLabel('Name', { exact: true }).fill('Momo');
  await page.getByLabel('Kind of animal').selectOption('Cat');
  await loseAnswers(page, /api\/pets\.json/);
  await page.getByRole('button', { name: 'Save and continue' }).click();
  await expect(page.getByRole('alert')).toContainText("We don't know whether this has arrived.");
});
