import { hasCart } from '@/modules/shop/shared/hasCart';
import { needsAccount } from '@/modules/shop/shared/needsAccount';
import { UserManager } from '@/util/UserManager';

/**
 * Whether customers can enter a shipping address: they need a cart, and either an account or, as guests, an email
 * address. If something is missing, opens the page for it.
 */
export function canShip(): boolean {
  if (!hasCart()) return false;
  if (UserManager.hasUser() || (localStorage.getItem('guestUserEmail') && !needsAccount())) return true;
  app.navigate('/shop/login/', { replace: true });
  return false;
}
