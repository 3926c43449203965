import type { PageModule } from '@/lib/PageView';
import { HomePageView } from './HomePageView';

export default { onCreate: () => new HomePageView().renderPage() } satisfies PageModule;
