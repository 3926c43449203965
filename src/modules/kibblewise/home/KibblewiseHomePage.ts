import type { PageModule } from '@/lib/PageView';
import { KibblewiseHomeView } from './KibblewiseHomeView';

export default { onCreate: () => new KibblewiseHomeView().renderPage() } satisfies PageModule;
