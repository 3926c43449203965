import type { PageModule } from '@/lib/PageView';
import { SearchView } from './SearchView';

export default { onCreate: (params) => new SearchView(params).renderPage() } satisfies PageModule;
