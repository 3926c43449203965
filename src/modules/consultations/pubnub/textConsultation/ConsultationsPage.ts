import type { PageModule } from '@/lib/PageView';
import { ConsultationsView } from './ConsultationsView';

export default {
  onCreate: () => new ConsultationsView().renderPage(),

  /** Also when a message arrives while the list is on screen. */
  onEnter(this: { view?: ConsultationsView }) {
    this.view?.load();
  },
} satisfies PageModule;
