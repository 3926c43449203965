import type { PageParams } from '@/lib/PageView';
import { canShip } from '@/modules/shop/shippingAddress/canShip';
import { NewShippingAddressView } from './NewShippingAddressView';

export default ({ id }: PageParams) => (canShip() ? new NewShippingAddressView(id) : undefined);
