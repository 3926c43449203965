import type { Page } from '@playwright/test';
import { Consultation } from '../services/own-api/consultations/state.ts';
import type { World } from '../services/world.ts';
import { expect, test } from './support/app';
import { goodCard, typeCard } from './support/cards';
import { loseAnswers } from './support/loseAnswers';
import { test as phoneTest } from './support/phone';
import { askForFiveDollars } from './support/questions';
import { people, signIn } from './support/signIn';

const photo = 'public/images/thumb.png';
const refusedCard = '5550 1234 5678 0002';
const cardRefusedOnce = '5550 1234 5678 0003';

const pay = (page: Page) => page.getByRole('button', { name: /^Pay \$/ });
const banner = (page: Page) => page.locator('#errormanager').getByRole('alert');
const total = (page: Page) => page.locator('.facts__total');

/** Adds an unpaid consultation of Emma, and opens its payment page. Returns the id of the consultation. */
async function openPayment(page: Page, world: World, query = ''): Promise<number> {
  await signIn(page, world);
  const { id } = world.consultations.add(new Consultation({ owner: people.emma.id, title: 'Momo limps' }));
  await page.goto(`/consultation/payment/?id=${id}${query}`);
  await expect(page.getByRole('heading', { name: 'Start your consultation' })).toBeVisible();
  return id;
}

const charges = (world: World) => world.payments.charges.map(({ amount, by }) => `${amount} by ${by}`);

test('an owner starts a consultation with photos, pays by card, and later uses the saved card', async ({
  page,
  world,
}) => {
  await signIn(page, world);
  await page.goto('/consultations/');
  const openForm = () => page.evaluate(() => void app.navigate('/consultation/new/'));
  await openForm();
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByText('Please give it a title')).toBeVisible();
  await page.getByLabel('Subject').fill('Momo limps & hides');
  await page.getByLabel('Message').fill('Since Monday. 100% of the time + at night?');
  for (const count of [1, 2, 3]) {
    await page.getByLabel('Upload Photo').setInputFiles(photo);
    await expect(page.getByRole('button', { name: 'Remove this photo' })).toHaveCount(count);
  }
  await expect(page.getByLabel('Upload Photo')).toBeHidden();
  await page.getByRole('button', { name: 'Remove this photo' }).first().click();
  await expect(page.getByLabel('Upload Photo')).toBeAttached();
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(total(page)).toHaveText(/Total\s*\$20\.00/);

  // After the owner has gone back from the payment, the form is as it was, and leads to the same consultation.
  const count = world.consultations.list.length;
  await page.goBack();
  await expect(page).toHaveURL('/consultations/');
  await openForm();
  await expect(page.getByLabel('Subject')).toHaveValue('Momo limps & hides');
  await expect(page.getByRole('button', { name: 'Remove this photo' })).toHaveCount(2);
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(total(page)).toHaveText(/Total\s*\$20\.00/);
  expect(world.consultations.list).toHaveLength(count);

  await typeCard(page);
  await pay(page).dblclick();
  const consultation = world.consultations.list.at(-1)!;
  // The chat has shown its tips and removed `helpLayer` from the address, so that a reload doesn't show them again.
  await expect(page.getByRole('heading', { name: 'Your consultation' })).toBeVisible();
  await expect(page).toHaveURL(`/consultation/?id=${consultation.id}`);
  expect(consultation).toMatchObject({ status: 2, title: 'Momo limps & hides' });
  expect(consultation.thread_user_photos).toHaveLength(2);
  expect(charges(world)).toEqual(['20 by card']);
  // Only the card service receives the card number.
  const others = world.received.filter(({ path }) => !path.startsWith('/-/payment/'));
  expect(JSON.stringify(others)).not.toMatch(/5550[ +%20]*1234/);

  // Going back doesn't lead to the form again.
  await page.goBack();
  await expect(page).toHaveURL('/consultations/');

  // The payment page of a paid consultation leads to the chat.
  await page.goto(`/consultation/payment/?id=${consultation.id}`);
  await expect(page).toHaveURL(`/consultation/?id=${consultation.id}`);

  // The next payment offers the saved card.
  await openPayment(page, world);
  const saved = page.getByRole('radio', { name: /ending with…/ });
  await expect(saved).toBeChecked();
  await expect(saved).toHaveAccessibleName(/9010/);
  // A new card replaces the saved one, also when the first payment with it fails.
  await page.getByRole('radio', { name: 'Add new credit card' }).check();
  await typeCard(page, cardRefusedOnce);
  await pay(page).click();
  await expect(banner(page)).toContainText('You have not been charged');
  await saved.check();
  await expect(saved).toHaveAccessibleName(/0003/);
  await pay(page).click();
  await expect(page).toHaveURL(/helpLayer=false/);
  expect(charges(world)).toEqual(['20 by card', '20 by card']);
  expect(world.calls('POST /-/payment/cards')).toHaveLength(2);
});

test('an owner sees why a card was refused, and tries again without typing everything again', async ({
  page,
  world,
}) => {
  await openPayment(page, world);
  await pay(page).click();
  await expect(page.getByText('could not be null')).toHaveCount(5);
  await expect(page.getByLabel('Card number')).toBeFocused();

  await typeCard(page, refusedCard);
  await pay(page).click();
  await expect(banner(page)).toHaveText('Your bank refused this card. Please use another one.');
  await expect(page.getByLabel('Card number')).toBeFocused();
  await expect(page.getByLabel('Name on the card')).toHaveValue('Emma Carter');

  await page.getByLabel('Card number').fill(cardRefusedOnce);
  await pay(page).click();
  await expect(banner(page)).toContainText('You have not been charged');
  expect(charges(world)).toEqual([]);
  await pay(page).click();
  await expect(page).toHaveURL(/\/consultation\/\?id=/);
  expect(charges(world)).toEqual(['20 by card']);
});

test('an owner pays only once, although the response gets lost or the page is loaded again', async ({
  page,
  world,
}) => {
  const id = await openPayment(page, world);
  await typeCard(page);
  await page.route(/pay\/stripe/, () => {}, { times: 1 });
  const charge = page.waitForRequest(/pay\/stripe/);
  await pay(page).click();
  await charge;
  await page.reload();
  await expect(banner(page)).toContainText('you pay only once');

  await loseAnswers(page, /pay\/stripe/);
  await pay(page).click();
  await expect(banner(page)).toContainText('you pay only once');
  await pay(page).click();
  await expect(page).toHaveURL(`/consultation/?id=${id}`);
  expect(world.calls('GET /pay/stripe')).toHaveLength(1);
  expect(charges(world)).toEqual(['20 by card']);
});

test('an owner publishes a paid question from a new tab after the first try failed', async ({
  page,
  context,
  world,
}) => {
  await signIn(page, world);
  const question = world.questions.add({ owner: people.emma.id, question: 'Why does Momo sneeze?' });
  await page.goto(`/question/payment/?id=${question.id}`);
  await typeCard(page);
  world.answer({ call: `PUT /questions/${question.id}/publish`, status: 503, times: 1 });
  await pay(page).click();
  await expect(page.getByText('Your payment went through.')).toBeVisible();
  const next = await context.newPage();
  await page.close();
  await next.goto('/profile/');
  await next.getByRole('button', { name: /Your question isn't published yet/ }).click();
  await expect(next.getByRole('heading', { name: 'Your question is on its way' })).toBeVisible();
  expect(question.publishedAt).toBeTruthy();
  expect(charges(world)).toEqual(['5 by card']);
});

test('an owner who leaves during the payment is told on the next page that it succeeded', async ({
  page,
  world,
}) => {
  const id = await openPayment(page, world);
  await typeCard(page);
  world.answer({ call: 'GET /pay/stripe', delay: 1000, times: 1 });
  await pay(page).click();
  await page.evaluate(() => void app.navigate('/faqs/'));
  await expect(page.getByText('Your payment went through.')).toBeVisible();
  await expect(page).toHaveURL('/faqs/');
  await page.goBack();
  await expect(page).toHaveURL(new RegExp(`/consultation/\\?id=${id}`));
});

test('a promo code lowers the price, or makes the consultation free', async ({ page, world }) => {
  await openPayment(page, world);
  await page.getByLabel('Card number').fill(goodCard);
  await page.getByRole('button', { name: 'Have a promo code?' }).click();
  const code = page.getByLabel('Your promo code');
  await code.fill('NO & SUCH = CODE');
  await page.getByRole('button', { name: 'Use code' }).click();
  await expect(banner(page)).toHaveText('We don’t know this promo code.');
  expect(world.calls('GET /coupon')[0]!.query).toMatchObject({ code: 'NO&SUCH=CODE' });
  await expect(total(page)).toContainText('$20.00');

  await code.fill('HALFPRICE');
  await code.press('Enter');
  await expect(total(page)).toContainText('$10.00');
  await expect(pay(page)).toHaveText('Pay $10.00');
  await expect(page.getByLabel('Card number')).toHaveValue(goodCard);

  await page.reload();
  await page.getByRole('button', { name: 'Have a promo code?' }).click();
  await code.fill('FIRST CHAT');
  await page.getByRole('button', { name: 'Use code' }).click();
  await expect(total(page)).toContainText('FREE');
  await expect(page.getByLabel('Card number')).toBeHidden();
  world.payments.codes.set('FIRSTCHAT', 0.25);
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(banner(page)).toContainText('The price is $5.00 now.');
  world.payments.codes.set('FIRSTCHAT', 0);
  await typeCard(page);
  await pay(page).click();
  await expect(banner(page)).toContainText('The price is $0.00 now.');
  await page.getByRole('button', { name: 'Confirm' }).dblclick();
  await expect(page).toHaveURL(/\/consultation\/\?id=/);
  expect(charges(world)).toEqual(['0 by nothing']);
});

/** Presses the button of the wallet, and returns the window that opens. */
async function openWallet(page: Page): Promise<Page> {
  const popup = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Pay with PayPal' }).click();
  return popup;
}

test('an owner cancels the payment with the wallet, and then pays with it', async ({ page, world }) => {
  await openPayment(page, world);
  await page.getByRole('radio', { name: 'PayPal' }).check();
  await (await openWallet(page)).getByRole('button', { name: 'Cancel' }).click();
  await expect(total(page)).toContainText('$20.00');
  await expect(page.getByRole('button', { name: 'Pay with PayPal' })).toBeEnabled();
  expect(world.calls('POST /authorize')).toEqual([]);

  await (await openWallet(page)).getByRole('button', { name: 'Agree and pay' }).click();
  await expect(page).toHaveURL(/\/consultation\/\?id=/);
  expect(charges(world)).toEqual(['20 by wallet']);
  await expect.poll(() => JSON.stringify(world.calls('POST /logs'))).toContain('Charge Service');
  expect(JSON.stringify(world.calls('POST /logs'))).not.toContain('payer@wallet.test');
});

test('an owner pays by card in one tab, and the wallet in another tab does not charge them again', async ({
  page,
  world,
}) => {
  const id = await openPayment(page, world);
  const question = world.questions.add({ owner: people.emma.id, question: 'Why does Momo sneeze?' });
  const otherTab = await page.context().newPage();
  for (const [address, next] of [
    [`/consultation/payment/?id=${id}`, `/consultation/?id=${id}`],
    [`/question/payment/?id=${question.id}`, `/question/sent/?id=${question.id}`],
  ] as const) {
    await page.goto(address);
    await otherTab.goto(address);
    await otherTab.getByRole('radio', { name: 'PayPal' }).check();
    // Only the first payment needs a typed card. The second one offers the card that the first one has saved.
    if (address.startsWith('/consultation')) await typeCard(page);
    await pay(page).click();
    await expect(page).toHaveURL((url) => `${url.pathname}${url.search}`.startsWith(next));
    await (await openWallet(otherTab)).getByRole('button', { name: 'Agree and pay' }).click();
    await expect(otherTab).toHaveURL(next);
  }
  expect(world.paymentProviders.orders).toMatchObject([{ isAuthorized: false }, { isAuthorized: false }]);
});

test('when the wallet fails to load, an owner pays by card', async ({ page, world, services }) => {
  services.settings = { WALLET_SCRIPT: `${services.origin}/-/payment/nothing.js` };
  await openPayment(page, world);
  await expect.poll(() => JSON.stringify(world.calls('POST /logs'))).toContain('PaypalException');
  await page.getByRole('radio', { name: 'PayPal' }).check();
  await expect(banner(page)).toContainText('PayPal can’t be reached');
  await page.getByRole('radio', { name: 'Add new credit card' }).check();
  await typeCard(page);
  await pay(page).click();
  await expect(page).toHaveURL(/\/consultation\/\?id=/);
});

test('when a plan ends during the payment, an owner sees the new price before paying it', async ({
  page,
  world,
}) => {
  const account = world.accounts.ofEmail(people.emma.email)!;
  account.has_hollenby_insurance = true;
  await signIn(page, world);
  await page.goto('/consultation/new/');
  await page.getByLabel('Subject').fill('Momo limps');
  await page.getByLabel('Message').fill('Since Monday.');
  Object.assign(account, { has_hollenby_insurance: false, has_membership: true });
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(total(page)).toContainText('$4.99');

  await typeCard(page);
  account.has_membership = false;
  await pay(page).click();
  await expect(banner(page)).toContainText('The price is $20.00 now.');
  await expect(total(page)).toContainText('$20.00');
  expect(charges(world)).toEqual([]);
  await pay(page).click();
  await expect(page).toHaveURL(/\/consultation\/\?id=/);
  expect(charges(world)).toEqual(['20 by card']);
});

test('a member pays the price for members', async ({ page, world }) => {
  world.accounts.ofEmail(people.emma.email)!.has_membership = true;
  await openPayment(page, world);
  await expect(page.getByText('-$15.01')).toBeVisible();
  await expect(total(page)).toContainText('$4.99');
  await expect(page.getByRole('button', { name: 'Have a promo code?' })).toBeHidden();
  await page.getByRole('radio', { name: 'PayPal' }).check();
  await (await openWallet(page)).getByRole('button', { name: 'Agree and pay' }).click();
  await expect(page).toHaveURL(/\/consultation\/\?id=/);
  expect(charges(world)).toEqual(['4.99 by wallet']);
  expect(world.paymentProviders.orders).toMatchObject([{ amount: 4.99 }]);
});

test('an owner pays a lower price for a follow-up, and the consultation continues', async ({
  page,
  world,
}) => {
  await signIn(page, world);
  const facts = { owner: people.emma.id, expert: people.hannah.id, status: 5, title: 'Momo limps' };
  const { id, channel_uuid } = world.consultations.add(new Consultation(facts));
  await page.goto(`/consultation/payment/?id=${id}`);
  await expect(page.getByRole('heading', { name: 'Go on with your consultation' })).toBeVisible();
  await expect(total(page)).toContainText('$10.00');
  await typeCard(page);
  await pay(page).click();
  await expect(page).toHaveURL(`/consultation/?id=${id}&helpLayer=false`);
  expect(world.consultations.find(id)!.status).toBe(3);
  await expect
    .poll(() => world.messaging.history(channel_uuid).map(({ data }) => data))
    .toContainEqual(expect.objectContaining({ type: 2, from: 5, status: 3, threadId: id }));
});

test('an owner pays only once for a question that fails to be published at first', async ({
  page,
  world,
}) => {
  await signIn(page, world);
  await askForFiveDollars(page);

  await expect(total(page)).toContainText('$5.00');
  world.answer({ call: 'PUT /publish', status: 500, times: 1 });
  await typeCard(page);
  await pay(page).click();
  await expect(page.getByText('Your payment went through.')).toBeVisible();
  await page.reload();
  await page.getByRole('button', { name: 'Publish my question' }).click();
  await expect(page.getByRole('heading', { name: 'Your question is on its way' })).toBeVisible();
  expect(charges(world)).toEqual(['5 by card']);
  expect(world.questions.list.at(-1)!.publishedAt).toBeTruthy();
});

test('an owner pays for a phone call, and sees its number and code', async ({ page, world }) => {
  await signIn(page, world);
  const call = world.phoneCalls.book(people.emma.id);
  await page.goto(`/call/payment/?id=${call.id}`);
  await typeCard(page);
  await pay(page).click();
  await expect(page.getByText(call.user_code)).toBeVisible();
  await expect(page.getByRole('link', { name: '1-800-555-0142' })).toHaveAttribute(
    'href',
    'callto://18005550142',
  );
  expect(charges(world)).toEqual(['25 by card']);
});

test('an owner with the insurance starts a consultation without a payment', async ({ page, world }) => {
  world.accounts.ofEmail(people.emma.email)!.has_hollenby_insurance = true;
  await signIn(page, world);
  await page.goto(`/consultation/new/?id=${people.hannah.id}&assignment_type=1`);
  await page.getByLabel('Subject').fill('Momo limps');
  await page.getByLabel('Message').fill('Since Monday.');
  await page.getByRole('button', { name: 'Continue' }).dblclick();
  await expect(page).toHaveURL(/\/consultation\/\?reload=true&id=\d+/);
  expect(charges(world)).toEqual(['0 by nothing']);
  expect(world.consultations.list.at(-1)).toMatchObject({ expert: people.hannah.id, status: 2 });
});

phoneTest(
  'in the phone app, an owner sends again only the photo that failed to upload, and pays by card',
  async ({ page, phone, world }) => {
    await signIn(page, world);
    phone.choosePhoto(photo);
    await phone.open('consultation/new/');
    await page.getByLabel('Subject').fill('Momo limps');
    await page.getByLabel('Message').fill('Since Monday.');
    for (const count of [1, 2]) {
      await page.getByLabel('Upload Photo').locator('..').tap();
      await expect(page.getByRole('button', { name: 'Remove this photo' })).toHaveCount(count);
    }
    // Only the first photo arrives. The next try has to send the second one, but not the first one again.
    world.answer({ call: 'POST /images', status: 503 });
    world.answer({ call: 'POST /images', times: 1 });
    await page.getByRole('button', { name: 'Continue' }).tap();
    await expect(banner(page)).toBeVisible();
    world.answerNormally();
    await page.getByRole('button', { name: 'Continue' }).tap();
    await typeCard(page);
    await pay(page).tap();
    await expect(page).toHaveURL(/#consultation\/\?id=/);
    expect(world.consultations.list.at(-1)!.thread_user_photos).toHaveLength(2);
    expect(charges(world)).toEqual(['20 by card']);
  },
);
