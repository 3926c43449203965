import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import type { World } from '../services/world.ts';
import { expect, test } from './support/app';
import { typeCard } from './support/cards';
import { test as phoneTest } from './support/phone';
import { people, signIn } from './support/signIn';

const photo = 'public/images/thumb.png';
const worry = 'Momo limps & hides: 100% of the time + since Monday?';

const ask = (page: Page) => page.getByRole('button', { name: /(Ask|Send) my question/ });
const box = (page: Page, name = 'Your question') => page.getByRole('textbox', { name });

async function write(page: Page, text: string, name?: string): Promise<void> {
  await box(page, name).fill(text);
  await page.getByRole('combobox', { name: /Category|Ask an expert/ }).selectOption('Skin and coat');
}

async function join(page: Page): Promise<void> {
  await page.getByLabel('First name').fill('Nina');
  await page.getByLabel('Last name').fill('Okafor');
  await page.getByLabel('Email').fill('nina.okafor@brindlo.test');
  await page.getByLabel('Password').fill('purring-loudly');
  await page.getByLabel('Zip code').fill('97201');
  await page.getByRole('button', { name: 'Create account' }).click();
}

async function attachPhoto(page: Page): Promise<void> {
  await page.getByRole('button', { name: 'Add a photo' }).click();
  await page.getByLabel('Choose a photo').setInputFiles(photo);
  await expect(page.getByRole('button', { name: 'Remove this photo' })).toBeVisible();
}

const saved = (world: World) =>
  world.calls('POST /api/forum/questions').filter(({ path }) => path.endsWith('questions'));
const photos = (world: World) => world.calls('POST /images');

test.describe('the link for a question to a vet leads', () => {
  for (const { who, person, target } of [
    { who: 'a visitor to the front page', person: null, target: '/ask-a-vet/' },
    { who: 'an owner with pets to the choice of a pet', person: people.emma, target: '/pet/choose/' },
    {
      who: 'an owner without pets to the form for a first pet',
      person: people.daniel,
      target: '/pet/new/?flow=question',
    },
  ]) {
    test(who, async ({ page, world }) => {
      if (person) await signIn(page, world, person);
      // The click comes before the pets have loaded.
      world.answer({ call: 'GET /api/pets', delay: 500 });
      await page.goto('/no-such-page/');
      const link = page.getByRole('banner').getByRole('link', { name: 'Raz i Zoz' });
      await link.click();
      await expect(page).toHaveURL(target);
      await expect(link).toHaveAttribute('href', target);
    });
  }
});

test('a visitor asks on the front page, joins, adds a pet, pays once and finds the question again', async ({
  page,
  world,
}) => {
  await page.setViewportSize({ width: 390, height: 844 });
  await page.goto('/');
  await write(page, worry);
  await ask(page).click();
  await join(page);

  await expect(page.getByText('Your question is saved. Tell the vet who it is about')).toBeVisible();
  await page.getByLabel('Name', { exact: true }).fill('Momo');
  await page.getByLabel('Kind of animal').selectOption('Cat');
  await page.getByRole('combobox', { name: 'Breed' }).fill('maine');
  await page.getByRole('option', { name: 'Maine Coon' }).click();
  await page.getByRole('button', { name: 'Save and continue' }).click();

  // The error disappears when the next try succeeds.
  const banner = page.locator('#errormanager').getByRole('alert');
  world.answer({ call: 'POST /api/forum/questions', status: 503, times: 1 });
  await page.getByRole('button', { name: 'Ask now for $5' }).click();
  await expect(banner).toContainText('try again');
  await page.getByRole('button', { name: 'Ask now for $5' }).click();
  await expect(page.getByRole('heading', { name: 'How would you like to pay?' })).toBeVisible();
  await expect(banner).toBeHidden();
  await typeCard(page);
  await page.getByRole('button', { name: 'Pay $5.00' }).dblclick();
  await expect(page.getByRole('heading', { name: 'Your question is on its way' })).toBeVisible();
  expect(world.payments.charges).toEqual([expect.objectContaining({ amount: 5, by: 'card' })]);
  const momo = world.pets.list.at(-1)!;
  expect(momo).toMatchObject({ name: 'Momo', type: 1, breed: 22 });
  expect(world.questions.list.at(-1)!.pet).toBe(momo.id);

  await page.goto('/profile/');
  await page.getByRole('link', { name: 'My questions' }).click();
  await page.getByRole('link', { name: worry }).click();
  await expect(page.getByRole('heading', { level: 1, name: worry })).toBeVisible();
});

test('a question and its photo are kept while a visitor registers, and are sent only once', async ({
  page,
  world,
}) => {
  const momo = { id: 77, name: 'Momo', pet_type: { name: 'Cat' }, breed: null, gender: 1 };
  const rex = { ...momo, id: 78, name: 'Rex', pet_type: { name: 'Dog' } };
  world.answer({ call: 'GET /api/pets', status: 200, body: { data: [momo, rex] } });
  await page.goto('/');
  await write(page, worry);
  await attachPhoto(page);
  await ask(page).click();

  await expect(page.getByText('Your question is saved.')).toBeVisible();
  await join(page);

  await expect(page).toHaveURL('/pet/choose/');
  await page.goBack();
  await expect(box(page)).toHaveValue(worry);
  await page.goForward();
  await page.getByRole('button', { name: 'Continue', exact: true }).click();
  await expect(page.getByRole('alert')).toHaveText('You must select a pet');
  await page.getByRole('checkbox', { name: 'Momo' }).click();
  await page.getByRole('button', { name: 'Continue', exact: true }).click();
  await page.getByRole('button', { name: 'Ask now for $5' }).click();

  await expect.poll(() => photos(world).length).toBe(1);
  expect(saved(world).map(({ body }) => body)).toEqual([
    expect.objectContaining({ question: worry, specialty: '6', pet: '77', plan: 'question', priority: '2' }),
  ]);
  const [question] = world.questions.list.slice(-1);
  expect(question!.photos).toHaveLength(1);
  const sent = await world.uploads.find(question!.photos[0]!.picture)!.arrayBuffer();
  expect(Buffer.from(sent).equals(readFileSync(photo))).toBe(true);

  // The first question isn't paid yet. A second question, which is about another pet, must not replace it.
  await expect(page).toHaveURL(/question\/payment/);
  await page.goto('/question/?id=206');
  await page.getByRole('textbox', { name: 'Type your question here' }).fill('May he eat tomatoes?');
  await page
    .getByRole('region', { name: 'Raz i Zoz' })
    .getByRole('button', { name: 'Get your answer' })
    .click();
  await page.getByRole('checkbox', { name: 'Rex' }).click();
  await page.getByRole('button', { name: 'Continue', exact: true }).click();
  await page.getByRole('button', { name: 'Ask now for $5' }).click();
  await expect
    .poll(() => world.questions.list.at(-1))
    .toMatchObject({ question: 'May he eat tomatoes?', pet: rex.id });
  expect(question).toMatchObject({ question: worry, pet: momo.id });
});

test('a photo that failed to upload stays in the form, and is sent with the next try', async ({
  page,
  world,
}) => {
  await signIn(page, world, people.reviewer);
  const meta = { errors: { image: 'This photo is damaged.' } };
  world.answer({ call: 'POST /images', status: 400, body: { meta }, times: 1 });
  await page.goto('/');
  await write(page, worry);
  await attachPhoto(page);
  await ask(page).click();

  await expect(page).toHaveURL('/question/new/');
  await expect(page.getByRole('alert')).toHaveText('This photo is damaged.');
  await expect(box(page, 'Ask an expert')).toHaveValue(worry);
  await expect(page.getByRole('button', { name: 'Remove this photo' })).toBeVisible();
  await ask(page).click();
  await expect.poll(() => world.questions.list.at(-1)!.publishedAt).toBeTruthy();
  expect(saved(world)).toHaveLength(1);
  expect(world.questions.list.at(-1)!.photos).toHaveLength(1);

  // Going back doesn't offer to send the question a second time, and another question starts with an empty form.
  await expect(page).toHaveURL(/question\/sent/);
  await page.goBack();
  await expect(box(page, 'Ask an expert')).toHaveValue('');
  await expect(page.getByRole('button', { name: 'Remove this photo' })).toBeHidden();
  await page.getByRole('banner').getByRole('link', { name: 'Brindlo Logomark' }).click();
  await expect(page.getByRole('button', { name: 'Remove this photo' })).toBeHidden();
  await expect(box(page)).toHaveValue('');
  await page.reload();
  await expect(page.getByRole('combobox', { name: 'Category' }).getByRole('option')).not.toHaveCount(3);
  await expect(box(page)).toHaveValue('');
});

test('when no free questions are left, the text and the photo stay for the next try', async ({
  page,
  world,
}) => {
  await signIn(page, world, people.reviewer);
  world.questions.freeADay = 0;
  world.pets.add({ id: 88, owner: people.reviewer.id, name: 'Rex', type: 2 });
  await page.goto('/question/new/');
  await write(page, worry, 'Ask an expert');
  await attachPhoto(page);
  await ask(page).click();
  await page
    .getByRole('dialog', { name: 'That’s all for today' })
    .getByRole('button', { name: 'See my options' })
    .click();
  await expect(page).toHaveURL('/pet/choose/');
  await page.goBack();
  await expect(box(page, 'Ask an expert')).toHaveValue(worry);
  await page.goForward();

  await page.getByRole('checkbox', { name: 'Rex' }).click();
  world.questions.freeADay = 1;
  await page.getByRole('button', { name: 'Continue', exact: true }).click();
  await expect(box(page, 'Ask an expert')).toHaveValue(worry);
  await page.getByRole('combobox', { name: 'Ask an expert' }).selectOption('Not sure');
  await ask(page).click();
  await expect.poll(() => world.questions.list.at(-1)!.publishedAt).toBeTruthy();
  expect(world.questions.list.slice(-2).map((question) => question.photos.length)).toEqual([1, 1]);
});

test('after a question became a paid consultation, the next question starts with an empty form', async ({
  page,
  world,
}) => {
  await signIn(page, world);
  await page.goto('/question/new/');
  await write(page, worry, 'Ask an expert');
  await attachPhoto(page);
  await ask(page).click();
  await page.getByRole('checkbox', { name: 'Biscuit' }).click();
  await page.getByRole('button', { name: 'Continue', exact: true }).click();
  const consult = async () => {
    await page.getByRole('button', { name: /^Chat now/ }).click();
    await expect(page.getByLabel('Message')).toHaveValue(worry);
    await expect(page.getByRole('button', { name: 'Remove this photo' })).toBeVisible();
    await page.getByLabel('Subject').fill('Momo limps');
    await page.getByRole('button', { name: 'Continue' }).click();
    await expect(page).toHaveURL(/payment/);
  };
  await consult();
  // The owner goes back and chooses a public question instead. The form still contains the text and the photo.
  await page.goBack();
  await page.getByRole('button', { name: /^Ask now/ }).click();
  await expect(box(page, 'Ask an expert')).toHaveValue(worry);
  await expect(page.getByRole('button', { name: 'Remove this photo' })).toBeVisible();
  await page.goBack();
  await consult();
  await typeCard(page);
  await page.getByRole('button', { name: /^Pay/ }).click();
  await expect(page).toHaveURL(/\/consultation\/\?id=/);

  await page.evaluate(() => void app.navigate('/pet/choose/'));
  await page.getByRole('checkbox', { name: 'Olive' }).click();
  await page.getByRole('button', { name: 'Continue', exact: true }).click();
  await page.getByRole('button', { name: /^Ask now/ }).click();
  await expect(box(page, 'Ask an expert')).toHaveValue('');
  await expect(page.getByRole('button', { name: 'Remove this photo' })).toBeHidden();
  expect(saved(world)).toHaveLength(0);
});

test('an owner goes back from the payment of a consultation to add and remove a photo, and then asks the same about another pet', async ({
  page,
  world,
}) => {
  await signIn(page, world);
  const consult = async (pet: string) => {
    await ask(page).click();
    await page.getByRole('checkbox', { name: pet }).click();
    await page.getByRole('button', { name: 'Continue', exact: true }).click();
    await page.getByRole('button', { name: /^Chat now/ }).click();
    await expect(page.getByLabel('Message')).toHaveValue(worry);
  };
  const pay = async () => {
    await page.getByLabel('Subject').fill('Not eating');
    await page.getByRole('button', { name: 'Continue' }).click();
    await expect(page).toHaveURL(/payment/);
  };
  await page.goto('/question/new/');
  await write(page, worry, 'Ask an expert');
  await consult('Biscuit');
  await pay();
  const returnToQuestion = async () => {
    for (const address of [/options/, /choose/, /question/]) {
      await page.goBack();
      await expect(page).toHaveURL(address);
    }
  };
  const remove = page.getByRole('button', { name: 'Remove this photo' });
  await returnToQuestion();
  await attachPhoto(page);
  await consult('Biscuit');
  await expect(remove).toBeVisible();
  await pay();
  await returnToQuestion();
  await remove.click();
  await consult('Biscuit');
  await expect(remove).toBeHidden();
  await pay();
  await typeCard(page);
  await page.getByRole('button', { name: /^Pay/ }).click();
  await page.getByRole('button', { name: 'Tap anywhere to begin' }).click();
  const count = world.consultations.list.length;

  await page.evaluate(() => void app.navigate('/question/new/'));
  await write(page, worry, 'Ask an expert');
  await consult('Olive');
  await pay();
  expect(world.consultations.list).toHaveLength(count + 1);
});

test('an insured owner adds a lost photo again, and corrects the text after a failed request', async ({
  page,
  world,
}) => {
  world.accounts.ofEmail(people.emma.email)!.has_hollenby_insurance = true;
  await signIn(page, world);
  await page.goto('/question/new/');
  await write(page, worry, 'Ask an expert');
  await attachPhoto(page);
  await ask(page).click();
  await page.getByRole('checkbox', { name: 'Biscuit' }).click();
  await page.getByRole('button', { name: 'Continue', exact: true }).click();
  await expect(page).toHaveURL(/options/);
  await page.reload();
  await page.getByRole('button', { name: /^Ask now/ }).click();
  await expect(page.getByRole('alert')).toContainText('Your photo was lost');
  await expect(box(page, 'Ask an expert')).toHaveValue(worry);
  expect(saved(world)).toHaveLength(0);

  await attachPhoto(page);
  world.answer({ call: 'GET /pay', status: 503, times: 1 });
  await ask(page).click();
  await expect(page.getByRole('alert')).toContainText('try again');
  await box(page, 'Ask an expert').fill('Momo limps since Tuesday');
  await ask(page).click();
  await expect(page).toHaveURL(/question\/sent/);
  expect(saved(world)).toHaveLength(1);
  expect(world.questions.list.at(-1)).toMatchObject({
    question: 'Momo limps since Tuesday',
    publishedAt: expect.any(Number),
    photos: [expect.anything()],
  });
});

test('a member pays for a question when the free questions of the day are used up', async ({
  page,
  world,
}) => {
  world.accounts.ofEmail(people.emma.email)!.has_membership = true;
  world.questions.freeADay = 0;
  await signIn(page, world);
  await page.goto('/question/new/');
  await write(page, worry, 'Ask an expert');
  const choose = async () => {
    await page.getByRole('checkbox', { name: 'Biscuit' }).click();
    await page.getByRole('button', { name: 'Continue', exact: true }).click();
    await page.getByRole('button', { name: /^Ask now/ }).click();
  };
  await ask(page).click();
  await choose();
  await page.getByRole('button', { name: 'See my options' }).click();
  await choose();
  await expect(box(page, 'Ask an expert')).toHaveValue(worry);
  await page.reload();
  await expect(box(page, 'Ask an expert')).toHaveValue(worry);
  await write(page, worry, 'Ask an expert');
  await ask(page).click();
  await typeCard(page);
  await page.getByRole('button', { name: /^Pay/ }).click();
  await expect(page).toHaveURL(/question\/sent/);
  expect(world.questions.list.at(-1)!.publishedAt).toBeTruthy();
  // Going back doesn't offer to pay for the same question a second time.
  await page.goBack();
  await expect(box(page, 'Ask an expert')).toHaveValue('');
});

for (const [outcome, freeADay, news] of [
  ['published', 1, 'Your question is on its way'],
  ['refused', 0, 'You have asked all your free questions of the day'],
] as const) {
  test(`an owner who leaves while a question is sent sees on the next page that it was ${outcome}`, async ({
    page,
    world,
  }) => {
    world.questions.freeADay = freeADay;
    await signIn(page, world, people.reviewer);
    await page.goto('/question/new/');
    await write(page, worry, 'Ask an expert');
    world.answer({ call: 'PUT /publish', delay: 1000 });
    const publishing = page.waitForRequest(/publish/);
    await ask(page).click();
    await publishing;
    await page.evaluate(() => void app.navigate('/faqs/'));
    await expect(page.locator('#errormanager')).toContainText(news);
    await expect(page.getByRole('dialog')).toBeHidden();
    await expect(page).toHaveURL('/faqs/');
  });
}

test('a question that has similar ones waits, and is published with a click on the reminder', async ({
  page,
  world,
}) => {
  await signIn(page, world, people.reviewer);
  await page.goto('/question/new/');
  await write(page, 'My puppy eats his stool, is it dangerous?', 'Ask an expert');
  await ask(page).click();
  await expect(page).toHaveURL('/similar-questions/');
  expect(world.questions.list.at(-1)!.publishedAt).toBeNull();

  await page.goto('/no-such-page/');
  await expect(page.getByText("Your question isn't published yet")).toBeVisible();
  await page.evaluate(() => void app.navigate('/about/'));
  await expect(page).toHaveURL('/about/');
  await page.getByRole('button', { name: "Your question isn't published yet" }).click();
  await expect(page).toHaveURL(/question\/sent/);
  expect(world.questions.list.at(-1)!.publishedAt).toBeTruthy();
  await page.evaluate(() => history.go(-2));
  await expect(page).toHaveURL('/no-such-page/');
  await expect(page.getByText("Your question isn't published yet")).toBeHidden();
  await page.goto('/no-such-page/');
  await expect(page.getByRole('heading', { name: "We can't find this page" })).toBeVisible();
  await expect(page.getByText("Your question isn't published yet")).toBeHidden();
});

test('the form shows what is missing, and keeps the typed text', async ({ page }) => {
  await page.goto('/');
  await box(page).fill('Hm');
  await ask(page).click();
  await expect(page.getByText('Your question must be at least 3 characters long')).toBeVisible();
  await expect(page.getByText('You must select a category')).toBeVisible();
  await expect(box(page)).toHaveValue('Hm');
  expect(await page.evaluate(() => sessionStorage.getItem('pendingQuestion'))).toBeNull();
});

test('a visitor can ask a question before the categories have loaded', async ({ page, world }) => {
  world.answer({ call: 'GET /api/specialties', delay: 25_000 });
  await page.goto('/');
  await box(page).fill(worry);
  await page.getByRole('combobox', { name: 'Category' }).selectOption('Not sure');
  await ask(page).click();
  await expect(page.getByText('Your question is saved.')).toBeVisible();
});

test('a question from the not-found page appears unchanged in the question form', async ({ page }) => {
  await page.goto('/no-such-page/');
  await page.getByRole('textbox', { name: 'Worried about your pet?' }).fill(worry);
  await page.getByRole('button', { name: 'Get your answer' }).click();
  await expect(box(page, 'Ask an expert')).toHaveValue(worry);
});

test('when the link of a partner has expired, the text and the photo stay in the form', async ({
  page,
  world,
}) => {
  await page.goto('/question/new/?utm_source=covenda&message=..%2F..%2Fme');
  await write(page, worry, 'Ask an expert');
  await attachPhoto(page);
  await ask(page).click();
  await expect(page.getByRole('alert')).toContainText('This link has expired.');
  await expect(page).toHaveURL('/question/new');
  await expect(box(page, 'Ask an expert')).toHaveValue(worry);
  await expect(page.getByRole('button', { name: 'Remove this photo' })).toBeVisible();
  expect(world.calls('GET /validate')[0]!.path).toContain('/message/..%2F..%2Fme/validate');
});

test('a visitor reads about the experts, and searches for questions of others', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Food' }).click();
  await expect(page.getByRole('link', { name: 'Can my guinea pig eat tomatoes?' })).toBeVisible();
  await expect(page.getByRole('link', { name: /chocolate/ })).toBeHidden();

  await page.getByRole('button', { name: 'Hannah Lindqvist' }).click();
  const story = page.locator('.bio');
  await expect(story).toContainText('the odd hedgehog');
  await page.getByRole('button', { name: 'George Whitfield' }).click();
  await expect(story).toContainText('a cat of nineteen');

  const search = page.getByRole('searchbox', { name: 'Looking for something else?' });
  await search.fill('cats & dogs = 100%');
  await search.press('Enter');
  await expect(page).toHaveURL(/\/search\//);
  expect(new URL(page.url()).searchParams.get('query')).toBe('cats & dogs = 100%');
});

phoneTest('in the phone app, a photo is sent only once with its question', async ({ page, phone, world }) => {
  await signIn(page, world);
  phone.choosePhoto(photo);
  await phone.open('question/new/');
  await write(page, worry, 'Ask an expert');
  await page.getByRole('button', { name: 'Add a photo' }).tap();
  await page.getByLabel('Choose a photo').locator('..').tap();
  await expect(page.getByRole('button', { name: 'Remove this photo' })).toBeVisible();
  await ask(page).tap();
  await page.getByRole('checkbox', { name: 'Biscuit' }).tap();
  await page.getByRole('button', { name: 'Continue', exact: true }).tap();
  await page.getByRole('button', { name: 'Ask now for $5' }).tap();
  await expect.poll(() => world.questions.list.at(-1)!.photos.length).toBe(1);
  expect(photos(world)).toHaveLength(1);
});

test('an owner logs in after typing a question, and goes on with it', async ({ page, world }) => {
  await page.goto('/');
  await write(page, worry);
  await ask(page).click();
  await page
    .getByRole('main')
    .or(page.locator('#page-container'))
    .getByRole('link', { name: 'Log in' })
    .click();
  await page.getByLabel('Email user login').fill(people.emma.email);
  await page.getByLabel('Password user login').fill(people.emma.password);
  await page.getByRole('button', { name: 'Log in', exact: true }).click();
  // The owner chooses a pet, but then goes back and skips this step.
  await page.getByRole('checkbox', { name: 'Biscuit' }).click();
  await page.getByRole('button', { name: 'Continue', exact: true }).click();
  await expect(page).toHaveURL(/options/);
  await page.goBack();
  await page.getByRole('button', { name: 'Skip this step' }).click();
  await page.getByRole('button', { name: 'Yes' }).click();
  await page.getByRole('button', { name: 'Ask now for $5' }).click();
  await expect.poll(() => saved(world)[0]?.body).toMatchObject({ question: worry, pet: '' });
});

test('an owner corrects a question while it is being sent, and pays for the corrected text', async ({
  page,
  world,
}) => {
  await signIn(page, world);
  await page.goto('/question/new/');
  await write(page, 'His right ear bleeds', 'Ask an expert');
  await ask(page).click();
  await page.getByRole('checkbox', { name: 'Biscuit' }).click();
  await page.getByRole('button', { name: 'Continue', exact: true }).click();
  world.answer({ call: 'POST /api/forum/questions', delay: 2000, times: 1 });
  await page.getByRole('button', { name: 'Ask now for $5' }).click();
  await page.goBack();
  await page.goBack();
  await box(page, 'Ask an expert').fill('His left ear bleeds');
  await ask(page).click();
  await typeCard(page);
  await page.getByRole('button', { name: 'Pay $5.00' }).click();
  await expect(page).toHaveURL(/question\/sent/);
  expect(world.questions.list.find(({ isPaid }) => isPaid)).toMatchObject({
    question: 'His left ear bleeds',
  });
});
