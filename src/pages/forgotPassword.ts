import type { PageModule } from '@/lib/PageView';
import { ForgotPasswordView } from '@/views/password/ForgotPasswordView';

export default { onCreate: () => new ForgotPasswordView().renderPage() } satisfies PageModule;
