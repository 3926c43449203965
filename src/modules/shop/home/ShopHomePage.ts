import type { PageModule } from '@/lib/PageView';
import { ShopHomeView } from './ShopHomeView';

export default {
  onCreate({ customer_service_user_id: helper }) {
    // Whoever helps on the phone sends such a link; the order will name them.
    if (helper !== undefined) localStorage.setItem('customer_service_user_id', String(helper));
    return new ShopHomeView().renderPage();
  },
} satisfies PageModule;
