import { expect, test } from './support/app';
import { enterCard } from './support/cards';
import { fillAddress } from './support/shop';
import { people, signIn } from './support/signIn';

test('an owner adds, changes and removes addresses, and chooses another default address', async ({
  page,
  world,
}) => {
  await signIn(page, world);
  await page.goto('/profile/');
  await page.getByRole('link', { name: /^Addresses/ }).click();
  await expect(page.getByRole('radio', { name: 'Emma Carter' })).toBeChecked();
  await expect(page.getByText('1820 Juniper Lane - Apt 4, 97201, Portland, OR')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Payment Method' })).toBeHidden();

  await page.getByRole('link', { name: 'Add new address' }).click();
  await fillAddress(page, 'Hannah <b>Carter</b>, 9 Pine St, Bend, Oregon, 977');
  await page.getByRole('button', { name: 'Save address' }).click();
  const dialog = page.getByRole('dialog', { name: 'Please select the right address' });
  await expect(page.getByText('Please enter a valid zip code.')).toBeVisible();
  await page.getByLabel('Zip').fill('97701');
  await page.getByRole('button', { name: 'Save address' }).click();
  await dialog.getByLabel('9 Pine Street').check();
  await dialog.getByRole('button', { name: 'Save selection' }).click();
  await expect(page.locator('[aria-live]').getByText('Your address is saved.')).toBeVisible();
  const hannah = page.getByRole('listitem').filter({ hasText: 'Hannah <b>Carter</b>' });
  await expect(hannah).toContainText('9 Pine Street, 97701, Bend, OR');

  await hannah.getByRole('link', { name: 'Edit' }).click();
  await expect(page.getByLabel('City')).toHaveValue('Bend');
  await page.getByLabel('Address 1').fill('10 Pine St');
  await page.getByRole('button', { name: 'Save changes' }).click();
  await expect(hannah).toContainText('10 Pine St, 97701');

  // Outside the United States, the state is a text field. It is empty after a change of the country.
  await hannah.getByRole('link', { name: 'Edit' }).click();
  await page.getByLabel('Country').selectOption('Canada');
  await expect(page.getByRole('textbox', { name: 'State' })).toHaveValue('');
  await page.goBack();
  await page.getByRole('link', { name: 'Add new address' }).click();
  await page.getByLabel('First name').fill('Olive');
  await page.getByLabel('Last name').fill('Hart');
  await page.getByLabel('Address 1').fill('10 Park Lane');
  await page.getByLabel('Country').selectOption('United Kingdom');
  await page.getByLabel('City').fill('London');
  await page.getByRole('textbox', { name: 'State' }).fill('Greater London');
  await page.getByLabel('Zip').fill('SW1A 2AA');
  await page.getByRole('button', { name: 'Save address' }).click();
  await expect(page.getByText('10 Park Lane, SW1A 2AA, London')).toBeVisible();
  await page.getByRole('button', { name: 'Remove the address of Olive' }).click();
  await page.getByRole('button', { name: 'Yes' }).click();
  await expect(page.getByText('10 Park Lane')).toHaveCount(0);

  world.answer({ call: 'PUT /default', status: 400, times: 1 });
  await hannah.getByRole('radio').click();
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(page.getByRole('radio', { name: 'Emma Carter' })).toBeChecked();
  await hannah.getByRole('radio').check();
  await expect(page.getByText('This is your default shipping address now.')).toBeVisible();
  expect(world.addresses.of(people.emma.id).map((address) => address.default_address_shipping)).toEqual([
    false,
    false,
    true,
  ]);

  world.answer({ call: 'DELETE /api/addresses', status: 500, times: 1 });
  const remove = page.getByRole('button', { name: 'Remove the address' }).first();
  await remove.click();
  await page.getByRole('button', { name: 'Yes' }).click();
  await expect(page.getByText('Unable to Remove Address')).toBeVisible();
  for (const left of [2, 1, 0]) {
    await remove.click();
    await page.getByRole('button', { name: 'Yes' }).click();
    await expect(page.getByRole('radio')).toHaveCount(left);
  }
  await expect(page.getByRole('link', { name: 'Add address' })).toBeVisible();
});

test('on a site with a shop, an owner loads the saved cards after an error, and adds a new one', async ({
  page,
  world,
  services,
}) => {
  services.settings = { SHOP: 'true' };
  world.answer({ call: 'GET /payment/wallet', status: 503, times: 1 });
  await signIn(page, world);
  await page.goto('/profile/shipping-billing/');
  await page.getByRole('alert').getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByRole('radio', { name: 'Groceries' })).toBeChecked();
  world.answer({
    call: 'PATCH /payment/wallet',
    status: 400,
    body: { detail: 'This card has expired.' },
    times: 1,
  });
  await page.getByRole('radio', { name: 'Mastercard' }).click();
  await expect(page.getByRole('alert')).toHaveText('This card has expired.');
  await expect(page.getByRole('radio', { name: 'Groceries' })).toBeChecked();

  await page.getByRole('link', { name: 'Add new credit card' }).click();
  await enterCard(page, '4242 4242 4242 4242', 'Holidays');
  await expect(page.getByRole('radio', { name: 'Holidays' })).toBeVisible();
});
