import { expect, test } from './support/app';

test('a start that cannot load its texts offers to try again', async ({ page }) => {
  await page.route('**/phrases.json*', (route) => route.abort());
  await page.goto('/login/');
  await expect(page.getByRole('alert')).toContainText("Brindlo couldn't load");
  await page.unroute('**/phrases.json*');
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByRole('button', { name: 'Log in' })).toBeVisible();
});
