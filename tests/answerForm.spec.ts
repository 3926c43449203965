import type { Browser, Page } from '@playwright/test';
import { MINUTE } from '../services/clock.ts';
import type { World } from '../services/world.ts';
import { expect, test } from './support/app';
import { people, signIn } from './support/signIn';

const text = 'Offer water in small sips, and call your vet if it goes on until the evening.';
const field = (page: Page) => page.getByRole('textbox', { name: 'Your answer' });
const send = (page: Page) => page.getByRole('button', { name: 'Send my answer' });
const taken = (page: Page) => page.getByRole('heading', { name: 'Another expert is answering' });

const unanswered = (world: World) =>
  world.questions.add({
    owner: people.emma.id,
    question: 'Biscuit has been sick twice since breakfast. Should I worry?',
    publishedAt: world.clock.seconds,
  });

async function open(page: Page, world: World, expert: typeof people.amara): Promise<void> {
  await signIn(page, world, expert);
  await page.clock.install();
  await page.goto(`/question/?id=${world.questions.list.at(-1)!.id}`);
}

async function pass(world: World, minutes: number, ...pages: Page[]): Promise<void> {
  world.clock.advance(minutes * MINUTE);
  for (const page of pages) await page.clock.fastForward(minutes * MINUTE);
}

const another = async (browser: Browser, baseURL?: string): Promise<Page> =>
  (await browser.newContext({ baseURL })).newPage();

test('a question is reserved for an expert for 15 minutes, and the typed answer is kept longer', async ({
  page: hannah,
  browser,
  baseURL,
  world,
}) => {
  const question = unanswered(world);
  await open(hannah, world, people.hannah);
  await expect(field(hannah)).toBeFocused();
  await expect(hannah.getByText('15 min left')).toBeVisible();
  await field(hannah).fill(text);

  const amara = await another(browser, baseURL);
  await open(amara, world, people.amara);
  await expect(taken(amara)).toBeVisible();
  await expect(field(amara)).toBeHidden();

  await pass(world, 9, hannah);
  await expect(hannah.getByText('6 min left')).toBeVisible();
  await pass(world, 6, hannah, amara);
  await expect(hannah.getByText("The question isn't kept for you now.")).toBeVisible();
  await expect(field(hannah)).toHaveValue(text);
  expect(question.lock).toBeNull();

  // The question is free again, so Amara can reserve it.
  await amara.reload();
  await expect(field(amara)).toBeFocused();
  await field(hannah).press('End');
  await field(hannah).pressSequentially('!');
  const dialog = hannah.getByRole('dialog', { name: 'The question is now locked' });
  await dialog.getByRole('button', { name: 'Close' }).click();
  await expect(taken(hannah)).toBeVisible();
  await send(hannah).click();
  await expect(hannah.getByRole('alert')).toContainText('Another expert is answering');
  await hannah.reload();
  await expect(field(hannah)).toHaveValue(`${text}!`);
  expect(question.answers).toHaveLength(0);

  await pass(world, 15, hannah);
  await send(hannah).dblclick();
  await expect(hannah.getByText('Thank you! Your answer has been posted')).toBeVisible();
  await expect(hannah.getByText(`${text}!`)).toBeVisible();
  await expect(field(hannah)).toHaveValue('');
  expect(question.answers.map(({ expert, answer }) => [expert, answer])).toEqual([
    [people.hannah.id, `${text}!`],
  ]);
  await amara.context().close();
});

test('an answer that fails to send stays in the form, and the question stays reserved', async ({
  page,
  world,
}) => {
  unanswered(world);
  await open(page, world, people.hannah);
  await expect(page.getByText('15 min left')).toBeVisible();
  await send(page).click();
  await expect(page.getByRole('alert')).toHaveText('Please write your answer.');
  world.answer({ call: 'POST /answer', status: 503, times: 1 });
  await field(page).fill(text);
  await send(page).click();
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(field(page)).toHaveValue(text);
  await expect(page.getByText('15 min left')).toBeVisible();
  expect(world.calls('PUT /lock')).toHaveLength(1);
});

test('an expert who has opened another question reserves the first one again by typing', async ({
  page,
  world,
}) => {
  const question = unanswered(world);
  await open(page, world, people.hannah);
  await expect(page.getByText('15 min left')).toBeVisible();
  const tab = await page.context().newPage();
  await tab.goto('/question/?id=201');
  await expect(tab.getByText('This question has an answer already.')).toBeVisible();
  await field(page).pressSequentially('Hm');
  await expect.poll(() => world.calls(`PUT /questions/${question.id}/lock`).length).toBe(2);
  await expect(field(page)).toHaveValue('Hm');
});

test('the log records when an expert reserves a question and when it is free again', async ({
  page,
  world,
}) => {
  const question = unanswered(world);
  await open(page, world, people.hannah);
  await expect(page.getByText('15 min left')).toBeVisible();
  await pass(world, 15, page);
  await expect(page.getByText("The question isn't kept for you now.")).toBeVisible();
  await expect
    .poll(() => world.logs.filter(({ category }) => category === 'QuestionLock').map(({ log }) => log))
    .toEqual([
      expect.objectContaining({
        question_id: question.id,
        expert_id: people.hannah.id,
        lock_status: 'LOCKED',
      }),
      expect.objectContaining({ question_id: question.id, lock_status: 'UNLOCKED' }),
    ]);
});
