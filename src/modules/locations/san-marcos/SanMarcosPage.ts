import type { PageModule } from '@/lib/PageView';
import { SanMarcosView } from './SanMarcosView';

export default { onCreate: () => new SanMarcosView().renderPage() } satisfies PageModule;
