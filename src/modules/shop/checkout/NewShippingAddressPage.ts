import type { PageModule } from '@/lib/PageView';
import { canShip } from '@/modules/shop/shippingAddress/canShip';
import { NewShippingAddressView } from './NewShippingAddressView';

export default {
  onCreate: ({ id }) => (canShip() ? new NewShippingAddressView(id).renderPage() : undefined),
} satisfies PageModule;
