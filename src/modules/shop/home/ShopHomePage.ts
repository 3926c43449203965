import type { PageParams } from '@/lib/PageView';
import { ShopHomeView } from './ShopHomeView';

export default ({ customer_service_user_id: helper }: PageParams) => {
  // Customer service sends customers a link with this parameter when it helps them on the phone. `CheckoutModel` adds
  // the helper's id to the order.
  if (helper !== undefined) localStorage.setItem('customer_service_user_id', String(helper));
  return new ShopHomeView();
};
