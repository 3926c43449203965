import type { PageModule } from '@/lib/PageView';
import { HouseCallsExpertView } from '@/modules/expert/houseCalls/HouseCallsExpertView';

export default { onCreate: () => new HouseCallsExpertView().renderPage() } satisfies PageModule;
