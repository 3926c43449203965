import type { Page } from '@playwright/test';

/**
 * Simulates a connection that breaks: the service carries out a request, but the app doesn't receive the response. This
 * happens to the first request to each address that matches `calls`.
 */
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
