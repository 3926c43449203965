import { Consultation } from '../services/own-api/consultations/state.ts';
import type { World } from '../services/world.ts';
import { expect, test } from './support/app';
import { logIn, people, signIn } from './support/signIn';

const { emma, hannah } = people;

/** Returns the user ids in the chat room of a consultation. 401 is Emma's consultation about Biscuit. */
const present = (world: World, id = 401) => {
  const { channel_uuid } = world.consultations.find(id)!;
  return [...world.messaging.listeners]
    .filter(({ rooms }) => rooms.has(channel_uuid))
    .map(({ user }) => user);
};

const say = (world: World, by: { id: number }, text: string) =>
  world.consultations.say(world.consultations.find(401)!, by.id, text);

test('an owner on another page sees a new message from the expert, and opens the chat', async ({
  page,
  world,
}) => {
  await signIn(page, world);
  await page.goto('/about/');
  await expect.poll(() => present(world)).toEqual([String(emma.id)]);
  const banner = page.locator('.notification');
  say(world, emma, 'Sent from my phone');
  await expect(banner).toContainText('Hannah Lindqvist says: Sent from my phone');
  say(world, hannah, 'Is he drinking <b>more</b>?');
  await expect(banner).toContainText('Hannah Lindqvist says: Is he drinking <b>more</b>?');
  await banner.click();
  await expect(page).toHaveURL('/consultation/?id=401');
});

test('a tab that was open before a consultation was paid shows the first message of the vet', async ({
  page,
  world,
}) => {
  await signIn(page, world);
  await page.goto('/about/');
  await expect.poll(() => present(world)).toHaveLength(1);
  const consultation = world.consultations.add(new Consultation({ owner: emma.id, status: 2 }));
  const chat = await page.context().newPage();
  await chat.goto(`/consultation/?id=${consultation.id}`);
  await expect.poll(() => present(world, consultation.id)).toHaveLength(2);
  await chat.close();
  consultation.accept(hannah.id);
  world.consultations.say(consultation, hannah.id, 'Hi Emma!');
  await expect(page.locator('.notification')).toContainText('Hannah Lindqvist says: Hi Emma!');
});

test('a message that was sent while the owner was offline appears when the connection is back', async ({
  page,
  context,
  world,
}) => {
  await signIn(page, world);
  await page.goto('/about/');
  await expect.poll(() => present(world)).toHaveLength(1);
  await context.setOffline(true);
  await expect.poll(() => present(world)).toHaveLength(0);
  say(world, hannah, 'Still there?');
  await context.setOffline(false);
  await expect(page.locator('.notification')).toContainText('Still there?');
});

test('logging in connects the app to the chat service, and logging out disconnects it', async ({
  page,
  world,
}) => {
  await logIn(page);
  await expect.poll(() => present(world)).toEqual([String(emma.id)]);
  await page.goto('/settings/');
  await page.locator('#settings_logout').click();
  await expect.poll(() => world.messaging.listeners.size).toBe(0);
});

test('the app does not connect a visitor to the chat service', async ({ page, world }) => {
  await page.goto('/about/');
  await page.waitForLoadState('networkidle');
  expect(world.calls('GET /-/messaging')).toEqual([]);
  expect(world.calls('GET /api/consultations')).toEqual([]);
});

test('a page still works when the chat service and the list of consultations fail at first', async ({
  page,
  world,
}) => {
  world.answer({ call: 'GET /-/messaging', refuse: true, times: 1 });
  world.answer({ call: 'GET /api/consultations/active', status: 503, times: 1 });
  await signIn(page, world);
  await page.goto('/about/');
  await expect.poll(() => present(world)).toHaveLength(1);
  await expect(page.getByRole('heading', { level: 1 })).toBeVisible();
  await expect(page.getByRole('alert')).toBeHidden();
});
