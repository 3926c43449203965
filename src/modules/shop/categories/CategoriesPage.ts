import type { PageModule } from '@/lib/PageView';
import { CategoriesView } from './CategoriesView';

export default { onCreate: (params) => new CategoriesView(params).renderPage() } satisfies PageModule;
