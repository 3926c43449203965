import type { PageModule } from '@/lib/PageView';
import { CoeHomePageView } from './CoeHomePageView';

export default { onCreate: () => new CoeHomePageView().renderPage() } satisfies PageModule;
