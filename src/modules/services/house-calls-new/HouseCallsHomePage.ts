import type { PageModule } from '@/lib/PageView';
import { HouseCallsView } from './HouseCallsView';

export default { onCreate: () => new HouseCallsView().renderPage() } satisfies PageModule;
