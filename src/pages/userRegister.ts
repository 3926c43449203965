import type { PageModule } from '@/lib/PageView';
import { EmailRegisterView } from '@/views/user/EmailRegisterView';

export { RegisterService as registerService } from '@/util/RegisterService';

export default { onCreate: () => new EmailRegisterView().renderPage() } satisfies PageModule;
