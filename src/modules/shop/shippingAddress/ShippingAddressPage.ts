import type { PageModule } from '@/lib/PageView';
import { canShip } from './canShip';
import { ShippingAddressView } from './ShippingAddressView';

export default {
  onCreate: () => (canShip() ? new ShippingAddressView().renderPage() : undefined),
} satisfies PageModule;
