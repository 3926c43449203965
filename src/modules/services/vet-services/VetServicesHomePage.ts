import type { PageModule } from '@/lib/PageView';
import { VetServicesView } from './VetServicesView';

export default { onCreate: () => new VetServicesView().renderPage() } satisfies PageModule;
