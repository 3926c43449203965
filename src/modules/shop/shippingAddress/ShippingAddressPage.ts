import { canShip } from './canShip';
import { ShippingAddressView } from './ShippingAddressView';

export default () => (canShip() ? new ShippingAddressView() : undefined);
