import type { Page } from '@playwright/test';

/**
 * Opens another page inside the running app, as a link does, and waits until the page is complete. This is much faster
 * than `page.goto`, which starts the app again.
 */
export async function moveTo(page: Page, address: string): Promise<void> {
  await page.evaluate((path) => app.navigate(`/${path}`), address);
  await page.waitForFunction((path) => {
    const { actualPage } = app;
    return actualPage?.fragment === path && actualPage.view.isReady;
  }, address);
}
