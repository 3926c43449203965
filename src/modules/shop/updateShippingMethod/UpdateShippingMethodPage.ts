import { hasCart } from '@/modules/shop/shared/hasCart';
import { UpdateShippingMethod } from './UpdateShippingMethod';

export default () => (hasCart() ? new UpdateShippingMethod() : undefined);
