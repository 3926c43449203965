import type { PageModule } from '@/lib/PageView';
import { HouseCallsUserView } from './HouseCallsUserView';

export default { onCreate: () => new HouseCallsUserView().renderPage() } satisfies PageModule;
