import { decoded } from '@/lib/addresses';
import type { PageParams } from '@/lib/PageView';
import { OrderModel } from '@/modules/shop/shared/models/OrderModel';
import { ProductsView } from './ProductsView';

export default ({ id, email }: PageParams) => {
  const model = new OrderModel({ id: decoded(String(id)), guestEmail: email });
  return new ProductsView({ model });
};
