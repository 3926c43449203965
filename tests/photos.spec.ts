/*
 * Follows an expert's photos from upload to deletion, in the browser and in the phone app. The
 * tests count the photos first and compare with that number later, so they don't depend on how
 * many the expert starts with. `world` makes single requests fail or hang, and failures reach the
 * user as alerts of the browser, which `nextAlert` catches. Going back differs between the two: in
 * the browser it leaves the page together with the open photo, while the phone's back button
 * closes only the photo.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './support/app';
import { test as phoneTest } from './support/phone';
import { people, signIn } from './support/signIn';

const picture = 'public/images/thumb.png';
const photos = (page: Page) => page.getByRole('link', { name: /^Photo \d+$/ });
const viewer = (page: Page) => page.getByRole('dialog', { name: /^Swipe with one finger/ });

/** Waits for the next alert of the browser, closes it and returns its text. */
const nextAlert = async (page: Page) => {
  const dialog = await page.waitForEvent('dialog');
  await dialog.accept();
  return dialog.message();
};

test('an expert adds a photo, views it in full screen and deletes it', async ({ page, world }) => {
  await signIn(page, world, people.hannah);
  await page.goto('/profile/');
  await expect(page.getByLabel('Add photo')).toBeAttached();
  const before = await photos(page).count();

  await page.getByLabel('Add photo').setInputFiles(picture);
  await expect(photos(page)).toHaveCount(before + 1);
  // The photo is still there after a reload only if the server has stored it, and not just the
  // page.
  await page.reload();
  await expect(photos(page)).toHaveCount(before + 1);

  await photos(page).last().click();
  // A new photo goes to the end. If there were 2 before, this one is "Photo 3".
  await expect(viewer(page).getByRole('img', { name: `Photo ${before + 1}` })).toBeInViewport();
  await viewer(page).getByRole('button', { name: 'Delete photo' }).click();
  await expect(viewer(page)).toBeHidden();
  await expect(photos(page)).toHaveCount(before);
  await expect.poll(() => world.calls('DELETE /gallery/photos')).toHaveLength(1);
});

test('going back closes the open photo and leaves the page', async ({ page, world }) => {
  await signIn(page, world, people.hannah);
  await page.goto('/settings/');
  await expect(page.getByRole('main').getByRole('heading').first()).toBeVisible();
  await page.evaluate(() => app.navigate('/profile/'));
  await photos(page).first().click();
  await expect(viewer(page)).toBeVisible();
  // A single step must do both, so the open photo must not need a step of its own.
  await page.goBack();
  await expect(page).toHaveURL(/\/settings\/$/);
  await expect(viewer(page)).toBeHidden();
});

test('an expert sees an error when a photo fails to upload or to be deleted', async ({ page, world }) => {
  await signIn(page, world, people.hannah);
  await page.goto('/profile/');
  await expect(page.getByLabel('Add photo')).toBeAttached();
  const before = await photos(page).count();

  // Only the first upload fails. The same file goes through at the second attempt, which shows
  // that the page recovers from the error.
  world.answer({ call: 'POST /api/stylers/me/gallery', status: 500, times: 1 });
  let alert = nextAlert(page);
  await page.getByLabel('Add photo').setInputFiles(picture);
  expect(await alert).toBe('Something went wrong. Try again later.');
  await expect(photos(page)).toHaveCount(before);
  await page.getByLabel('Add photo').setInputFiles(picture);
  await expect(photos(page)).toHaveCount(before + 1);

  world.answer({ call: 'DELETE /gallery', status: 500, times: 1 });
  await photos(page).last().click();
  alert = nextAlert(page);
  await viewer(page).getByRole('button', { name: 'Delete photo' }).click();
  expect(await alert).toBe('Something went wrong. Try again later.');
  // A photo that the server didn't delete must stay in the list.
  await expect(photos(page)).toHaveCount(before + 1);
});

test('an expert who goes back during an upload can use the next page', async ({ page, world }) => {
  const loading = page.locator('.loading');
  await signIn(page, world, people.hannah);
  await page.goto('/settings/');
  await expect(page.getByRole('main').getByRole('heading').first()).toBeVisible();
  await page.evaluate(() => app.navigate('/profile/'));
  await expect(page.getByLabel('Add photo')).toBeAttached();
  // The delay is ten minutes, so the upload is still running when the expert goes back. The
  // loading sign can then disappear only because the page was left.
  world.answer({ call: 'POST /gallery', delay: 600_000 });
  await page.getByLabel('Add photo').setInputFiles(picture);
  await expect(loading).toBeVisible();
  await page.goBack();
  // This click fails if the loading sign still covers the page.
  await page.getByRole('link', { name: 'Edit profile' }).click();
  await expect(page.getByLabel('First name')).toBeVisible();
  await expect(loading).toBeHidden();
});

// Uses the other `test`, because only that one provides `phone`.
phoneTest(
  'in the phone app, an expert adds a photo from the library, and the back button closes it',
  async ({ phone, page, world }) => {
    await signIn(page, world, people.hannah);
    await phone.open('profile/');
    await expect(page.getByLabel('Add photo')).toBeAttached();
    const before = await photos(page).count();

    // Decides what the phone's library will return, so it comes before the press.
    phone.choosePhoto(picture);
    await page.getByText('Add photo').click();
    await expect(photos(page)).toHaveCount(before + 1);
    // The first argument of the first call. Other options in it are ignored.
    expect(phone.calls('camera.take')[0]![0]).toMatchObject({ source: 'library', quality: 10 });

    await photos(page).last().click();
    await expect(viewer(page)).toBeVisible();
    await phone.pressBack();
    await expect(viewer(page)).toBeHidden();
    await expect(page).toHaveURL(/#profile\//);
    expect(phone.calls('exitApp')).toHaveLength(0);
  },
);
