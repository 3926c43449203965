import type { PageModule } from '@/lib/PageView';
import { TarnexaView } from './TarnexaView';

export default { onCreate: () => new TarnexaView().renderPage() } satisfies PageModule;
