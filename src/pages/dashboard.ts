import type { PageModule } from '@/lib/PageView';
import { DashboardView } from '@/modules/expert/dashboard/DashboardView';

export default { onCreate: () => new DashboardView().renderPage() } satisfies PageModule;
