import type { PageModule } from '@/lib/PageView';
import { UpdateShippingMethod } from './UpdateShippingMethod';

export default {
  onCreate: () => new UpdateShippingMethod().renderPage(),
  onExit: () => localStorage.removeItem('shipping-method'),
} satisfies PageModule;
