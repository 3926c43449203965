import type { PageModule } from '@/lib/PageView';
import { hasCart } from '@/modules/shop/shared/hasCart';
import { PaymentMethodView } from './PaymentMethodView';

export default {
  onCreate: ({ returnTo }) =>
    hasCart() ? new PaymentMethodView(returnTo === 'review').renderPage() : undefined,
} satisfies PageModule;
