import type { PageModule } from '@/lib/PageView';
import { PracticesView } from './PracticesView';

export default { onCreate: () => new PracticesView().renderPage() } satisfies PageModule;
