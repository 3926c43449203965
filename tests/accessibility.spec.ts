import type { Locator, Page } from '@playwright/test';
import axe from 'axe-core';
import { expect, test } from './support/app';
import { moveTo } from './support/moves';
import { fillCart } from './support/shop';
import { people, signIn } from './support/signIn';

const pages: [kind: string, person: (typeof people)[keyof typeof people] | undefined, addresses: string[]][] =
  [
    [
      'with articles and guides',
      undefined,
      [
        'ask-a-vet/',
        'educational-center/',
        'search/?query=dog',
        'article/brushing-a-dogs-teeth/',
        'breed/beagle/',
        'dog/condition/arthritis/',
        'question/?id=206',
      ],
    ],
    [
      'with tools and forms for visitors',
      undefined,
      [
        'login/',
        'symptom-checker/',
        'kibblewise/',
        'healthy-weight-calculator/',
        'membership/',
        'services/house-call-veterinarians/',
        'user/request-invite/',
        'quillmarkpets/',
      ],
    ],
    [
      'about pets and their health',
      people.emma,
      [
        'profile/',
        'pet/new/?full=true',
        'pet/profile/?id=301',
        'pet/reminder/new/?id=301',
        'medicalhistory/?id=401',
        'practice/?id=501',
        'appointment/location/',
      ],
    ],
    [
      'for questions and consultations',
      people.emma,
      [
        'feed/',
        'pet/choose/',
        'consultations/',
        'consultation/?id=401',
        'consultation/new/',
        'experts/choose/?flow=question',
        'question/payment/?id=201',
      ],
    ],
    [
      'of the shop',
      people.emma,
      [
        'shop/',
        'shop/catalog/dog-food/101/',
        'shop/product/cloverline-cloud-bed/31031/',
        'shop/cart/',
        'shop/shipping-address/',
        'shop/payment/',
        'shop/review/',
        'shop/order/?id=700031',
      ],
    ],
    ['for experts', people.hannah, ['dashboard/', 'question/?id=201']],
  ];

// Without animations, no page is checked while it is still moving.
test.use({ contextOptions: { reducedMotion: 'reduce' } });

test.beforeEach(({ services }) => {
  services.settings = {
    SHOP: 'true',
    SERVICES: 'true',
    FREE_SHIPPING_BANNER: 'true',
    ENABLE_QMK_LANDING_PAGE: 'true',
  };
});

async function start(page: Page): Promise<void> {
  await page.goto('/about/');
  await expect(page.getByRole('heading', { name: 'About Brindlo' })).toBeVisible();
  await page.evaluate(axe.source);
}

/** Returns the accessibility faults of the current page, in a wide window and on a phone. */
async function faultsOf(page: Page, name: string): Promise<string[]> {
  const faults: string[] = [];
  for (const width of [1280, 390]) {
    // The window is so tall that the bars at its edges cover no other content. The check would report covered content,
    // although people can scroll it into view.
    await page.setViewportSize({ width, height: 4000 });
    // Waits until the page has the layout for the new width.
    await page.waitForFunction(
      (isWide) => document.body.classList.contains('desktopDevice') === isWide,
      width > 978,
    );
    const { violations } = await page.evaluate(() =>
      (globalThis as unknown as { axe: typeof axe }).axe.run({
        iframes: false,
        resultTypes: ['violations'],
        runOnly: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'],
        rules: {
          // People who control the page by voice say the text that they see on a button.
          'label-content-name-mismatch': { enabled: true },
          'aria-allowed-role': { enabled: true },
          'heading-order': { enabled: true },
        },
      }),
    );
    for (const { id, nodes } of violations)
      faults.push(...nodes.map(({ html }) => `${name} (${width} px), ${id}: ${html}`));
  }
  return faults;
}

for (const [kind, person, addresses] of pages) {
  test(`the pages ${kind} have no accessibility faults`, async ({ page, world }) => {
    if (person) await signIn(page, world, person);
    await fillCart(page, world, { product_id: 31010, quantity: 1 });
    await start(page);
    const faults: string[] = [];
    for (const address of addresses) {
      await moveTo(page, address);
      faults.push(...(await faultsOf(page, address)));
    }
    expect(faults).toEqual([]);
  });
}

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first().click();

/** Menus, dialogs and errors to check: the page, a function that opens one, and an element that is visible then. */
const states: [address: string, open: (page: Page) => Promise<unknown>, shown: (page: Page) => Locator][] = [
  [
    'faqs/',
    (page) => press(page, 'Menu'),
    (page) => page.getByRole('banner').getByRole('link', { name: 'Contact us' }),
  ],
  [
    'search/questions/',
    (page) => press(page, /^Filter/),
    (page) => page.getByRole('button', { name: 'Apply' }),
  ],
  ['shop/catalog/dog-food/101/', (page) => press(page, /^Filter/), (page) => page.getByRole('radio').first()],
  [
    'article/brushing-a-dogs-teeth/',
    (page) => page.locator('.e-photo-gallery').first().click(),
    (page) => page.getByRole('dialog'),
  ],
  [
    'consultation/new/',
    (page) => press(page, 'Continue'),
    (page) => page.getByText('Please give it a title'),
  ],
  [
    'question/payment/?id=201',
    (page) => press(page, /^Pay/),
    (page) => page.getByText('could not be null').first(),
  ],
  [
    'kibblewise/',
    async (page) => {
      await page.getByPlaceholder("Enter your Pet's Name").fill('Biscuit');
      await press(page, 'Get started');
    },
    (page) => page.getByRole('heading', { name: 'Is Biscuit a dog or a cat?' }),
  ],
  ['consultation/?id=401', (page) => press(page, 'Actions'), (page) => page.getByRole('dialog')],
  [
    'pet/reminder/new/?id=301',
    (page) => page.getByLabel(/date/i).first().click(),
    (page) => page.locator('.flatpickr-calendar.open'),
  ],
  [
    'pet/new/?full=true',
    async (page) => {
      await page.getByLabel('Kind of animal').selectOption('Dog');
      await page.getByRole('combobox', { name: 'Breed' }).fill('bea');
    },
    (page) => page.getByRole('option', { name: 'Beagle' }),
  ],
  [
    'article/bath-day-without-drama/',
    (page) => press(page, 'mark as not helpful'),
    (page) => page.getByRole('dialog'),
  ],
];

test('menus, dialogs and error messages have no accessibility faults', async ({ page, world }) => {
  await signIn(page, world);
  await fillCart(page, world, { product_id: 31010, quantity: 1 });
  await start(page);
  const faults: string[] = [];
  for (const [address, open, shown] of states) {
    await page.setViewportSize({ width: 390, height: 844 });
    await moveTo(page, address);
    await open(page);
    await expect(shown(page)).toBeVisible();
    faults.push(...(await faultsOf(page, `${address}, opened`)));
  }
  expect(faults).toEqual([]);
});

test('the selected size of a product looks different with forced colors', async ({ page }) => {
  await page.emulateMedia({ forcedColors: 'active' });
  await page.goto('/shop/product/cloverline-cloud-bed/31031/');
  const colour = (name: string) =>
    page.getByRole('button', { name }).evaluate((size) => getComputedStyle(size).backgroundColor);
  await page.getByRole('button', { name: 'Large' }).click();
  await expect.poll(async () => (await colour('Large')) !== (await colour('Medium'))).toBe(true);
});
