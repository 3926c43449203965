import type { PageModule } from '@/lib/PageView';
import { ExpertRegisterView } from './ExpertRegisterView';

export default { onCreate: () => new ExpertRegisterView().renderPage() } satisfies PageModule;
