import type { Page } from '@playwright/test';
import { Consultation } from '../services/own-api/consultations/state.ts';
import type { World } from '../services/world.ts';
import { expect, test } from './support/app';
import { people, signIn } from './support/signIn';

const { emma, daniel, hannah } = people;

/** The consultations in the section with this heading. */
const below = (page: Page, heading: string) =>
  page
    .locator('section')
    .filter({ has: page.getByRole('heading', { name: heading, exact: true }) })
    .getByRole('listitem');

/** Replaces all consultations: Emma gets one with Hannah for each of the statuses, the newest first. */
function oneOfEach(world: World, statuses: number[]): void {
  world.consultations.list = [];
  const now = world.clock.seconds;
  statuses.forEach((status, index) => {
    const title = `Number ${status}`;
    const facts = { owner: emma.id, expert: hannah.id, created_at: now - 60 * index, title, status };
    world.consultations.add(new Consultation(facts));
  });
}

/** Sends a message from Hannah in consultation 401, as soon as the app is connected to its chat room. */
async function say(world: World, text: string): Promise<void> {
  const consultation = world.consultations.find(401)!;
  const { listeners } = world.messaging;
  await expect
    .poll(() => [...listeners].some(({ rooms }) => rooms.has(consultation.channel_uuid)))
    .toBe(true);
  world.consultations.say(consultation, hannah.id, text);
}

function createFinished(world: World, count: number): void {
  oneOfEach(world, Array(count).fill(9));
  world.consultations.list.forEach((consultation, index) => {
    consultation.title = `Limping, visit ${index + 1}`;
  });
}

const kinds = [
  {
    who: 'an owner',
    person: emma,
    other: 'Hannah Lindqvist',
    open: [/Number 2.*Waiting for Vet/s, /Number 3.*Active/s, /Number 6.*End requested/s],
    closed: [/4.*Rejected/s, /7.*Rate pending/s, /8.*Expired/s, /9.*Finished/s],
  },
  {
    who: 'an expert',
    person: hannah,
    other: 'Emma Carter',
    open: [/Number 2.*New/s, /Number 3.*Active/s, /Number 6.*End requested/s],
    closed: [/4.*Rejected/s, /7.*Finished/s, /8.*Expired/s, /9.*Finished/s],
  },
];
for (const { who, person, other, open, closed } of kinds) {
  test(`${who} sees open and closed consultations in two lists`, async ({ page, world }) => {
    oneOfEach(world, [2, 3, 6, 4, 7, 8, 9]);
    await signIn(page, world, person);
    await page.goto('/consultations/');
    await expect(below(page, 'Open consultations')).toHaveText(open);
    await expect(below(page, 'Closed consultations')).toHaveText(closed);
    await expect(below(page, 'Open consultations').nth(1)).toContainText(`with ${other}`);
  });
}

test('an owner sees the latest message of a consultation in the list, and opens the chat', async ({
  page,
  world,
}) => {
  await signIn(page, world);
  await page.goto('/consultations/');
  const grape = below(page, 'Open consultations').filter({ hasText: 'Biscuit ate a grape' });
  await expect(grape).toContainText('Has he thrown up');
  await expect(grape).toContainText('1 hour ago');
  await say(world, 'Is <b>he</b> awake?');
  await expect(grape).toContainText('Is <b>he</b> awake?');
  await expect(page.getByRole('heading', { name: 'Closed consultations' })).toHaveCount(1);
  await grape.getByRole('link').click();
  await expect(page).toHaveURL('/consultation/?id=401');
});

test('an owner who has left the list of consultations is notified of a new message', async ({
  page,
  world,
}) => {
  world.answer({ call: 'GET /api/consultations/finished', delay: 500 });
  await signIn(page, world);
  await page.goto('/consultations/');
  await expect(below(page, 'Closed consultations')).not.toHaveCount(0);
  await page.evaluate(() => void app.navigate('/faqs/'));
  await say(world, 'Is he awake?');
  await page.locator('.notification', { hasText: 'Is he awake?' }).click();
  await expect(page).toHaveURL(/consultation\/\?(.*&)?id=401/);
});

test('an owner loads more closed consultations, and a failed request leaves none out', async ({
  page,
  world,
}) => {
  createFinished(world, 41);
  await signIn(page, world);
  await page.goto('/consultations/');
  const items = below(page, 'Closed consultations');
  const more = page.getByRole('button', { name: 'Load more consultations' });
  await expect(items).toHaveCount(20);
  world.answer({ call: 'GET /api/consultations/finished', status: 503, times: 1 });
  await more.click();
  await expect(page.getByRole('alert')).toBeVisible();
  await more.dblclick();
  await expect(items).toHaveCount(40);
  await more.click();
  await expect(items).toHaveCount(41);
  await expect(items.last()).toContainText('Limping, visit 41');
  await expect(more).toBeHidden();
});

test('a search filters both lists of consultations, also after a new message', async ({ page, world }) => {
  world.consultations.find(403)!.title = 'The "limp" [again]';
  await signIn(page, world);
  await page.goto('/consultations/');
  const search = page.getByRole('searchbox', { name: 'Search consultations...' });
  const items = page.getByRole('listitem').filter({ hasText: 'with ' });
  await expect(below(page, 'Closed consultations')).not.toHaveCount(0);

  await search.fill('"LIMP" [');
  await expect(page.getByRole('heading', { name: 'Open consultations' })).toBeHidden();
  await expect(items.filter({ visible: true })).toHaveCount(1);
  const refreshed = page.waitForResponse(/finished/);
  await say(world, 'Still there?');
  await refreshed;
  await expect(page.getByRole('heading', { name: 'Open consultations' })).toBeHidden();

  await search.fill('hamster');
  await search.press('Enter');
  await expect(page.getByRole('heading', { name: 'No results found!' })).toBeVisible();
  await search.clear();
  await expect(page.getByRole('heading', { name: 'No results found!' })).toBeHidden();
  await expect(page.getByRole('link', { name: /Biscuit ate a grape/ })).toBeVisible();
});

test('without consultations, an owner can start one, and an expert only sees a message', async ({
  page,
  world,
}) => {
  world.consultations.list = [];
  await signIn(page, world, daniel);
  await page.goto('/consultations/');
  const empty = page.getByRole('heading', { name: 'You have no active consultations.' });
  const begin = page.getByRole('link', { name: 'Raz i zoz now' });
  await expect(empty).toBeVisible();
  await expect(begin).toHaveAttribute('href', '/pet/new/?flow=question');
  await expect(page.getByRole('heading', { name: 'Closed consultations' })).toBeHidden();

  await signIn(page, world, hannah);
  await page.goto('/consultations/');
  await expect(empty).toBeVisible();
  await expect(begin).toBeHidden();
  await expect(page.getByRole('link', { name: 'New consultation' })).toBeHidden();
});

test('when the closed consultations fail to load, an owner sees the open ones and can try again', async ({
  page,
  world,
}) => {
  world.answer({ call: 'GET /api/consultations/finished', status: 500, times: 1 });
  await signIn(page, world);
  await page.goto('/consultations/');
  await expect(below(page, 'Open consultations')).toHaveCount(1);
  await page
    .getByText("We couldn't load your closed consultations.")
    .locator('..')
    .getByRole('button')
    .click();
  await expect(below(page, 'Closed consultations')).not.toHaveCount(0);
});

test('while consultations are switched off, the page says that they are unavailable', async ({
  page,
  world,
  services,
}) => {
  services.settings = { ENABLE_CONSULTATIONS: 'false' };
  await signIn(page, world);
  await page.goto('/consultations/');
  await expect(page.getByRole('heading', { name: 'SERVICE UNAVAILABLE' })).toBeVisible();
  await expect(page.getByRole('searchbox', { name: 'Search consultations...' })).toHaveCount(0);
});
