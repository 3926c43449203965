import { linkAmpPage } from '@/lib/ampLink';
import type { PageModule } from '@/lib/PageView';
import { ProductView } from './ProductView';

export default {
  onCreate: (params) => new ProductView(params).renderPage(),
  onEnter(this: { view?: ProductView }) {
    this.view?.reenter();
  },
  onExit: () => linkAmpPage(),
} satisfies PageModule;
