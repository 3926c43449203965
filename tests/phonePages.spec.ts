/*
 * Walks through the app's pages as a visitor, an owner and an expert, and collects everything that
 * looks broken in narrow windows and with large text. Each walk is one test that opens the app
 * once, moves from page to page, and measures every page in each combination of width and text
 * size. Faults go into one list that is compared with an empty one at the end, so a single run
 * reports all of them. Two more tests check what the app hands over to the phone's browser: links
 * to other sites and shared questions.
 */
import { moveTo } from './support/moves';
import { expect, test } from './support/phone';
import { people, signIn } from './support/signIn';

const readersPages = [
  'ask-a-vet/',
  'question/?id=206',
  'educational-center/',
  'educational-center/questions/',
  'search/?query=dog',
  'article/brushing-a-dogs-teeth/',
  'breed/beagle/',
  'dog/condition/arthritis/',
  'pet-medication/carprofen/',
  'canigive/dog/apples/',
  'kibblewise/',
  'healthy-weight-calculator/',
  'membership/',
  'shop/',
  'shop/catalog/dog-food/101/',
  'shop/product/waggonmill-tug-rope/31010/',
  'services/grooming/',
  'contact-us/',
];

const ownersPages = [
  'feed/',
  'profile/',
  'settings/',
  'profile/shipping-billing/',
  'pet/new/?full=true',
  'pet/profile/?id=301',
  'pet/reminder/new/?id=301',
  'pet/reminders/?id=301',
  'pet/labworks/?id=301',
  'medicalhistory/?id=401',
  'labwork/?id=452',
  'pet/choose/',
  'consultations/',
  'consultation/?id=401',
  'consultation/new/',
  'practice/?id=501',
  'appointment/?id=481',
  'shop/order/?id=700031',
];

test.beforeEach(({ services }) => {
  services.settings = { SHOP: 'true', SERVICES: 'true' };
});

/** The window widths, in pixels, and the text sizes in which each page is checked. */
const windows = [
  [320, '100%'],
  [320, '130%'],
  [390, '130%'],
] as const;

// Makes one test for each kind of user. The visitor has no person, so that test skips the sign-in.
for (const [who, person, pages] of [
  ['a visitor', undefined, readersPages],
  ['an owner', people.emma, ownersPages],
  ['an expert', people.hannah, ['dashboard/', 'question/?id=251', 'consultation/?id=404']],
] as const) {
  test(`in the phone app, the pages for ${who} fit the window, without errors or missing pictures`, async ({
    phone,
    page,
    world,
  }) => {
    if (person) await signIn(page, world, person);
    const faults: string[] = [];
    // Added before the app opens, so that errors during the start count too. The listener stays on
    // for the whole walk and notes the address at which each error occurred.
    page.on('pageerror', (error) => faults.push(`${page.url()}: ${error.message}`));
    await phone.open('about/');
    await expect(page.getByRole('heading', { name: 'About Brindlo' })).toBeVisible();
    for (const address of pages) {
      await moveTo(page, address);
      for (const [width, textSize] of windows) {
        await page.setViewportSize({ width, height: 844 });
        // Playwright sends the source text of `findFaults` to the browser, so the function can't
        // use anything from this module. It can use the app's globals, such as `activePageId`.
        const found = await page.evaluate(findFaults, textSize);
        faults.push(...found.map((fault) => `${address} (${width} px, text at ${textSize}): ${fault}`));
      }
    }
    expect(faults).toEqual([]);
  });
}

/**
 * Returns the faults of the current page: missing pictures, content that is wider than the window, and words that are
 * split. This function runs in the browser.
 */
async function findFaults(textSize: string): Promise<string[]> {
  document.documentElement.style.fontSize = textSize;
  // Hidden pictures are left out, as the browser may have had no reason to load them.
  const pictures = [...document.images].filter((picture) => picture.checkVisibility() && picture.src);
  const broken = await Promise.all(
    pictures.map((picture) => {
      // A lazy picture below the visible part wouldn't load until somebody scrolls to it, and
      // `decode` would have to wait for that.
      picture.loading = 'eager';
      // `decode` fails if a picture can't be loaded. That is no fault if the app has taken the
      // picture off the page in the meantime.
      return picture.decode().then(
        () => [],
        () => (picture.isConnected ? [`no picture at ${picture.src}`] : []),
      );
    }),
  );
  const regions = [
    document.documentElement,
    ...document.querySelectorAll(`${activePageId} [data-role="content"]`),
  ];
  // The browser can round the width of a drawing up to the next pixel.
  const isWide = regions.some(({ scrollWidth }) => scrollWidth > innerWidth + 1);
  return [...broken.flat(), ...(isWide ? ['wider than the window'] : []), ...splitWords()];

  /** Finds words that the browser has split, because they don't fit on one line. */
  function splitWords(): string[] {
    const found: string[] = [];
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    const range = document.createRange();
    while (texts.nextNode()) {
      const text = texts.currentNode as Text;
      // Hidden text has no place on the screen, so it can't be split.
      if (!text.parentElement!.checkVisibility()) continue;
      // A hyphen or a slash ends a word, so a line break after the hyphen in "long-term" is
      // allowed. A dot doesn't, so "example.com" has to stay on one line.
      for (const { 0: word, index } of text.data.matchAll(/[\w.]+/g)) {
        range.setStart(text, index);
        range.setEnd(text, index + word.length);
        // The browser returns a rectangle for each line that the word touches. If "consul" is at
        // 100 pixels and "tation" at 120, the set has two values, so the word is split. Rectangles
        // with the same top count as one line.
        const lines = new Set([...range.getClientRects()].map(({ top }) => top));
        if (lines.size > 1) found.push(`"${word}" is split`);
      }
    }
    return found;
  }
}

test('a link to another site opens outside the app', async ({ phone, page }) => {
  await phone.open('article/brushing-a-dogs-teeth/');
  const link = page.locator('.carousel-item').first();
  await link.click();
  await expect
    .poll(() => phone.calls('browser.open'))
    .toEqual([[await link.getAttribute('href'), '_system', 'location=yes']]);
  // The app itself must still show the article.
  await expect(page).toHaveURL(/#article\//);
});

test('a shared question has a picture that other sites can load', async ({ phone, page }) => {
  await phone.open('question/?id=206');
  await page.getByRole('button', { name: 'Share' }).click();
  await page.getByRole('button', { name: 'Pinterest' }).click();
  await expect.poll(() => phone.calls('browser.open')).toHaveLength(1);
  const [address] = phone.calls('browser.open')[0] as [string];
  // Pinterest fetches the picture itself, so the address must be a complete web address and not
  // one that exists only inside the app.
  expect(new URL(address).searchParams.get('media')).toMatch(/^https?:/);
});
