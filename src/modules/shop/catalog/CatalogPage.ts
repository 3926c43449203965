import type { PageModule } from '@/lib/PageView';
import { CatalogView } from './CatalogView';

export default { onCreate: (params) => new CatalogView(params).renderPage() } satisfies PageModule;
