import type { PageModule } from '@/lib/PageView';
import { CreatePasswordView } from './CreatePasswordView';

export default { onCreate: () => new CreatePasswordView().renderPage() } satisfies PageModule;
