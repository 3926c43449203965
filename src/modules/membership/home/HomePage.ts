import type { PageModule } from '@/lib/PageView';
import { MembershipHomeView } from './MembershipHomeView';

export default {
  onCreate: ({ sectionPlayVideo }) => new MembershipHomeView(sectionPlayVideo).renderPage(),
} satisfies PageModule;
