import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { expect, test } from './support/app';
import { test as phoneTest } from './support/phone';
import { people, signIn } from './support/signIn';

const photo = 'public/images/thumb.png';

const field = (page: Page, name: string) => page.getByLabel(name, { exact: true });

const addPhoto = (page: Page) =>
  page.getByLabel('Add a photo').setInputFiles({
    name: 'MOMO.PNG',
    mimeType: 'image/png',
    buffer: readFileSync(photo),
  });

async function describe(page: Page, name: string): Promise<void> {
  await field(page, 'Name').fill(name);
  await field(page, 'Kind of animal').selectOption('Cat');
  await page.getByRole('combobox', { name: 'Breed' }).fill('maine');
  await page.getByRole('option', { name: 'Maine Coon' }).click();
}

test('an owner skips the form for a pet and goes on with the question', async ({ page, world }) => {
  await signIn(page, world, people.daniel);
  await page.goto('/pet/new/?flow=question');
  await page.getByRole('button', { name: 'Skip this step' }).click();
  await page.getByRole('button', { name: 'No', exact: true }).click();
  await expect(page.getByRole('heading', { name: /Ready to create/ })).toBeVisible();
  await page.getByRole('button', { name: 'Skip this step' }).click();
  await page.getByRole('button', { name: 'Yes' }).click();
  await expect(page).toHaveURL(/ask-an-expert\/options/);
  expect(world.calls('POST /api/pets')).toHaveLength(0);
});

test('a new pet is created only once, although its picture fails to upload at first', async ({
  page,
  world,
}) => {
  await signIn(page, world, people.daniel);
  await page.goto('/pet/new/?full=true');
  await addPhoto(page);
  await describe(page, 'Momo');
  await field(page, 'Year').fill('2099');
  await page.getByRole('button', { name: 'Create profile' }).click();
  await expect(page.getByText('This day is still to come.')).toBeVisible();
  await field(page, 'Year').fill('2019');
  await field(page, 'Insurance policy number').fill('CV-77');

  world.answer({ call: 'POST /avatar', status: 500, times: 1 });
  await page.getByRole('button', { name: 'Create profile' }).click();
  await expect(page.getByText('Something wrong occurred with the profile avatar!')).toBeVisible();
  await page.reload();
  await expect(field(page, 'Name')).toHaveValue('Momo');
  await addPhoto(page);
  await page.getByRole('button', { name: 'Create profile' }).click();
  await expect(page.getByRole('dialog', { name: "You're in for a treat." })).toBeVisible();
  const pets = world.pets.ofOwner(people.daniel.id);
  expect(pets).toHaveLength(1);
  expect(pets[0]).toMatchObject({ birthday: '2019-01-01', insurance: 41, picture: expect.any(Number) });
});

test('after a reload, another new pet does not replace the one whose picture failed to upload', async ({
  page,
  world,
}) => {
  await signIn(page, world, people.daniel);
  await page.goto('/pet/new/?full=true');
  await addPhoto(page);
  await describe(page, 'Momo');
  world.answer({ call: 'POST /avatar', status: 500, times: 1 });
  await page.getByRole('button', { name: 'Create profile' }).click();
  await expect(page.getByText('Something wrong occurred with the profile avatar!')).toBeVisible();
  await page.reload();
  await expect(field(page, 'Name')).toHaveValue('Momo');
  await field(page, 'Name').fill('Rex');
  await page.getByRole('button', { name: 'Create profile' }).click();
  await expect(page).toHaveURL(/pet\/profile/);
  expect(world.pets.ofOwner(people.daniel.id).map(({ name }) => name)).toEqual(['Momo', 'Rex']);
});

test('going back skips the form of a new pet, so the next new pet does not change the first one', async ({
  page,
  world,
}) => {
  await signIn(page, world, people.daniel);
  await page.goto('/profile/');
  await expect(page.getByRole('heading', { level: 1 })).toBeVisible();
  for (const name of ['Momo', 'Rex']) {
    await page.evaluate(() => void app.navigate('/pet/new/?full=true'));
    await describe(page, name);
    await page.getByRole('button', { name: 'Create profile' }).click();
    await expect(page).toHaveURL(/pet\/profile/);
    await page.goBack();
    await expect(page).toHaveURL('/profile/');
    await expect(page.getByRole('region', { name: 'My pets' }).getByRole('link', { name })).toBeVisible();
  }
  expect(world.pets.ofOwner(people.daniel.id).map(({ name }) => name)).toEqual(['Momo', 'Rex']);
});

test('an owner who goes back while a new pet is being saved can use the next page', async ({
  page,
  world,
}) => {
  await signIn(page, world, people.daniel);
  await page.goto('/profile/');
  await expect(page.getByRole('heading', { level: 1 })).toBeVisible();
  await page.evaluate(() => void app.navigate('/pet/new/?full=true'));
  await field(page, 'Name').fill('Norbert');
  await field(page, 'Kind of animal').selectOption('Reptile');
  await page.getByLabel('Add a photo').setInputFiles(photo);

  let answer = () => {};
  const isBack = new Promise<void>((resolve) => {
    answer = resolve;
  });
  await page.route('**/api/pets.json*', async (route) => {
    if (route.request().method() === 'POST') await isBack;
    await route.continue();
  });
  await page.getByRole('button', { name: 'Create profile' }).click();
  await page.goBack();
  await expect(page).toHaveURL('/profile/');
  answer();
  await expect.poll(() => world.pets.ofOwner(people.daniel.id)[0]?.picture).toBeTruthy();
  await page
    .getByRole('main')
    .getByRole('link', { name: /settings/i })
    .first()
    .click();
  await expect(page).toHaveURL('/settings/');
});

test('an owner types the breed when the kind of animal has no list of breeds', async ({ page, world }) => {
  await signIn(page, world, people.daniel);
  await page.goto('/pet/new');
  await field(page, 'Kind of animal').selectOption('Reptile');
  await page.getByRole('textbox', { name: 'Breed' }).fill('Bearded dragon');
  await page.getByRole('button', { name: 'Save and continue' }).click();
  await expect(page.getByText("Please enter your pet's name.")).toBeVisible();
  await field(page, 'Name').fill('Norbert');
  await page.getByRole('button', { name: 'Save and continue' }).click();
  await expect(page).toHaveURL('/what-to-do-next/');
  expect(world.pets.list.at(-1)).toMatchObject({ name: 'Norbert', custom_breed: 'Bearded dragon' });
});

test('an owner changes the data of a pet and its picture', async ({ page, world }) => {
  Object.assign(world.pets.find(301)!, { insurance: 41, insurance_policy_number: 'CV-1' });
  await signIn(page, world);
  await page.goto('/profile/');
  await expect(page.getByRole('heading', { name: 'Emma Carter' })).toBeVisible();
  await page.evaluate(() => app.navigate('/pet/profile/edit/?id=301'));
  await expect(page.getByRole('combobox', { name: 'Breed' })).toHaveValue('Beagle');
  await expect(field(page, 'Month')).toHaveValue('05');
  await expect(field(page, 'Day')).toHaveValue('14');
  await expect(field(page, 'Insurance policy number')).toHaveValue('CV-1');

  await field(page, 'Weight').fill('heavy');
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText('Please enter the weight as a number.')).toBeVisible();
  await field(page, 'Weight').fill('26');
  await field(page, 'Insurance policy number').fill('2-CV');
  await field(page, 'Neutered or spayed').selectOption('Not sure');
  const picture = page.locator('.e-change-profile-picture img:visible');
  const before = await picture.getAttribute('src');
  await page.getByLabel('Change the picture').setInputFiles(photo);
  await expect(picture).not.toHaveAttribute('src', before!);
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page).toHaveURL('/profile/');
  const changes = { weight: 26, neutered: null, insurance_policy_number: '2-CV' };
  expect(world.pets.find(301)).toMatchObject({ ...changes, breed: 12, insurance: 41 });
});

test('an owner deletes a pet after a first try was refused', async ({ page, world }) => {
  await signIn(page, world);
  await page.goto('/pet/profile/edit/?id=302');
  await page.getByRole('button', { name: 'Delete this pet' }).click();
  world.answer({
    call: 'DELETE /api/pets',
    status: 400,
    body: { meta: { message: 'Olive has an open appointment.' } },
    times: 1,
  });
  await page.getByRole('button', { name: 'Yes' }).click();
  await expect(page.getByText('Olive has an open appointment.')).toBeVisible();
  await page.getByRole('button', { name: 'Delete this pet' }).click();
  await page.getByRole('button', { name: 'Yes' }).click();
  await expect(page.getByText('The pet was deleted.')).toBeVisible();
  const pets = page.getByRole('region', { name: 'My pets' });
  await expect(pets.getByRole('link')).toHaveText([/Add a pet/, /Biscuit/]);
});

test('an unknown pet is not found', async ({ page, world }) => {
  await signIn(page, world, people.daniel);
  await page.goto('/pet/profile/edit/?id=9999');
  await expect(page.getByRole('heading', { name: "We can't find this page" })).toBeVisible();
});

phoneTest('in the phone app, an owner adds a photo to a new pet', async ({ page, phone, world }) => {
  await signIn(page, world, people.daniel);
  phone.choosePhoto(photo);
  await phone.open('pet/new/?full=true');
  await page.getByText('Add a photo').tap();
  await expect(page.locator('.e-change-profile-picture img')).toHaveAttribute('src', /^data:image/);
  await describe(page, 'Momo');
  await page.getByRole('button', { name: 'Create profile' }).tap();
  await expect.poll(() => world.pets.ofOwner(people.daniel.id)[0]?.picture).toBeTruthy();
  const sent = await world.uploads.find(world.pets.ofOwner(people.daniel.id)[0]!.picture!)!.arrayBuffer();
  expect(Buffer.from(sent).equals(readFileSync(photo))).toBe(true);
});
