import type { PageModule } from '@/lib/PageView';
import { CartView } from './CartView';

export default {
  onCreate: (params) => new CartView(params).renderPage(),
} satisfies PageModule;
