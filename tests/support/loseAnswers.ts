import type { Page } from '@playwright/test';

/** The service does what it is asked, and its first answer to each of these calls gets lost. */
export async function loseAnswers(page: Page, calls: RegExp): Promise<void> {
  const lost = new Set<string>();
  await page.route(calls, async (route) => {
    const [address] = route.request().url().split('?');
    if (route.request().method() === 'OPTIONS' || lost.has(address!)) return route.fallback();
    lost.add(address!);
    await route.fetch();
    await route.abort();
  });
}
