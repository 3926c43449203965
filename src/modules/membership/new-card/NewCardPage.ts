import type { PageModule } from '@/lib/PageView';
import { MembershipNewCardView } from './MembershipNewCardView';

export default {
  onCreate: () => new MembershipNewCardView().renderPage(),

  onEnter(this: { view?: MembershipNewCardView }) {
    this.view?.reenter();
  },
} satisfies PageModule;
