import type { PageModule } from '@/lib/PageView';
import { MembershipDashboardView } from './MembershipDashboardView';

export default { onCreate: () => new MembershipDashboardView().renderPage() } satisfies PageModule;
