import { expect, test } from './support/app';
import { newcomer, signIn } from './support/signIn';

test('the Tab key stays inside an open dialog, and Escape closes the dialog', async ({ page, world }) => {
  const account = world.accounts.add(newcomer);
  await signIn(page, world, account);
  await page.goto('/settings/');
  const dialog = page.getByRole('dialog', { name: 'Where do you and your pets live?' });
  await expect(dialog).toBeFocused();
  for (const name of ['Close', 'Zipcode', 'Save', 'Close']) {
    await page.keyboard.press('Tab');
    await expect(dialog.getByLabel(name).or(dialog.getByRole('button', { name }))).toBeFocused();
  }
  await page.keyboard.press('Escape');
  await expect(dialog).toBeHidden();

  // A cookie prevents the dialog from opening at every start. Without the cookie, it opens again.
  await page.context().clearCookies();
  await page.reload();
  await expect(dialog).toBeFocused();
  await dialog.blur();
  await page.keyboard.press('Escape');
  await expect(dialog).toBeHidden();
});
