import type { PageModule } from '@/lib/PageView';
import { hasCart } from '@/modules/shop/shared/hasCart';
import { UserManager } from '@/util/UserManager';
import { ShippingAddressView } from './ShippingAddressView';

/** A guest's order needs an e-mail address: better asked for now than once everything is filled in. */
function isKnown(): boolean {
  if (UserManager.hasUser() || localStorage.getItem('guestUserEmail')) return true;
  app.navigate('/shop/login/', { replace: true });
  return false;
}

export default {
  onCreate: () => (hasCart() && isKnown() ? new ShippingAddressView().renderPage() : undefined),
  onExit: () => localStorage.removeItem('shipping-method'),
} satisfies PageModule;
