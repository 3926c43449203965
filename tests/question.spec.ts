import type { Page } from '@playwright/test';
import { expect, test } from './support/app';
import { loseAnswers } from './support/loseAnswers';
import { people, signIn } from './support/signIn';

const scratching = 'Why does my dog scratch his ears all the time?';
const title = (page: Page, name = scratching) => page.getByRole('heading', { level: 1, name });
const yes = (page: Page) => page.getByRole('button', { name: 'mark as helpful' });
const no = (page: Page) => page.getByRole('button', { name: 'mark as not helpful' });

test('an owner reads an answer, marks it as helpful and shares the question', async ({
  page,
  world,
  services,
}) => {
  await signIn(page, world);
  await page.goto('/question/?id=206&utm_source=search');
  await expect(title(page)).toBeVisible();
  await expect(page).toHaveTitle(`${scratching} | Brindlo`);
  const head = (selector: string) => page.locator(`head ${selector}`);
  await expect(head('[name="description"]')).toHaveAttribute('content', /^Lift the ear and look/);
  await expect(head('[name="robots"]')).toHaveAttribute('content', 'index, follow');
  await expect(head('[rel="canonical"]')).toHaveAttribute('href', `${services.origin}/question/?id=206`);
  await expect(head('[rel="amphtml"]')).toHaveAttribute('href', /\/amp\/forum\/questions\/206$/);
  await expect(page.locator('html')).toHaveAttribute('itemtype', 'https://schema.org/QAPage');
  await expect(page.getByText(/Asked 9 days ago/)).toBeVisible();

  await expect(page.getByText('95 people found this helpful')).toBeVisible();
  await yes(page).dblclick();
  const thanks = page.getByRole('dialog', { name: /Hannah Lindqvist$/ });
  await thanks.getByRole('button', { name: 'Close' }).click();
  await expect(page.getByText('96 people found this helpful')).toBeVisible();
  await expect(page.getByText('You found this answer helpful.')).toBeVisible();
  await expect(yes(page)).toBeHidden();
  expect(world.calls('POST /helpful/1')).toHaveLength(1);
  await page.reload();
  await expect(page.getByText('You found this answer helpful.')).toBeVisible();

  const mail = page.getByRole('link', { name: 'Share it' });
  await expect(mail).toBeHidden();
  await page.getByRole('button', { name: 'Share', exact: true }).click();
  const letter = new URL((await mail.getAttribute('href'))!).searchParams;
  expect(letter.get('body')).toContain(`${services.origin}/question/?id=206`);
  expect(letter.get('body')).toMatch(/^Emma Carter/);
  const shared = page.context().waitForEvent('request', (request) => request.url().includes('/share?'));
  await page.getByRole('button', { name: 'Twitter' }).click();
  expect(new URL((await shared).url()).searchParams.get('text')).toBe(scratching);
});

test('a visitor sees a question without the links for owners, and asks a new one', async ({ page }) => {
  await page.goto('/question/?id=206');
  await expect(title(page)).toBeVisible();
  await expect(yes(page)).toBeVisible();
  await expect(page.getByText(/Asked 9 days ago/)).toBeHidden();
  await expect(
    page.getByRole('link', { name: /97201|Start a consultation|Find a vet near you/ }),
  ).toHaveCount(0);

  const main = page.locator('.questionDetail');
  await main.getByRole('textbox', { name: 'Worried about your own pet?' }).fill('Momo limps & hides?');
  await main.getByRole('button', { name: 'Get your answer' }).click();
  await expect(page.getByRole('textbox', { name: 'Ask an expert' })).toHaveValue('Momo limps & hides?');
  await expect(page.locator('html')).not.toHaveAttribute('itemtype');
  await page.goBack();
  await expect(page).toHaveTitle(`${scratching} | Brindlo`);
  await expect(page.locator('head [rel="amphtml"]')).toHaveCount(1);
});

test('a reader explains why an answer is not helpful, and votes again after a failed request', async ({
  page,
  world,
}) => {
  await page.goto('/question/?id=206');
  await no(page).click();
  const dialog = page.getByRole('dialog', { name: "Tell the expert what's missing?" });
  await dialog.getByRole('button', { name: 'Yes' }).click();
  await expect(page.getByRole('alert')).toHaveText('Please tell us what you missed.');
  world.answer({ call: 'POST /helpful/0', status: 503, times: 1 });
  await dialog.getByRole('textbox').fill('Which drops?');
  await dialog.getByRole('button', { name: 'Yes' }).click();
  await expect(dialog).toBeHidden();
  await expect.poll(() => world.calls('POST /helpful/0')).toHaveLength(1);

  await no(page).click();
  await dialog.getByRole('button', { name: 'Yes' }).click();
  await expect(page.locator(':focus')).toContainText('You found this answer not helpful.');
  const [, vote] = world.calls('POST /helpful/0');
  expect(vote).toMatchObject({ body: { message: 'Which drops?' } });
  expect(vote!.query).not.toHaveProperty('access_token');
});

test('an expert agrees with an answer and takes it back, and reports photos, which disappear', async ({
  page,
  world,
}) => {
  await signIn(page, world, people.hannah);
  await page.goto('/question/?id=250');
  const agree = page.getByRole('button', { name: /^(I agree, good answer|Agreed)$/ });
  await loseAnswers(page, /agree\.json/);
  for (const [name, isMine] of [
    ['Agreed', true],
    ['I agree, good answer', false],
    ['Agreed', true],
  ] as const) {
    await agree.click();
    await expect(agree).toHaveText(name);
    expect(world.questions.find(250)!.answers[0]!.agreed.has(people.hannah.id)).toBe(isMine);
  }
  await expect(page.getByRole('button', { name: 'Share', exact: true })).toBeHidden();

  const photos = page.getByRole('button', { name: /^Photos/ });
  await photos.click();
  for (const left of [1, 0]) {
    await page.getByRole('button', { name: 'Mark as inappropriate' }).first().click();
    await page.getByRole('dialog').getByRole('button', { name: 'Yes, mark it' }).click();
    await expect(page.getByRole('link', { name: /^Photo \d$/ })).toHaveCount(left);
  }
  await expect(photos).toBeHidden();
});

test('an expert marks a question as unintelligible, and it is rejected', async ({ page, world }) => {
  await signIn(page, world, people.hannah);
  await page.goto('/question/?id=252');
  await page.getByRole('button', { name: 'Mark as unintelligible' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Yes, mark it' }).click();
  await expect.poll(() => world.questions.find(252)!.isRejected).toBe(true);
  await expect(page).toHaveURL('/educational-center/questions/');
});

for (const [query, votes] of [
  ['helpful=0&answerId=306', 1],
  ['helpful=2&answerId=306', 0],
  ['helpful=1&answerId=3/../9', 0],
] as const) {
  test(`a link from an email with ${query} ${votes ? 'counts' : 'does not count'} as a vote`, async ({
    page,
    world,
  }) => {
    await page.goto(`/question/?id=206&${query}`);
    await expect(title(page)).toBeVisible();
    await expect.poll(() => world.calls('POST /api/forum/answers')).toHaveLength(votes);
  });
}

test('an address without an id leads to a new question, and an unknown question is not found', async ({
  page,
}) => {
  await page.goto('/question/?id=');
  await expect(page.getByRole('textbox', { name: 'Ask an expert' })).toBeVisible();
  await page.goto('/question/?id=9999');
  await expect(page.getByRole('heading', { name: "We can't find this page" })).toBeVisible();
});

test('a question that loads slowly does not replace the next page, and appears after going back', async ({
  page,
  world,
}) => {
  await page.goto('/about/');
  await expect(page).toHaveTitle('About Us | Brindlo');
  world.answer({ call: 'GET /api/forum/questions/206', delay: 1000 });
  const answered = page.waitForResponse(/questions\/206\.json/);
  await page.evaluate(() => app.navigate('/question/?id=206'));
  await expect.poll(() => world.calls('GET /api/forum/questions/206')).toHaveLength(1);
  await page.evaluate(() => app.navigate('/disclaimer/'));
  await answered;
  await expect(page).toHaveTitle('Disclaimer | Brindlo');
  await page.goBack();
  await expect(title(page)).toBeVisible();
  await expect(page).toHaveTitle(`${scratching} | Brindlo`);
});

test('the weight calculator appears among several related questions, but not next to a single one', async ({
  page,
  world,
}) => {
  const related = (count: number) => ({
    data: Array.from({ length: count }, (_, id) => ({ id: id + 1, question: `Question ${id + 1}?` })),
  });
  world.answer({ call: 'GET /206/related', status: 200, body: related(4) });
  world.answer({ call: 'GET /205/related', status: 200, body: related(1) });
  const items = page.locator('.relatedQuestions').getByRole('listitem');
  await page.goto('/question/?id=206');
  await expect(items).toHaveCount(4);
  await expect(items.nth(1)).toContainText('Healthy Pet Weight Calculator');
  await page.goto('/question/?id=205');
  await expect(items).toHaveCount(1);
  await expect(page.locator('.questionDetail').getByText('Healthy Pet Weight Calculator')).toHaveCount(0);
});

test('an owner reads similar questions before sending a question, and then goes on with it', async ({
  page,
  world,
}) => {
  await signIn(page, world);
  await page.goto('/similar-questions/');
  await expect(page).toHaveURL('/pet/choose/');
  const wait = (question: string) =>
    page.evaluate(
      (text) => sessionStorage.setItem('pendingQuestion', JSON.stringify({ question: text })),
      question,
    );
  await wait('Why does my axolotl yawn?');
  await page.goto('/similar-questions/');
  await expect(page.getByText('Nobody has asked anything like it yet.')).toBeVisible();
  await wait('My puppy eats his stool, is it dangerous?');
  await page.reload();
  await page.getByRole('link', { name: /^My puppy eats his stool/ }).click();
  await expect(title(page, 'My puppy eats his stool')).toBeVisible();
  await page.goBack();
  await page.getByRole('button', { name: 'Go on with my question', exact: true }).click();
  await expect(page).toHaveURL('/ask-an-expert/options/');
});
