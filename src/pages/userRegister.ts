import type { PageModule } from '@/lib/PageView';
import { RegisterView } from '@/views/user/RegisterView';

export { RegisterService as registerService } from '@/util/RegisterService';

export default { onCreate: () => new RegisterView().renderPage() } satisfies PageModule;
