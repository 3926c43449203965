import type { Page } from '@playwright/test';
import type { Choice } from '../../services/commerce/cart/state.ts';
import type { World } from '../../services/world.ts';

/** Puts products into the customer's cart before the page loads, as if at an earlier visit. */
export async function fillCart(page: Page, world: World, ...choices: Choice[]) {
  const cart = world.shop.fill(...choices);
  await page.addInitScript((record) => {
    if (window !== top || sessionStorage.getItem('hasShopped')) return;
    localStorage.setItem('cart', record);
    sessionStorage.setItem('hasShopped', 'true');
  }, JSON.stringify(cart));
  return cart;
}

/** Fills in an address form from a text such as "Emma Carter, 5 Lake Rd, Chicago, Indiana, 60600". */
export async function fillAddress(page: Page, address: string): Promise<void> {
  const [name, street, city, state, zip] = address.split(', ') as [string, string, string, string, string];
  const [first, last] = name.split(' ') as [string, string];
  await page.getByLabel('First name').fill(first);
  await page.getByLabel('Last name').fill(last);
  await page.getByLabel('Address 1').fill(street);
  await page.getByLabel('City').fill(city);
  await page.getByRole('combobox', { name: 'State' }).selectOption(state);
  await page.getByLabel('Zip').fill(zip);
}
