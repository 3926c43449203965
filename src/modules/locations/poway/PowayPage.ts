import type { PageModule } from '@/lib/PageView';
import { PowayView } from './PowayView';

export default { onCreate: () => new PowayView().renderPage() } satisfies PageModule;
