import type { PageModule } from '@/lib/PageView';
import { hasCart } from '@/modules/shop/shared/hasCart';
import { ReviewOrderView } from './ReviewOrderView';

export default {
  onCreate: () => (hasCart() ? new ReviewOrderView().renderPage() : undefined),
  onEnter(this: { view?: ReviewOrderView }) {
    if (hasCart()) this.view?.load();
  },
} satisfies PageModule;
