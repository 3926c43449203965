import type { Page } from '@playwright/test';
import { articles } from '../services/library/articles';
import { expect, test } from './support/app';
import { signIn } from './support/signIn';

const title = (page: Page) => page.getByRole('main').getByRole('heading', { level: 1 });
const helpful = (page: Page) => page.getByRole('button', { name: 'Mark as helpful' });
const ampLink = (page: Page) => page.locator('head [rel="amphtml"]');
const next = (page: Page) => page.getByRole('button', { name: 'Next', exact: true });

/** Returns the service's response for an article, with these changes. */
const change = async (origin: string, slug: string, changes: object) => {
  const { data } = await (await fetch(`${origin}/-/brindlo/api/articles/slug/${slug}.json`)).json();
  return { data: { ...data, ...changes } };
};

test('a reader jumps to a section, marks the article as helpful, and opens a related question', async ({
  page,
  world,
  services,
}) => {
  await signIn(page, world);
  await page.goto('/article/your-puppys-first-night/');
  await expect(title(page)).toHaveText('Your puppy’s first night at home');
  await expect(page).toHaveTitle('Your puppy’s first night at home | Brindlo');
  await expect(page.locator('head [rel="canonical"]')).toHaveAttribute('href', page.url());
  await expect(page.locator('head [property="og:image:width"]')).toHaveAttribute('content', '960');
  await expect(ampLink(page)).toHaveAttribute('href', /\/amp\/article\/your-puppys-first-night$/);
  const faq = await page.locator('main [type="application/ld+json"]').textContent();
  expect(JSON.parse(faq!)).toMatchObject({ '@type': 'FAQPage' });
  await expect(page.getByRole('textbox', { name: 'Worried about your own pet?' })).toHaveCount(0);

  const trail = page.getByRole('navigation', { name: 'Where you are' }).getByRole('link');
  await expect(trail).toHaveText(['Educational Center', 'Care', 'New Pets']);

  const vet = page.getByRole('heading', { name: 'When to call a vet' });
  await expect(vet).not.toBeInViewport();
  await page
    .getByRole('navigation', { name: 'On this page' })
    .getByRole('button', { name: 'When to call a vet' })
    .click();
  await expect(vet).toBeInViewport();

  await expect(page.getByText('214 pet parents found this helpful')).toBeVisible();
  await helpful(page).dblclick();
  const thanks = page.getByRole('dialog', { name: 'Glad it helped!' });
  const mail = await thanks.getByRole('link', { name: 'Send by email' }).getAttribute('href');
  expect(new URL(mail!).searchParams.get('body')).toBe(
    `Emma Carter read this article on Brindlo and thought of you:\n\n${services.origin}/article/your-puppys-first-night/0`,
  );
  await thanks.getByRole('button', { name: 'Close' }).click();
  await expect(page.getByText('215 pet parents found this helpful')).toBeVisible();
  await expect(helpful(page)).toHaveCount(0);
  expect(world.articleMarks).toEqual([{ article: 601, isHelpful: true, message: '' }]);

  await page.getByRole('link', { name: 'How often should an eight-week-old puppy eat?' }).click();
  await expect(title(page)).toHaveText('How often should an eight-week-old puppy eat?');
  await page.goBack();
  await expect(page).toHaveTitle('Your puppy’s first night at home | Brindlo');
  await expect(ampLink(page)).toHaveAttribute('href', /first-night$/);
  await page.reload();
  await expect(page.getByText('215 pet parents found this helpful')).toBeVisible();
});

test('a reader tells the editors what is missing in an article, and asks a vet', async ({ page, world }) => {
  await page.goto('/article/bath-day-without-drama/');
  await page.getByRole('button', { name: 'Mark as not helpful' }).click();
  const dialog = page.getByRole('dialog', { name: "Tell our editors what's missing?" });
  await dialog.getByRole('button', { name: 'No' }).click();
  await expect(helpful(page)).toBeVisible();
  await page.getByRole('button', { name: 'Mark as not helpful' }).click();
  await dialog.getByRole('textbox').fill('Which shampoo & how much?');
  await dialog.getByRole('button', { name: 'Yes' }).click();
  await expect(dialog).toBeHidden();
  await expect(page.getByRole('heading', { name: 'Thank you!' })).toBeVisible();
  await expect(page.getByText('94 pet parents')).toHaveCount(0);
  await expect.poll(() => world.articleMarks).toHaveLength(1);
  expect(world.articleMarks[0]).toMatchObject({ isHelpful: false, message: 'Which shampoo & how much?' });

  const question = 'He hates water & soap + towels #help 100%';
  await page.getByRole('textbox', { name: 'Worried about your own pet?' }).fill(question);
  await page.getByRole('main').getByRole('button', { name: 'Get your answer' }).click();
  await expect(page.getByRole('textbox', { name: 'Ask an expert' })).toHaveValue(question);
  await expect(ampLink(page)).toHaveCount(0);
});

test('an article with slides stays at its slide after a reload, and going back leaves the article', async ({
  page,
}) => {
  await page.goto('/educational-center/care/');
  await expect(title(page)).toHaveText('Care');
  await page.evaluate(() => app.navigate('/article/carrier-without-tears/0'));
  await page.getByRole('button', { name: 'Start reading' }).click();
  await expect(page.getByRole('heading', { name: 'Let it become furniture' })).toBeVisible();
  await next(page).click();
  await expect(page).toHaveURL('/article/carrier-without-tears/2');
  await page.reload();
  await expect(page.getByRole('heading', { name: 'Good things happen there' })).toBeVisible();
  await next(page).click();
  await next(page).click();
  await expect(page.getByRole('heading', { name: 'The trip itself' })).toBeVisible();
  await next(page).click();
  await expect(page.getByText('198 pet parents found this helpful')).toBeVisible();
  await expect(next(page)).toHaveCount(0);
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await expect(page.getByRole('heading', { name: 'The trip itself' })).toBeVisible();
  await page.goBack();
  await expect(title(page)).toHaveText('Care');
});

for (const [what, address, seen] of [
  [
    'a slide number that is too high opens the last slide',
    '/article/carrier-without-tears/99',
    'Did this help you?',
  ],
  [
    'an article without slides is shown in full at any slide number',
    '/article/bath-day-without-drama/3',
    'Set the scene',
  ],
  ['an old link with the id of an article opens the article', '/article/?id=614', 'Set the scene'],
  [
    'an address with a word in place of the slide number is not found',
    '/article/carrier-without-tears/two',
    "We can't find this page",
  ],
  ['an unknown article is not found', '/article/no-such-thing/', "We can't find this page"],
] as const) {
  test(what, async ({ page }) => {
    await page.goto(address);
    await expect(page.getByRole('heading', { name: seen })).toBeVisible();
  });
}

test('an article shows products that fit its category, and none for an unknown category', async ({
  page,
  world,
  services,
}) => {
  const products = page.getByRole('heading', { name: 'Most popular related products' });
  await page.goto('/article/getting-used-to-being-alone/');
  await expect(products).toBeVisible();
  const line = page.getByRole('link', { name: /Waggonmill Long Line/ });
  await expect(line.first()).toHaveAttribute('href', /^https:\/\/www\.hollenby\.example\/.*utm_campaign=/);

  // Three products fit side by side in a wide window, and two in a narrow one.
  const width = async () => (await line.first().boundingBox())?.width;
  await expect.poll(width).toBeLessThan(300);
  await page.setViewportSize({ width: 500, height: 800 });
  await expect.poll(width).toBeLessThan(240);

  const slug = 'bath-day-without-drama';
  const body = await change(services.origin, slug, { category: { name: 'Space Travel' } });
  world.answer({ call: `GET /slug/${slug}`, status: 200, body });
  await page.goto(`/article/${slug}/`);
  await expect(title(page)).toHaveText(articles.find((article) => article.slug === slug)!.title);
  await expect(products).toBeHidden();
});

test('an article shows its sponsor', async ({ page }) => {
  await page.goto('/article/is-my-dog-too-heavy/');
  await expect(page.getByText('Sponsored by').getByRole('img', { name: 'Fernhill' })).toBeVisible();
});

test('an article without picture, author and category is readable, and its quiz is shown in a frame', async ({
  page,
  world,
  services,
}) => {
  const slug = 'bath-day-without-drama';
  const nothing = { image_path: null, expert: null, category: null, helpful: null, related_articles: [] };
  const qzzr = '<h3>How wet is he?</h3>';
  const texts = { description: 'Just <b>wash</b> him.', questions_and_answers: [], robots: 2, qzzr };
  const body = await change(services.origin, slug, { ...nothing, ...texts });
  world.answer({ call: `GET /slug/${slug}`, status: 200, body });
  await page.goto(`/article/${slug}/?quiz=2`);
  await expect(page.getByText('Just wash him.')).toBeVisible();
  await expect(page.getByRole('img', { name: 'Not quite.' })).toBeVisible();
  await expect(page.locator('head [name="robots"]')).toHaveAttribute('content', 'noindex, follow');
  await expect(page.locator('head [property="og:image"]')).toHaveAttribute('content', /article-wo-photo/);
  const quiz = page.getByTitle('Quiz');
  await expect(quiz.contentFrame().getByRole('heading', { name: 'How wet is he?' })).toBeVisible();
  expect(await quiz.getAttribute('sandbox')).not.toContain('same-origin');
  await helpful(page).click();
  await expect(page.getByText('1 pet parent found this helpful')).toBeVisible();
});
