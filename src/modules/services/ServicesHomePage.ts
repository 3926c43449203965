import type { PageModule } from '@/lib/PageView';
import { ServicesHomeView } from './ServicesHomeView';

export default {
  onCreate: ({ scrollTo }) => new ServicesHomeView(scrollTo).renderPage(),
} satisfies PageModule;
