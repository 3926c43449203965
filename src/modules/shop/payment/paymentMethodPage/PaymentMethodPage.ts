import type { PageModule } from '@/lib/PageView';
import { hasCart } from '@/modules/shop/shared/hasCart';
import { PaymentMethodView } from './PaymentMethodView';

export default {
  onCreate: ({ returnTo }) =>
    hasCart() ? new PaymentMethodView(returnTo === 'review').renderPage() : undefined,

  /** There may be a new card. */
  onEnter(this: { view?: PaymentMethodView }) {
    if (hasCart()) this.view?.load();
  },
} satisfies PageModule;
