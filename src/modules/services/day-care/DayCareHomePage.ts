import type { PageModule } from '@/lib/PageView';
import { DayCareView } from './DayCareView';

export default { onCreate: () => new DayCareView().renderPage() } satisfies PageModule;
