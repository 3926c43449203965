import type { PageModule } from '@/lib/PageView';
import { OrderConfirmationView } from './OrderConfirmationView';

export default {
  onCreate({ id }) {
    if (String(id) === sessionStorage.getItem('placedOrder'))
      return new OrderConfirmationView(String(id)).renderPage();
    app.navigate('/order-history/', { replace: true });
    return undefined;
  },
} satisfies PageModule;
