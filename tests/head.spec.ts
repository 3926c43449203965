/*
 * Checks the title, description, link preview and robots settings in the head of the document,
 * also for unknown pages, for a page whose code doesn't load and after a step back. `head` reads
 * the values once and doesn't wait, so each test first awaits a check that retries, such as the
 * one for the title.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './support/app';

/** Returns the texts and settings of the page that search engines and link previews use. */
const head = (page: Page) =>
  page.evaluate(() => {
    // Defined inside the callback, which runs in the browser and can't reach functions of the
    // test. A missing tag gives undefined instead of an error.
    const read = (selector: string) => document.head.querySelector(selector)?.getAttribute('content');
    return {
      title: document.title,
      preview: read('[property="og:title"]'),
      description: read('[name="description"]'),
      picture: read('[property="og:image"]'),
      robots: read('[name="robots"]'),
      canonical: document.head.querySelector('[rel="canonical"]')?.getAttribute('href'),
    };
  });

test('each page has its own texts and address for search engines and link previews', async ({
  page,
  services,
  request,
}) => {
  const { origin } = services;
  // The canonical address below must drop both parameters, so that variants of a link count as one
  // page.
  await page.goto('/about/?utm_source=mail&page=2');
  await expect(page).toHaveTitle('About Us | Brindlo');
  const about = await head(page);
  expect(about).toMatchObject({
    preview: 'About Us | Brindlo',
    robots: 'index, follow',
    canonical: `${origin}/about/`,
  });
  // Loads the picture itself, because an address that leads to an ordinary HTML page would look
  // fine in the tag.
  expect((await request.get(about.picture!)).headers()['content-type']).toBe('image/jpeg');

  await page.getByRole('contentinfo').getByRole('link', { name: 'Privacy Policy' }).click();
  await expect(page).toHaveTitle('Privacy Policy | Brindlo');
  const privacy = await head(page);
  expect(privacy).toMatchObject({ preview: privacy.title, canonical: `${origin}/privacy-policy/` });
  expect(privacy.description).not.toBe(about.description);
});

// Every plain object inherits a property named `constructor`, so a look-up of pages by name could
// find something here although there is no such page.
for (const address of ['/no-such-page/', '/constructor/']) {
  test(`search engines are told not to list the unknown page ${address}`, async ({ page }) => {
    await page.goto(address);
    await expect(page).toHaveTitle("We can't find this page | Brindlo");
    expect((await head(page)).robots).toBe('noindex, nofollow');
  });
}

test('search engines are told to try again later when the code of a page fails to load', async ({ page }) => {
  await page.route(/assets\/AboutPage.*js/, (route) => route.abort());
  await page.goto('/about/');
  // Prerendering services take the status for crawlers from this tag.
  await expect(page.locator('meta[name="prerender-status-code"]')).toHaveAttribute('content', '503');
  expect((await head(page)).robots).toBe('noindex, nofollow');
});

test('a page has its own title and search settings again when the reader goes back to it', async ({
  page,
}) => {
  await page.goto('/about/');
  await expect(page).toHaveTitle('About Us | Brindlo');
  // Some pages set these values themselves after they have loaded their content.
  await page.evaluate(() => {
    document.title = 'Why do cats knead? | Brindlo';
    document.head.querySelector('[name="robots"]')!.setAttribute('content', 'noindex, follow');
  });
  await page.getByRole('contentinfo').getByRole('link', { name: 'Disclaimer' }).click();
  await expect(page).toHaveTitle('Disclaimer | Brindlo');
  // The `noindex` set by hand on the previous page must not carry over to this one, but must be
  // there again after the step back.
  expect((await head(page)).robots).toBe('index, follow');
  await page.goBack();
  await expect(page).toHaveTitle('Why do cats knead? | Brindlo');
  expect((await head(page)).robots).toBe('noindex, follow');
});
