import type { PageParams } from '@/lib/PageView';
import { canPay, NewPaymentMethodView } from './NewPaymentMethodView';

export default ({ returnTo }: PageParams) =>
  canPay() ? new NewPaymentMethodView(returnTo === 'review') : undefined;
