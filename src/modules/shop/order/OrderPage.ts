import { decoded } from '@/lib/addresses';
import type { PageModule } from '@/lib/PageView';
import { OrderModel } from '@/modules/shop/shared/models/OrderModel';
import { ProductsView } from './ProductsView';

export default {
  onCreate({ id, email }) {
    const model = new OrderModel({ id: decoded(String(id)), guestEmail: email });
    return new ProductsView({ model }).renderPage();
  },
} satisfies PageModule;
