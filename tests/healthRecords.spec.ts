import { expect, test } from './support/app';
import { people, signIn } from './support/signIn';

test('an owner reads a long medical history to its end, also when the connection breaks once', async ({
  page,
  world,
}) => {
  await signIn(page, world);
  await page.goto('/pet/medicalhistory/?id=301');
  const notes = page.getByRole('main').getByRole('listitem');
  await expect(notes).toHaveCount(10);
  await expect(notes.filter({ hasText: 'Phone call' })).toContainText('No description');

  world.answer({ call: 'GET /medicalhistory', status: 503, times: 1 });
  const more = page.getByRole('button', { name: 'Show more' });
  await more.click();
  await expect(page.getByRole('alert')).toBeVisible();
  await more.click();
  await expect(notes).toHaveCount(12);
  await expect(more).toBeHidden();
  await expect(notes.last()).toContainText('First boosters');
});
