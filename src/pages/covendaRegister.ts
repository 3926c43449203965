import type { PageModule } from '@/lib/PageView';
import { CovendaRegisterView } from '@/views/register/CovendaRegisterView';

export default {
  onCreate() {
    const { email = '', source = 'covenda' } = JSON.parse(sessionStorage.getItem('pendingQuestion') ?? '{}');
    return new CovendaRegisterView().render({ email, source });
  },
} satisfies PageModule;
