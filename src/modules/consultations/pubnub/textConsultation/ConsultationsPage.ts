import type { PageModule } from '@/lib/PageView';
import { ConsultationsView } from './ConsultationsView';

export default {
  onCreate: () => new ConsultationsView().renderPage(),
} satisfies PageModule;
