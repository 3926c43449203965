import type { Page } from '@playwright/test';

/** The e-commerce service's page for cards, in its frame. */
export const cardPage = (page: Page) => page.frameLocator('[title="Card details"]');

export async function enterCard(page: Page, number: string, name = ''): Promise<void> {
  const fields = cardPage(page);
  await fields.getByLabel('Card number').fill(number);
  await fields.getByLabel('Expires').fill('12/30');
  await fields.getByLabel('Security code').fill('123');
  await fields.getByLabel(/^Name this card/).fill(name);
  await fields.getByRole('button', { name: 'Save card' }).click();
}
