import type { Page } from '@playwright/test';
import type { Choice } from '../../services/commerce/cart/state.ts';
import type { World } from '../../services/world.ts';

/** Someone who has put these things into their cart before. */
export async function fillCart(page: Page, world: World, ...choices: Choice[]) {
  const cart = world.shop.fill(...choices);
  await page.addInitScript((record) => {
    if (window !== top || sessionStorage.getItem('hasShopped')) return;
    localStorage.setItem('cart', record);
    sessionStorage.setItem('hasShopped', 'true');
  }, JSON.stringify(cart));
  return cart;
}
