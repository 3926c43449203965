import type { PageModule } from '@/lib/PageView';
import { LoginView } from './LoginView';

export default {
  onCreate: () => new LoginView().renderPage(),
} satisfies PageModule;
