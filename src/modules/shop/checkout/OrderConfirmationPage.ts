import type { PageParams } from '@/lib/PageView';
import { OrderConfirmationView } from './OrderConfirmationView';

export default ({ id }: PageParams) => {
  if (String(id) === sessionStorage.getItem('placedOrder')) return new OrderConfirmationView(String(id));
  app.navigate('/order-history/', { replace: true });
  return undefined;
};
