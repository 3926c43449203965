import type { Page } from '@playwright/test';

/** Writes a question as Emma, chooses Biscuit and the answer for $5, and so opens the payment page. */
export async function askForFiveDollars(page: Page): Promise<void> {
  await page.goto('/question/new/');
  await page.getByRole('textbox', { name: 'Ask an expert' }).fill('Why does Momo sneeze at night?');
  await page.getByRole('combobox', { name: 'Ask an expert' }).selectOption('Not sure');
  await page.getByRole('button', { name: /(Ask|Send) my question/ }).click();
  await page.getByRole('checkbox', { name: 'Biscuit' }).click();
  await page.getByRole('button', { name: 'Continue', exact: true }).click();
  await page.getByRole('button', { name: 'Ask now for $5' }).click();
}
