import type { PageParams } from '@/lib/PageView';
import { hasCart } from '@/modules/shop/shared/hasCart';
import { PaymentMethodView } from './PaymentMethodView';

export default ({ returnTo }: PageParams) =>
  hasCart() ? new PaymentMethodView(returnTo === 'review') : undefined;
