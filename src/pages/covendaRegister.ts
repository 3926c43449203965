import type { PageModule } from '@/lib/PageView';
import { readPendingQuestion } from '@/shared/utils/pendingQuestion';
import { CovendaRegisterView } from '@/views/register/CovendaRegisterView';

export default {
  onCreate() {
    const { email = '', source } = readPendingQuestion();
    return new CovendaRegisterView().render({ email, source: source || 'covenda' });
  },
} satisfies PageModule;
