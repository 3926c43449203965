import { expect, test } from './support/app';

test('the host page opens and starts the app', async ({ page }) => {
  await page.goto('/');
  await expect(page.locator('.loading')).toBeHidden();
});
