import { expect, test } from './support/app';
import { signIn } from './support/signIn';

test('after a new version is published, a link opens its page in that version, and typed text stays', async ({
  page,
}) => {
  const gone = /assets\/resetPassword/;
  const question = page.getByPlaceholder("What's going on with your pet?");
  await page.goto('/nowhere/');
  await question.fill('Salt & cats?');
  await page.route(gone, (route) => route.fulfill({ status: 404 }));
  await page.route('/', async (route) => {
    const hostPage = await (await route.fetch()).text();
    await route.fulfill({
      contentType: 'text/html',
      body: hostPage.replace(/assets\/index-/, 'assets/index-2'),
    });
  });
  // The app then loads the page from the server. This is the new version, which has all its files.
  await page.route('/reset-password/', async (route) => {
    await page.unroute(gone);
    await route.continue();
  });
  await page.evaluate(() => void app.navigate('/reset-password/'));
  await expect(page.getByRole('heading', { level: 1 })).toHaveText(/password/i);
  await expect(page).toHaveURL('/reset-password/');
  await page.goBack();
  await expect(question).toHaveValue('Salt & cats?');
});

test('an owner can load a missing part of a form again without losing the typed text', async ({
  page,
  world,
}) => {
  await signIn(page, world);
  await page.route(/assets\/calendar/, (route) => route.abort());
  await page.goto('/pet/reminder/new/?id=301');
  await page.getByLabel('Reminder title').fill('Worming');
  await expect(page.getByText("Something on this page didn't load")).toBeVisible();
  await page.unroute(/assets\/calendar/);
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByLabel('Reminder title')).toHaveValue('Worming');
  await page.getByRole('button', { name: 'Choose a day' }).click();
  await expect(page.locator('.flatpickr-calendar')).toBeVisible();
});
