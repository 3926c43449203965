import type { Page } from '@playwright/test';
import { expect, test } from './support/phone';

/** Swipes over the screen. `from` and `to` are positions between the left edge (0) and the right edge (1). */
async function swipe(page: Page, from: number, to: number): Promise<void> {
  const touch = await page.context().newCDPSession(page);
  const { width, height } = page.viewportSize()!;
  const at = (share: number) => [{ x: width * share, y: height / 2 }];
  await touch.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: at(from) });
  for (const part of [0.2, 0.5, 1]) {
    const touchPoints = at(from + (to - from) * part);
    await touch.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints });
  }
  await touch.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

const swipeOn = (page: Page) => swipe(page, 0.8, 0.2);
const joining = (page: Page) => page.getByRole('link', { name: 'Sign up with email' });

test.describe('on an iPhone', () => {
  test.use({ platform: 'iOS' });

  test('the first start shows a tour of Brindlo, and later starts do not', async ({ phone, page }) => {
    await phone.open();
    await expect(page.getByText('Good advice for every pet')).toBeInViewport();
    expect(phone.calls('statusBar.hide')).toHaveLength(1);

    await swipe(page, 0.9, 0.7);
    await expect(page.getByText('Good advice for every pet')).toBeInViewport();
    await swipeOn(page);
    await expect(page.getByAltText('Forum answers')).toBeInViewport({ ratio: 1 });
    await swipeOn(page);
    await expect(page.getByAltText('Expert Listing')).toBeInViewport({ ratio: 1 });
    await swipeOn(page);
    await expect(page.getByRole('button', { name: 'Get started' })).toBeVisible();
    await swipe(page, 0.2, 0.8);
    await expect(page.getByRole('button', { name: 'Skip' })).toBeVisible();
    await expect(page.getByAltText('Expert Listing')).toBeInViewport({ ratio: 1 });
    await swipeOn(page);
    await swipeOn(page);

    await joining(page).click();
    await expect(page.getByRole('heading', { name: 'Create your account' })).toBeVisible();
    await phone.open('register/');
    await expect(joining(page)).toBeVisible();
    await expect(page.getByRole('button', { name: 'Skip' })).toBeHidden();
  });
});

test('a new user can skip the tour', async ({ phone, page }) => {
  await phone.open('register/');
  await page.getByRole('button', { name: 'Skip' }).click();
  await expect(page.getByText('Good advice for every pet')).toBeHidden();
  await joining(page).click();
  await expect(page.getByRole('heading', { name: 'Create your account' })).toBeVisible();
});
