import type { PageModule } from '@/lib/PageView';
import { RegisterView } from '@/views/register/RegisterView';

export default { onCreate: () => new RegisterView().renderPage() } satisfies PageModule;
