import type { PageModule } from '@/lib/PageView';
import { MembershipNewCardView } from './MembershipNewCardView';

export default {
  onCreate: () => new MembershipNewCardView().renderPage(),
} satisfies PageModule;
