import type { PageParams } from '@/lib/PageView';
import { hasCart } from '@/modules/shop/shared/hasCart';
import { UserManager } from '@/util/UserManager';
import { PaymentMethodView } from './PaymentMethodView';

/** Shows the saved cards. Guests have none, so they go directly to the page for a new card. */
export default ({ returnTo }: PageParams) => {
  if (!hasCart()) return undefined;
  if (UserManager.hasUser()) return new PaymentMethodView(returnTo === 'review');
  app.navigate('/shop/payment/new/', { replace: true });
  return undefined;
};
