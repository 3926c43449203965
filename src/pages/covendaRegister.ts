import type { PageModule } from '@/lib/PageView';
import { readPendingQuestion } from '@/shared/utils/pendingQuestion';
import { CovendaRegisterView } from '@/views/register/CovendaRegisterView';

export default {
  onCreate() {
    const { email = '', source } = readPendingQuestion();
    return new CovendaRegisterView({ email, source: source || 'covenda' }).renderPage();
  },
} satisfies PageModule;
