import type { Page } from '@playwright/test';

/** A card that the card-payment service accepts. */
export const goodCard = '5550 1234 5678 9010';

/** Fills in the card fields on the payment page of a question, a call or a consultation. */
export async function typeCard(page: Page, number = goodCard): Promise<void> {
  await page.getByLabel('Card number').fill(number);
  await page.getByLabel('Name on the card').fill('Emma Carter');
  await page.getByLabel('Month').fill('11');
  await page.getByLabel('Year').fill('2040');
  await page.getByLabel('Security code').fill('123');
}

/** The card form of the shop. It belongs to the e-commerce service, and the app shows it in a frame. */
export const cardPage = (page: Page) => page.frameLocator('[title="Card details"]');

/** Fills in the card form of the shop and saves the card. `name` is the card's nickname. */
export async function enterCard(page: Page, number: string, name = ''): Promise<void> {
  const fields = cardPage(page);
  await fields.getByLabel('Card number').fill(number);
  await fields.getByLabel('Expires').fill('12/30');
  await fields.getByLabel('Security code').fill('123');
  await fields.getByLabel(/^Name this card/).fill(name);
  await fields.getByRole('button', { name: 'Save card' }).click();
}
