import type { PageModule } from '@/lib/PageView';
import { LoginView } from './LoginView';

export default {
  onCreate: () => new LoginView().renderPage(),
  onEnter(this: { view?: LoginView }) {
    this.view?.renderRegistration();
  },
} satisfies PageModule;
