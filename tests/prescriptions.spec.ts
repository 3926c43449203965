import type { Page } from '@playwright/test';
import type { Cart } from '../services/commerce/cart/state.ts';
import type { World } from '../services/world.ts';
import { expect, test } from './support/app';
import { signIn } from './support/signIn';

const capsules = { product_id: 33030, quantity: 1 };
const drops = { product_id: 33040, quantity: 2 };
const rope = { product_id: 31010, quantity: 1 };

test.beforeEach(async ({ services, page, world }) => {
  services.settings = { SHOP: 'true' };
  await signIn(page, world);
});

/**
 * Opens the prescription step of the checkout. Emma's cart contains these products, and she has already chosen the
 * address and the payment method.
 */
async function openStep(page: Page, world: World, ...choices: Parameters<World['shop']['fill']>) {
  const cart = world.shop.fill(...choices);
  const home = {
    first_name: 'Emma',
    last_name: 'Carter',
    street1: '12 Elm Street',
    city: 'Portland',
    region_code: 'OR',
    postal_code: '97201',
    country_code: 'US',
  };
  Object.assign(world.checkouts.of(cart), {
    shipping_address: home,
    billing_address: home,
    payment_method: { CardNickname: '', CardName: 'Visa', LastFour: '4242' },
  });
  await page.addInitScript((stored) => {
    if (window === top && !localStorage.getItem('cart')) localStorage.setItem('cart', stored);
  }, JSON.stringify(cart));
  await page.goto('/shop/prescription/');
  return cart;
}

const product = (page: Page, name: string) => page.getByRole('listitem').filter({ hasText: name }).first();
const dialog = (page: Page) => page.getByRole('dialog');

const answersOf = (world: World, cart: Cart, id: number) => world.checkouts.of(cart).form[id]!.values;

async function findHannah(page: Page): Promise<void> {
  await page.getByRole('button', { name: 'Add a Vet' }).click();
  await dialog(page).getByLabel('Zip code of the clinic').fill('97209');
  await dialog(page).getByRole('button', { name: 'Search' }).click();
  await dialog(page).getByLabel('Riverside Animal Clinic').check();
  await dialog(page).getByRole('button', { name: 'Continue' }).click();
  await dialog(page).getByLabel('Dr. Lindqvist, Hannah').check();
  await dialog(page).getByRole('button', { name: 'Save' }).click();
  await expect(dialog(page)).toHaveCount(0);
}

test('a customer chooses a pet and a vet for a prescription product, and sees both in the review', async ({
  page,
  world,
}) => {
  const cart = await openStep(page, world, capsules, rope);
  const capsulesCard = product(page, 'Calm Capsules');
  await expect(capsulesCard).toBeVisible();
  await expect(page.getByRole('heading', { name: /Rope/ })).toHaveCount(0);

  await capsulesCard.getByText('Select a Pet').click();
  await capsulesCard.getByRole('button', { name: 'Olive' }).click();
  await dialog(page).getByLabel('Weight').fill('9.5');
  await dialog(page).getByPlaceholder('Such as chicken').fill('chick');
  await dialog(page).getByRole('option', { name: 'Chicken' }).click();
  // Text that was typed but not chosen from the list is saved as well.
  await dialog(page).getByPlaceholder('Such as chicken').fill('grass pollen');
  await dialog(page).getByRole('button', { name: 'Save' }).click();
  await expect(dialog(page)).toHaveCount(0);

  // While Biscuit is being saved, the customer closes the dialog and chooses Olive again.
  const choosePet = async (name: string) => {
    await capsulesCard.locator('summary').first().press('Enter');
    await capsulesCard.getByRole('button', { name }).press('Enter');
  };
  await choosePet('Biscuit');
  world.answer({ call: 'POST /api/pets', delay: 1500, times: 1 });
  const saved = page.waitForResponse(/api\/pets\/301/);
  await dialog(page).getByRole('button', { name: 'Save' }).click();
  await page.keyboard.press('Escape');
  await expect(dialog(page)).toHaveCount(0);
  await choosePet('Olive');
  await dialog(page).getByRole('button', { name: 'Close' }).press('Enter');
  await (await saved).finished();

  await capsulesCard.getByText('Select a Vet').click();
  await findHannah(page);
  await expect(capsulesCard.getByText('Lindqvist, Hannah').first()).toBeVisible();
  await page.getByRole('button', { name: 'Continue' }).click();

  await expect(page.getByText('Riverside Animal Clinic')).toBeVisible();
  await expect(page.getByRole('main').getByText('Olive')).toBeVisible();
  expect(answersOf(world, cart, 33030)).toMatchObject({
    rxmedicinepetname: 'Olive',
    rxmedicinepetgender: 'Female',
    rxmedicinepetweight: 10,
    rxmedicinepetdateofbirth: '08/02/2021',
    rxmedicinepetbreed_cat: 'DOMESTIC SHORTHAIR',
    rxmedicinepetallergic_dropdown1: 'CHICKEN',
    rxmedicinepetallergic_dropdown2: 'OTHER',
    rxmedicinepetallergic_other: 'GRASS POLLEN',
    rxmedicinepetmedications: 'No',
    rxmedicinevetname: 'Lindqvist, Hannah',
    rxmedicinevetphno: '(503) 555-0180',
  });
  // The form of the pharmacy doesn't ask whether the pet is neutered, so the saved value stays.
  expect(world.pets.find(302)?.neutered).toBe(1);
});

test('a customer adds the missing choices for one product, and keeps them after removing another one', async ({
  page,
  world,
}) => {
  world.vets.like(101, world.vets.find(2103)!);
  await openStep(page, world, capsules, drops);
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByText('Please choose the pet.')).toHaveCount(1);
  await expect(page.getByText('Please choose the vet.')).toHaveCount(1);
  expect(world.calls('PUT /checkout')).toHaveLength(0);

  const first = product(page, 'Calm Capsules');
  await first.getByText('Select a Pet').click();
  await first.getByRole('button', { name: 'Biscuit' }).click();
  await dialog(page).getByRole('button', { name: 'Close' }).click();
  await first.getByText('Select a Vet').click();
  await first.getByRole('button', { name: 'Raman, Priya' }).click();
  await page.getByRole('button', { name: /Remove .*Pain Drops/ }).click();
  await expect(page.getByRole('heading', { name: /Pain Drops/ })).toHaveCount(0);
  await expect(first.getByText('Biscuit').first()).toBeVisible();

  const refused = { rxmedicinevetphno: ['Too short.'] };
  world.answer({ call: 'PUT /checkout', status: 400, body: refused, times: 1 });
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByText('Our pharmacy needs more about your vet.')).toBeVisible();
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByText('Alberta Street Cat Clinic')).toBeVisible();
});

test('a customer adds a new pet, and a vet who is not in the list', async ({ page, world, services }) => {
  services.settings = { SHOP: 'true', RX_ADD_VET: 'true' };
  const cart = await openStep(page, world, capsules);
  await page.getByText('Select a Pet').click();
  await page.getByRole('button', { name: 'Add a Pet' }).click();
  await dialog(page).getByRole('button', { name: 'Save' }).click();
  await expect(dialog(page).getByRole('alert')).toHaveCount(5);
  await dialog(page).getByLabel('Name').fill('Pickle');
  await dialog(page).getByLabel('Type of pet').selectOption('Dog');
  await dialog(page).getByRole('combobox', { name: 'Breed' }).fill('beag');
  await dialog(page).getByRole('option', { name: 'Beagle' }).click();
  await dialog(page).getByLabel('Weight').fill('21');
  await dialog(page).getByLabel('Month').selectOption('May');
  await dialog(page).getByLabel('Year').selectOption('2015');
  await dialog(page).getByRole('button', { name: 'Save' }).click();
  await expect(dialog(page)).toHaveCount(0);

  await page.getByText('Select a Vet').click();
  await page.getByRole('button', { name: 'Add a Vet' }).click();
  await dialog(page).getByRole('button', { name: 'Can’t find your vet?' }).click();
  await dialog(page).getByLabel('First name').fill('Ann');
  await dialog(page).getByLabel('Last name').fill('Lee');
  await dialog(page).getByLabel('Phone number').fill('5035550100');
  await dialog(page).getByLabel('Clinic *').fill('Oak Clinic');
  await dialog(page).getByRole('button', { name: 'Save' }).click();
  await expect(dialog(page)).toHaveCount(0);

  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByText('Oak Clinic')).toBeVisible();
  expect(answersOf(world, cart, 33030)).toMatchObject({
    rxmedicinepetname: 'Pickle',
    rxmedicinepetdateofbirth: '05/01/2015',
    rxmedicinevetname: 'Lee, Ann',
    rxmedicinevetcliname: 'Oak Clinic',
  });
});

test('when pets and vets fail to load, a customer can add a vet and load the pets again', async ({
  page,
  world,
}) => {
  world.answer({ call: 'GET /api/', status: 500 });
  await openStep(page, world, capsules, drops);
  const product = page.getByRole('listitem').filter({ hasText: 'Larkmoor Pain Drops' });
  await product.getByText('Select a Vet').click();
  await expect(product.getByText('Your vets couldn’t be loaded.')).toBeVisible();
  await expect(product.getByRole('button', { name: 'Add a Vet' })).toBeVisible();
  await page.getByRole('button', { name: 'Remove Larkmoor Calm Capsules' }).click();
  await expect(page.getByText('Calm Capsules')).toHaveCount(0);
  await product.getByText('Select a Pet').click();
  await expect(product.getByText('The pets couldn’t be loaded.')).toBeVisible();
  world.answerNormally();
  await product.getByRole('button', { name: 'Try again' }).click();
  await expect(product.getByRole('button', { name: 'Biscuit' })).toBeVisible();
});

test('a customer without prescription products goes straight to the review', async ({ page, world }) => {
  await openStep(page, world, rope);
  await expect(page.getByRole('button', { name: 'Place order' }).first()).toBeVisible();
  await expect(page).toHaveURL(/\/shop\/review/);
});
