import type { PageModule } from '@/lib/PageView';
import { CartModel } from '@/shared/models/CartModel';
import { ReviewOrderView } from './ReviewOrderView';

/** Without a cart there is nothing to review: after an order, people who go back find their cart empty. */
function hasCart(): boolean {
  if (!CartModel.getSingleton().isEmpty()) return true;
  app.navigate('/shop/cart/', { replace: true });
  return false;
}

export default {
  onCreate: () => (hasCart() ? new ReviewOrderView().renderPage() : undefined),
  onEnter(this: { view?: ReviewOrderView }) {
    if (hasCart()) this.view?.load();
  },
} satisfies PageModule;
