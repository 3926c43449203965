import type { PageModule } from '@/lib/PageView';
import { hasCart } from '@/modules/shop/shared/hasCart';
import { AddressManager } from '@/util/AddressManager';
import { NewPaymentMethodView } from './NewPaymentMethodView';

/** A card pays an order that goes somewhere. */
function canPay(): boolean {
  if (!hasCart()) return false;
  if (AddressManager.getShippingAddress()) return true;
  app.navigate('/shop/shipping-address/', { replace: true });
  return false;
}

export default {
  onCreate: ({ returnTo }) =>
    canPay() ? new NewPaymentMethodView(returnTo === 'review').renderPage() : undefined,

  onEnter(this: { view?: NewPaymentMethodView }) {
    if (canPay()) this.view?.reenter();
  },
} satisfies PageModule;
