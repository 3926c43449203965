import type { Page } from '@playwright/test';
import { breeds } from '../services/library/breeds';
import { expect, test } from './support/app';

const main = (page: Page) => page.getByRole('main');
const contents = (page: Page) => page.getByRole('complementary').getByRole('navigation');

/** Returns the texts and settings of the page that search engines and link previews use. */
const head = (page: Page) =>
  page.evaluate(() => {
    const read = (name: string) => document.head.querySelector(`[${name}]`)?.getAttribute('content');
    return {
      title: document.title,
      description: read('name="description"'),
      preview: read('property="og:title"'),
      picture: read('property="og:image"'),
      robots: read('name="robots"'),
    };
  });

test('a visitor votes on a breed, looks at its colors, mixes and costs, and opens a similar breed', async ({
  page,
  world,
}) => {
  await page.goto('/breed/beagle/');
  await expect(page.getByRole('heading', { level: 1 })).toHaveText('Living with a Beagle');

  const card = main(page).getByRole('listitem').filter({ hasText: 'can stay alone' });
  const [yes, no] = ['yes', 'no'].map((name) => card.getByRole('button', { name, exact: true }));
  await expect(card).toContainText('33%');
  world.answer({ call: 'GET /vote/', status: 503, times: 1 });
  await yes!.click();
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(yes!).toHaveAttribute('aria-pressed', 'false');
  world.breedVotes.vote(breeds.find(({ slug }) => slug === 'beagle')!, 'alone', 'yes');
  await yes!.dblclick();
  await expect(card).toContainText('34%');
  await yes!.click();
  await no!.click();
  await expect(no!).toHaveAttribute('aria-pressed', 'true');
  await expect(yes!).toHaveAttribute('aria-pressed', 'false');
  expect(world.calls('GET /vote/').map(({ path }) => path.at(-1))).toEqual(['1', '1', '0']);

  const color = main(page).getByRole('img', { name: 'Colors' });
  const before = await color.getAttribute('src');
  await page.getByRole('button', { name: 'Lemon and white' }).click();
  await expect(color).not.toHaveAttribute('src', before!);
  await page.getByLabel('Who is the other parent?').selectOption('Border Collie');
  await page.getByRole('button', { name: 'Show the mix' }).click();
  await expect(page.getByText('Beagle and Border Collie mix')).toBeVisible();

  const detail = page.getByText('Hanging ears let in little air.');
  await expect(detail).toBeHidden();
  await page.getByRole('button', { name: 'Ear infection' }).click();
  await expect(detail).toBeVisible();

  const isDrawn = () =>
    page.locator('canvas').evaluate((canvas: HTMLCanvasElement) => {
      const { width, height } = canvas;
      return canvas.getContext('2d')!.getImageData(width / 3, height / 2, 1, 1).data[3];
    });
  await page.getByText('Food and treats').scrollIntoViewIfNeeded();
  await expect.poll(isDrawn).toBe(255);

  await main(page).getByRole('link', { name: 'Golden Retriever' }).click();
  await expect(page).toHaveTitle('Golden Retriever: character, care and cost | Brindlo');
  await page.goBack();
  await expect(page).toHaveTitle('Beagle: character, care and cost | Brindlo');
  await expect(card).toContainText('34%');
});

test('the table of contents leads to the sections of a page and marks the current one', async ({ page }) => {
  await page.goto('/cat/condition/urinary-trouble/#treatments');
  const heading = (name: string) => main(page).getByRole('heading', { name, level: 2 });
  await expect(heading('What helps')).toBeInViewport();
  await expect(contents(page).getByRole('link', { name: 'Treatments' })).toHaveAttribute(
    'aria-current',
    'true',
  );
  await contents(page).getByRole('link', { name: 'Symptoms' }).click();
  await expect(heading('Symptoms and signs')).toBeInViewport();
  await expect(page).toHaveURL(/#symptoms-signs$/);

  await page.setViewportSize({ width: 390, height: 844 });
  await page.goto('/breed/siamese/');
  await page.getByRole('button', { name: 'On this page' }).click();
  const panel = page.getByRole('navigation', { name: 'On this page' });
  await panel.getByRole('link', { name: 'Nutrition' }).click();
  await expect(panel).toBeHidden();
  await expect(heading('Nutrition')).toBeInViewport();
});

test('a visitor reads about a food and about a condition, and asks a vet', async ({ page }) => {
  await page.goto('/canigive/dog/grapes/');
  const note = page.getByText('Has he just eaten some?');
  await expect(note).toBeVisible();
  await page.getByRole('button', { name: 'Read this first' }).click();
  await expect(note).toBeHidden();
  await main(page).getByRole('link', { name: 'Can I give my dog apples?' }).click();
  await expect(page).toHaveTitle('Can I give my dog apples? | Brindlo');
  await main(page).getByRole('link', { name: 'Arthritis' }).click();
  await expect(page.getByRole('heading', { level: 1 })).toHaveText('Arthritis (Dog)');

  const question = main(page).getByRole('button', { expanded: false }).filter({ hasText: '?' }).first();
  await question.click();
  await expect(main(page).getByRole('link', { name: 'Read the answer' })).toBeVisible();
  const asked = page.evaluate(() => new Promise((resolve) => Object.assign(app, { navigate: resolve })));
  await main(page).getByRole('textbox').fill('He limps & cries');
  await main(page).getByRole('button', { name: 'Get your answer' }).click();
  expect(await asked).toMatch(
    /^\/question\/new\/\?.*condition-page-widget.*question=He%20limps%20%26%20cries/,
  );
});

test('search engines receive the questions and answers of a page, also when they contain HTML', async ({
  page,
  world,
}) => {
  const answer = 'No.</script><h1>Yes</h1>';
  const data = {
    slug: 'figs',
    title: 'Figs?',
    pet_type: { slug: 'dog' },
    questions_and_answers: [
      { question: 'Ripe ones?', answer },
      { question: 'Dried ones?', answer: 'No.' },
    ],
  };
  world.answer({ call: 'GET /api/canigive', status: 200, body: { data } });
  await page.goto('/canigive/dog/figs/');
  await expect(page.getByRole('heading', { level: 1 })).toHaveText(['Figs?']);
  const schema = JSON.parse(await page.locator('script[type="application/ld+json"]').innerHTML());
  expect(schema.mainEntity).toHaveLength(2);
  expect(schema.mainEntity[0]).toMatchObject({ name: 'Ripe ones?', acceptedAnswer: { text: answer } });
});

const pages = [
  { address: '/breed/beagle/', service: 'breeds/beagle', title: 'Beagle breed guide' },
  { address: '/dog/condition/arthritis', service: 'petcondition/dog/arthritis', title: 'Arthritis (Dog)' },
  { address: '/pet-medication/carprofen', service: 'medication/carprofen', title: '' },
  { address: '/canigive/dog/grapes', service: 'canigive/dog/grapes', title: '' },
];

for (const { address, service, title } of pages) {
  test(`${address} has texts for search engines, and is complete without its pictures`, async ({
    page,
    world,
    services,
  }) => {
    await page.goto(address);
    await expect(main(page).getByRole('img').first()).toBeVisible();
    const known = await head(page);
    expect(known).toMatchObject({ preview: known.title, robots: 'index, follow' });
    expect(known.picture).toContain('/-/uploads/');
    expect(known.description).toBeTruthy();

    const answer = await (await fetch(`${services.origin}/-/brindlo/api/${service}.json`)).text();
    const isLeftOut = (name: string) => /image|mixes|^meta_/.test(name);
    const body = JSON.parse(answer, (name, value) => (isLeftOut(name) ? null : value));
    Object.assign(body.data, { expert: null, status: 0 });
    world.answer({ call: `GET /api/${service}`, status: 200, body });
    await page.evaluate(() => localStorage.removeItem('responseCache'));
    await page.reload();
    await expect(main(page).getByRole('link', { name: 'See all articles' })).toBeVisible();
    expect(await head(page)).toMatchObject({ title: `${title} | Brindlo`.trim(), robots: 'noindex, follow' });
    expect((await head(page)).picture).not.toContain('/-/uploads/');
    await expect(main(page)).not.toContainText(/null|undefined/);
  });
}

test('a page that loads slowly does not replace the next page, and is complete after going back', async ({
  page,
  world,
}) => {
  world.answer({ call: 'GET /api/medication/', delay: 1500, times: 1 });
  await page.goto('/breed/beagle/');
  const asked = page.waitForRequest(/medication\/carprofen/);
  await page.evaluate(() => app.navigate('/pet-medication/carprofen'));
  const answered = (await asked).response();
  await page.evaluate(() => app.navigate('/breed/siamese/'));
  await expect(page.getByRole('heading', { level: 1 })).toHaveText('Living with a Siamese');
  await answered;
  await expect(page).toHaveTitle(/^Siamese/);
  await page.goBack();
  await expect(page.getByRole('heading', { level: 1 })).toHaveText('Carprofen');
  await expect(page).toHaveTitle(/^Carprofen/);
});

test('an unknown breed is not found', async ({ page }) => {
  await page.goto('/breed/unicorn/');
  await expect(page.getByRole('heading', { name: "We can't find this page" })).toBeVisible();
});
