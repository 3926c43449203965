import type { PageModule } from '@/lib/PageView';
import { hasCart } from '@/modules/shop/shared/hasCart';
import { ReviewOrderView } from './ReviewOrderView';

export default {
  onCreate: () => (hasCart() ? new ReviewOrderView().renderPage() : undefined),
} satisfies PageModule;
