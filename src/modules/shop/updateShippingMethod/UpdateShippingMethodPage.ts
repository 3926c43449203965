import type { PageModule } from '@/lib/PageView';
import { hasCart } from '@/modules/shop/shared/hasCart';
import { UpdateShippingMethod } from './UpdateShippingMethod';

export default {
  onCreate: () => (hasCart() ? new UpdateShippingMethod().renderPage() : undefined),
} satisfies PageModule;
