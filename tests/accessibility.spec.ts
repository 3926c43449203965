import type { Locator, Page } from '@playwright/test';
import axe from 'axe-core';
import { expect, test } from './support/app';
import { goodCard } from './support/cards';
import { moveTo } from './support/moves';
import { fillCart } from './support/shop';
import { people, signIn } from './support/signIn';

const pages: [who: string, person: (typeof people)[keyof typeof people] | undefined, addresses: string[]][] =
  [
    [
      'visitors read',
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
      'visitors look things up in',
      undefined,
      [
        'login/',
        'user/register/',
        'symptom-checker/',
        'kibblewise/',
        'healthy-weight-calculator/',
        'membership/',
        'services/house-call-veterinarians/',
        'faqs/',
      ],
    ],
    [
      'owners care for pets in',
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
      'owners ask vets in',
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
      'owners shop in',
      people.emma,
      [
        'shop/',
        'shop/catalog/dog-food/101/',
        'shop/product/cloverline-cloud-bed/31031/',
        'shop/cart/',
        'shop/shipping-address/',
        'shop/payment/',
        'shop/order/?id=700031',
      ],
    ],
    ['experts work in', people.hannah, ['dashboard/', 'profile/', 'question/?id=201']],
  ];

// Nothing is judged half-way through a movement.
test.use({ contextOptions: { reducedMotion: 'reduce' } });

test.beforeEach(({ services }) => {
  services.settings = { SHOP: 'true', SERVICES: 'true', FREE_SHIPPING_BANNER: 'true' };
});

async function start(page: Page): Promise<void> {
  await page.goto('/about/');
  await expect(page.getByRole('heading', { name: 'About Brindlo' })).toBeVisible();
  await page.evaluate(axe.source);
}

/** What shuts people out of the page as it is now, on a phone and on a wide window. */
async function faultsOf(page: Page, name: string): Promise<string[]> {
  const faults: string[] = [];
  for (const width of [1280, 390]) {
    // So high that no bar covers what people would scroll out from under it.
    await page.setViewportSize({ width, height: 4000 });
    const { violations } = await page.evaluate(() =>
      (globalThis as unknown as { axe: typeof axe }).axe.run({
        iframes: false,
        resultTypes: ['violations'],
        runOnly: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'],
        // Who speaks to the page says what stands on a button.
        rules: { 'label-content-name-mismatch': { enabled: true } },
      }),
    );
    for (const { id, nodes } of violations)
      faults.push(...nodes.map(({ html }) => `${name} (${width} px), ${id}: ${html}`));
  }
  return faults;
}

for (const [who, person, addresses] of pages) {
  test(`everybody can use the pages that ${who}`, async ({ page, world }) => {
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

/** What people open on a page, and what is there then. */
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

test('everybody can use what opens on a page', async ({ page, world }) => {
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

test('an owner writes to a vet, pays and reads the tips by keys alone', async ({ page, world }) => {
  await signIn(page, world);
  await page.setViewportSize({ width: 390, height: 844 });
  const button = (name: string) => page.getByRole('button', { name });

  /** Tab leads there, from where the last key left the focus. */
  async function reach(target: Locator): Promise<void> {
    await expect(target).toBeVisible();
    await expect(page.locator(':focus')).toBeVisible();
    for (let stop = 0; stop < 30; stop += 1) {
      if (await target.evaluate((element) => element === document.activeElement)) return;
      await page.keyboard.press('Tab');
    }
    await expect(target).toBeFocused();
  }
  async function type(label: string, text: string): Promise<void> {
    await reach(page.getByLabel(label));
    await page.keyboard.type(text);
  }
  async function enter(target: Locator): Promise<void> {
    await reach(target);
    await page.keyboard.press('Enter');
  }

  await page.goto('/consultations/');
  await expect(page.getByRole('heading', { name: 'Consultations', exact: true })).toBeVisible();
  await page.keyboard.press('Tab');
  await enter(page.getByRole('link', { name: 'New consultation' }));
  await enter(page.getByRole('checkbox', { name: 'Biscuit' }));
  await enter(button('Continue'));
  await enter(button('Chat now for $20'));
  await type('Subject', 'Biscuit limps');
  await type('Message', 'Since Monday');
  await enter(button('Continue'));
  await type('Card number', goodCard);
  await type('Name on the card', 'Emma Carter');
  await type('Month', '11');
  await type('Year', '2040');
  await type('Security code', '123');
  await enter(button('Pay $20.00'));
  await enter(button('Tap anywhere to begin'));
  await expect(page.getByRole('heading', { name: 'Biscuit limps' })).toBeFocused();
  expect(world.payments.charges).toHaveLength(1);
});

test('keys scroll a page that has just loaded', async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 844 });
  await page.goto('/tos/');
  const title = page.getByRole('heading', { level: 1 });
  await expect(title).toBeInViewport();
  await page.keyboard.press('End');
  await expect(title).not.toBeInViewport();
});

test('the question panel makes way for the focus, unless a question is begun in it', async ({ page }) => {
  await page.goto('/article/brushing-a-dogs-teeth/');
  const question = page.getByRole('region', { name: 'Raz i Zoz' }).getByRole('textbox');
  const below = page.getByRole('contentinfo').getByRole('link', { name: 'FAQs' });
  await question.fill('My dog');
  await below.focus();
  await expect(question).toBeVisible();
  await question.fill('');
  await below.focus();
  await expect(question).toBeHidden();
});

test('forced colours show which size is chosen', async ({ page }) => {
  await page.emulateMedia({ forcedColors: 'active' });
  await page.goto('/shop/product/cloverline-cloud-bed/31031/');
  const colour = (name: string) =>
    page.getByRole('button', { name }).evaluate((size) => getComputedStyle(size).backgroundColor);
  await page.getByRole('button', { name: 'Large' }).click();
  await expect.poll(async () => (await colour('Large')) !== (await colour('Medium'))).toBe(true);
});
