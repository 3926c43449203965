import { hasCart } from '@/modules/shop/shared/hasCart';
import { needsAccount } from '@/modules/shop/shared/needsAccount';
import { UserManager } from '@/util/UserManager';

/**
 * Whether there is something to ship, and for whom: a guest's order needs an e-mail address, which is better asked for now
 * than once everything is filled in.
 */
export function canShip(): boolean {
  if (!hasCart()) return false;
  if (UserManager.hasUser() || (localStorage.getItem('guestUserEmail') && !needsAccount())) return true;
  app.navigate('/shop/login/', { replace: true });
  return false;
}
