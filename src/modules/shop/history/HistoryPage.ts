import type { PageModule } from '@/lib/PageView';
import { ProductsViewCollection } from './ProductsViewCollection';

export default { onCreate: () => new ProductsViewCollection().renderPage() } satisfies PageModule;
