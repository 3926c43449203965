import type { PageModule } from '@/lib/PageView';
import { canPay, NewPaymentMethodView } from './NewPaymentMethodView';

export default {
  onCreate: ({ returnTo }) =>
    canPay() ? new NewPaymentMethodView(returnTo === 'review').renderPage() : undefined,
} satisfies PageModule;
