import type { PageParams } from '@/lib/PageView';
import { ShopHomeView } from './ShopHomeView';

export default ({ customer_service_user_id: helper }: PageParams) => {
  // Customer service sends this link to customers whom it helps on the phone. `CheckoutModel` adds the helper's id to
  // the order.
  if (helper !== undefined) localStorage.setItem('customer_service_user_id', String(helper));
  return new ShopHomeView();
};
