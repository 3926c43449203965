import type { PageModule } from '@/lib/PageView';
import { GroomingView } from './GroomingView';

export default { onCreate: () => new GroomingView().renderPage() } satisfies PageModule;
