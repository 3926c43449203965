import type { PageParams } from '@/lib/PageView';
import { ShopHomeView } from './ShopHomeView';

export default ({ customer_service_user_id: helper }: PageParams) => {
  // Whoever helps on the phone sends such a link; the order will name them.
  if (helper !== undefined) localStorage.setItem('customer_service_user_id', String(helper));
  return new ShopHomeView();
};
