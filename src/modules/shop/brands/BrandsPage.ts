import type { PageModule } from '@/lib/PageView';
import { BrandsView } from './BrandsView';

export default { onCreate: () => new BrandsView().renderPage() } satisfies PageModule;
