import type { PageModule } from '@/lib/PageView';
import { CartView } from './CartView';

export default {
  onCreate: (params) => new CartView(params).renderPage(),
  onEnter(this: { view?: CartView }) {
    this.view?.load();
  },
} satisfies PageModule;
