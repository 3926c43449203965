import type { PageModule } from '@/lib/PageView';
import { DashboardView } from './DashboardView';

export default {
  onCreate: () => new DashboardView().renderPage(),
} satisfies PageModule;
