import type { PageModule } from '@/lib/PageView';
import { ProductView } from './ProductView';

export default {
  onCreate: (params) => new ProductView(params).renderPage(),
} satisfies PageModule;
