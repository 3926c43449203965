import type { Browser, Page } from '@playwright/test';
import { Consultation } from '../services/own-api/consultations/state.ts';
import type { World } from '../services/world.ts';
import { expect, test } from './support/app';
import { loseAnswers } from './support/loseAnswers';
import { people, signIn } from './support/signIn';

const { daniel, emma, hannah, tomas } = people;
const photo = 'public/images/logo-mark.svg';

/** Opens a consultation in a separate browser, in which this person is signed in. */
async function open(
  browser: Browser,
  world: World,
  baseURL: string,
  person: Parameters<typeof signIn>[2],
  id: number,
) {
  const context = await browser.newContext({ baseURL, viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  await signIn(page, world, person);
  await page.goto(`/consultation/?id=${id}`);
  return page;
}

const log = (page: Page) => page.getByRole('log');
const bubbles = (page: Page) => log(page).getByRole('article');
const field = (page: Page) => page.getByLabel('Type a message');

async function write(page: Page, text: string) {
  await field(page).fill(text);
  await field(page).press('Enter');
}

/** Adds a consultation that Emma has paid for, and that no vet has accepted yet. */
function paid(world: World, facts: object = {}) {
  const question = { title: 'Biscuit ate chocolate', description: 'Half a bar. What now?' };
  const consultation = world.consultations.add(new Consultation({ owner: emma.id, ...question, ...facts }));
  world.consultations.pay(consultation);
  return consultation;
}

test('a vet accepts a consultation, and the owner and the vet exchange messages and a photo', async ({
  browser,
  world,
  baseURL,
}) => {
  const { id } = paid(world);
  const owner = await open(browser, world, baseURL!, emma, id);
  await expect(log(owner)).toContainText('Waiting for Vet');
  await expect(log(owner)).toContainText('23 Hours');
  await expect(field(owner)).toBeDisabled();

  const vet = await open(browser, world, baseURL!, hannah, id);
  await expect(bubbles(vet)).toContainText(['Half a bar. What now?']);
  await expect(vet.getByRole('button', { name: 'Reject' })).toHaveCount(0);
  await vet.getByRole('button', { name: 'Accept' }).click();
  await expect(log(vet)).toContainText('You accepted the consultation');
  await expect(log(owner)).toContainText('Hannah Lindqvist accepted your consultation');
  await expect(log(owner)).not.toContainText('Waiting for Vet');

  await field(vet).pressSequentially('Hi Emma!');
  await expect(owner.getByText('Hannah is typing…')).toBeVisible();
  await expect(vet.locator('footer').getByText('492', { exact: true })).toBeVisible();
  await vet.getByRole('button', { name: 'Send the message!' }).click();
  await expect(owner.getByText('typing…')).toBeHidden();
  await write(owner, 'Here is <b>the</b> bar');
  await owner.getByLabel('Attatch a image or take a photo').setInputFiles(photo);
  await expect(log(vet).getByRole('img', { name: 'Photo' })).toBeVisible();
  await write(vet, 'Dark one. How heavy is he?');

  const said = [/Half a bar/, /Hi Emma!/, /Here is <b>the<\/b> bar/, /Emma/, /How heavy is he\?/];
  for (const page of [owner, vet]) {
    await expect(bubbles(page)).toHaveText(said);
    await page.reload();
    await expect(bubbles(page)).toHaveText(said);
  }
});

test('without a connection, the typed message stays, and missed messages arrive afterwards', async ({
  page,
  context,
  world,
}) => {
  const consultation = world.consultations.find(401)!;
  await signIn(page, world);
  await page.goto('/consultation/?id=401');
  await field(page).fill('He looks');
  await context.setOffline(true);
  await expect(page.getByRole('alert')).toHaveText('No internet connection');
  await field(page).fill('He looks tired');
  await field(page).press('Enter');
  await expect(page.getByRole('alert')).toHaveText('No internet connection');
  await expect(field(page)).toHaveValue('He looks tired');
  world.consultations.say(consultation, hannah.id, 'Is he drinking?');
  await context.setOffline(false);
  await expect(bubbles(page).last()).toContainText('Is he drinking?');
  await expect(page.getByRole('alert')).toBeHidden();
  await field(page).press('Enter');
  await expect(bubbles(page).last()).toContainText('He looks tired');
  await expect(bubbles(page)).toHaveCount(6);
});

test('messages that arrive while the owner is on another page appear once in the chat', async ({
  page,
  world,
}) => {
  const consultation = world.consultations.find(401)!;
  await signIn(page, world);
  await page.goto('/consultation/?id=401');
  await expect(bubbles(page)).toHaveCount(4);
  await page.getByRole('link', { name: 'View expert profile' }).click();
  await expect(page).toHaveURL(/expert\/profile/);
  world.consultations.say(consultation, hannah.id, 'First');
  world.consultations.say(consultation, hannah.id, 'Second');
  await expect(page.locator('.notification')).toContainText('Second');
  await page.goBack();
  await expect(bubbles(page)).toHaveText([/grape/, /weigh/, /24 pounds/, /thrown up/, /First/, /Second/]);
});

test('a chat that loads slowly does not replace the current one', async ({ browser, world, baseURL }) => {
  const { id } = paid(world);
  const owner = await open(browser, world, baseURL!, emma, id);
  await expect(log(owner)).toContainText('Waiting for Vet');
  const vet = await open(browser, world, baseURL!, hannah, id);
  const accept = vet.getByRole('button', { name: 'Accept' });
  await expect(accept).toBeVisible();
  world.answer({ call: 'GET /threads/401', delay: 1000, times: 1 });
  const asked = vet.waitForRequest(/threads\/401/);
  await vet.evaluate(() => void app.navigate('/consultation/?id=401'));
  const answer = (await asked).response();
  await vet.goBack();
  await answer;
  // Emma sees that the vet has accepted her consultation, although the vet opens the other chat before the response
  // arrives.
  world.answer({ call: 'GET /accept', delay: 1000, times: 1 });
  await accept.click();
  await vet.goForward();
  await expect(bubbles(vet)).toHaveCount(4);
  await expect(log(owner)).toContainText('Hannah Lindqvist accepted your consultation');
});

test('an owner can answer a vet although the notice of the acceptance did not arrive', async ({
  page,
  world,
}) => {
  const consultation = paid(world);
  await signIn(page, world);
  await page.goto(`/consultation/?id=${consultation.id}`);
  await expect(log(page)).toContainText('Waiting for Vet');
  consultation.accept(hannah.id);
  world.consultations.say(consultation, hannah.id, 'Hi Emma!');
  await expect(bubbles(page).last()).toContainText(/Hannah\s+Hi Emma!/);
  await write(page, 'It was dark');
  await expect(bubbles(page).last()).toContainText('It was dark');
});

test('a vet asks to end a consultation, and the owner ends and rates it', async ({
  browser,
  world,
  baseURL,
}) => {
  const owner = await open(browser, world, baseURL!, emma, 401);
  const vet = await open(browser, world, baseURL!, hannah, 401);
  await vet.getByRole('button', { name: 'Actions' }).click();
  await vet.getByRole('button', { name: 'End consultation' }).click();
  await expect(log(vet)).toContainText('Waiting for Emma Carter to end consultation');
  await expect(log(owner)).toContainText('Done? If so, end the consultation');

  const otherTab = await owner.context().newPage();
  await otherTab.goto('/consultation/?id=401');
  await expect(bubbles(otherTab)).toHaveCount(4);
  await owner.getByRole('button', { name: 'Actions' }).click();
  await owner.getByRole('button', { name: 'End consultation' }).click();
  await expect(log(vet)).toContainText('The consultation ended');
  await expect(field(vet)).toBeDisabled();
  await expect(owner.getByRole('button', { name: 'Submit' })).toBeDisabled();
  await owner.getByRole('button', { name: '4' }).click();
  await owner.getByRole('button', { name: 'Submit' }).click();
  for (const tab of [owner, otherTab]) {
    await expect(log(tab)).toContainText('Thank you!');
    await expect(log(tab).locator('li.active')).toHaveCount(4);
  }
  expect(world.consultations.find(401)).toMatchObject({ status: 9, rate: 4 });
});

test('an owner rates a consultation that ended earlier', async ({ page, world }) => {
  await signIn(page, world);
  await page.goto('/consultation/?id=403');
  await expect(bubbles(page)).toHaveCount(4);
  await page.getByRole('button', { name: '5' }).click();
  await page.getByRole('button', { name: 'Submit' }).click();
  await expect(log(page)).toContainText('Thank you!');
});

test('a vet rejects a consultation with a reason, and the owner sees that nothing was charged', async ({
  browser,
  world,
  baseURL,
}) => {
  const consultation = paid(world, { expert: hannah.id });
  const owner = await open(browser, world, baseURL!, emma, consultation.id);
  const vet = await open(browser, world, baseURL!, hannah, consultation.id);
  await vet.getByRole('button', { name: 'Reject' }).click();
  await vet.getByLabel('Another reason').check();
  await vet.getByRole('button', { name: 'Reject it' }).click();
  await expect(vet.getByRole('alert')).toHaveText('You should write at least one reason!');
  await vet.getByLabel('Your reason').fill('I am on a train & offline soon');
  world.answer({ call: 'GET /reject', status: 503, times: 1 });
  await vet.getByRole('button', { name: 'Reject it' }).click();
  await expect(vet.getByRole('alert')).toContainText('try again');
  await vet.getByRole('button', { name: 'Reject' }).click();
  await vet.getByRole('button', { name: 'Reject it' }).click();
  await expect(log(vet)).toContainText('Consultation rejected');
  await expect(log(owner)).toContainText('Hannah Lindqvist is currently unavailable');
  await expect(log(owner)).toContainText('The consultation was rejected and no charges were made');
  expect(world.calls('GET /reject')[1]!.query['rejectReason']).toBe('I am on a train & offline soon');
});

test('an owner sees that a consultation expires when no vet accepts it', async ({ page, world }) => {
  const { id } = paid(world, { expiration_time: 3600 });
  await signIn(page, world);
  await page.clock.install();
  await page.goto(`/consultation/?id=${id}`);
  await expect(log(page)).toContainText('59 minutes');
  await page.clock.fastForward('01:00:01');
  await expect(log(page)).toContainText('The consultation expired and no charges were made');
});

test('when a vet accepts a consultation, another vet who has it open is led to the list', async ({
  browser,
  world,
  baseURL,
}) => {
  const { id } = paid(world);
  const slower = await open(browser, world, baseURL!, tomas, id);
  const reader = await open(browser, world, baseURL!, tomas, id);
  for (const page of [slower, reader]) {
    await expect(page.getByRole('button', { name: 'Accept' })).toBeVisible();
  }
  await reader.getByRole('button', { name: 'Actions' }).click();
  await reader.getByRole('button', { name: 'View owner’s profile' }).click();
  await expect(reader).toHaveURL(/user\/profile/);
  const vet = await open(browser, world, baseURL!, hannah, id);
  await vet.getByRole('button', { name: 'Accept' }).click();
  await expect(slower).toHaveURL('/consultations/');
  await reader.goBack();
  await expect(reader).toHaveURL('/consultations/');
  await slower.goto(`/consultation/?id=${id}`);
  await expect(slower).toHaveURL('/consultations/');
});

test('a message arrives once, although the connection breaks before or after the service gets it', async ({
  page,
  world,
}) => {
  const breaks = ['lost', 'unconfirmed'];
  await page.routeWebSocket(/messaging/, (socket) => {
    const server = socket.connectToServer();
    socket.onMessage((frame) => {
      if (!breaks[0] || !String(frame).includes(`"msg":"${breaks[0]}`)) return server.send(frame);
      if (breaks.shift() === 'unconfirmed') server.send(frame);
      void socket.close();
    });
  });
  await signIn(page, world);
  await page.goto('/consultation/?id=401');
  await expect(bubbles(page)).toHaveCount(4);
  for (const text of ['lost', 'unconfirmed', 'fine']) {
    await write(page, text);
    await expect(bubbles(page).last()).toContainText(text);
    // The next message can be sent only when the connection is back.
    await expect(page.locator('.sending')).toHaveCount(0);
  }
  await expect(bubbles(page)).toHaveCount(7);
});

test('a message on a dead connection is marked as being sent, and arrives after a reload', async ({
  page,
  world,
}) => {
  let isDead = false;
  await page.routeWebSocket(/messaging/, (socket) => {
    const server = socket.connectToServer();
    socket.onMessage((frame) => isDead || server.send(frame));
  });
  await signIn(page, world);
  await page.goto('/consultation/?id=401');
  await expect(bubbles(page)).toHaveCount(4);
  isDead = true;
  await write(page, 'He is worse');
  await expect(bubbles(page).last()).toContainText('Sending…');
  isDead = false;
  await page.reload();
  await expect(bubbles(page)).toHaveCount(5);
  await expect(bubbles(page).last()).toHaveText(/He is worse\s+\d\d:/);
});

test('a message that the service refuses appears in the text field again', async ({ page, world }) => {
  await signIn(page, world);
  await page.goto('/consultation/?id=401');
  await expect(bubbles(page)).toHaveCount(4);
  world.consultations.find(401)!.channel_uuid = 'elsewhere';
  await write(page, 'He is worse');
  await expect(page.getByRole('alert')).toContainText('could not be sent');
  await expect(field(page)).toHaveValue('He is worse');
});

test('an owner who opens an unpaid consultation is led to the payment', async ({ page, world }) => {
  const { id } = world.consultations.add(new Consultation({ owner: emma.id, title: 'Momo limps' }));
  await signIn(page, world);
  await page.goto(`/consultation/?id=${id}`);
  await expect(page).toHaveURL(`/consultation/payment/?id=${id}`);
});

test('a new owner reads the example consultation, and cannot write in it', async ({ page, world }) => {
  await signIn(page, world, daniel);
  await page.goto('/consultations/');
  await page.getByRole('link', { name: /with Brindlo/ }).click();
  await expect(page).toHaveURL('/consultation/?id=-1&demo=true');
  await expect(bubbles(page)).toHaveText([/hiccups/, /Not at all/, /Ten weeks/, /smaller meals/]);
  await expect(field(page)).toBeDisabled();
});

test('a chat leaves out invalid picture messages and shows all others', async ({ page, world }) => {
  const { channel_uuid: room } = world.consultations.find(401)!;
  for (const msg of ['{broken', JSON.stringify({ file: 'javascript:alert(1)', thumbnails: {} })]) {
    const data = { type: 1, msg, threadId: 401, sender: 1 };
    world.messaging.publish({ room, event: 'message', data, sender: String(hannah.id) });
  }
  await signIn(page, world);
  await page.goto('/consultation/?id=401');
  await expect(bubbles(page)).toHaveCount(4);
  await expect(log(page).getByRole('img')).toHaveCount(0);
});

test('an owner can load a chat again after an error', async ({ page, world }) => {
  world.answer({ call: 'GET /-/messaging/history', status: 503, times: 1 });
  await signIn(page, world);
  await page.goto('/consultation/?id=401');
  await page.getByRole('button', { name: /again/ }).click();
  await expect(bubbles(page)).toHaveCount(4);
});

test('a consultation is created, accepted, ended and rated once, although responses get lost', async ({
  browser,
  page,
  world,
  baseURL,
}) => {
  await page.setViewportSize({ width: 390, height: 844 });
  await loseAnswers(page, /threads\.json|images\.json|finish\.json|rate\//);
  await signIn(page, world);
  await page.goto('/consultation/new/');
  await page.getByLabel('Subject').fill('Biscuit limps');
  await page.getByLabel('Message').fill('Since Monday');
  await page.getByLabel('Upload Photo').setInputFiles(photo);
  await expect(page.getByRole('button', { name: 'Remove this photo' })).toBeVisible();
  for (const _answer of ['consultation', 'photo']) {
    await page.getByRole('button', { name: 'Continue' }).click();
    await expect(page.getByRole('alert')).toContainText('try again');
  }
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByRole('heading', { name: 'Start your consultation' })).toBeVisible();
  const made = world.consultations.list.filter(({ title }) => title === 'Biscuit limps');
  expect(made).toMatchObject([{ thread_user_photos: [{}] }]);

  const [consultation] = made;
  world.consultations.pay(consultation!);
  await page.goto(`/consultation/?id=${consultation!.id}`);
  await expect(log(page)).toContainText('Waiting for Vet');
  const vet = await open(browser, world, baseURL!, hannah, consultation!.id);
  await loseAnswers(vet, /accept\.json/);
  await vet.getByRole('button', { name: 'Accept' }).click();
  await expect(log(page)).toContainText('Hannah Lindqvist accepted your consultation');
  await page.getByRole('button', { name: 'Actions' }).click();
  await page.getByRole('button', { name: 'End consultation' }).click();
  await page.getByRole('button', { name: '4' }).click();
  await page.getByRole('button', { name: 'Submit' }).click();
  await expect(log(page)).toContainText('Thank you!');
  await expect(page.getByRole('alert')).toBeHidden();
  expect(consultation).toMatchObject({ status: 9, rate: 4 });
});
