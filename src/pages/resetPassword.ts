import type { PageModule } from '@/lib/PageView';
import { ResetPasswordView } from '@/views/password/ResetPasswordView';

export default { onCreate: () => new ResetPasswordView().renderPage() } satisfies PageModule;
