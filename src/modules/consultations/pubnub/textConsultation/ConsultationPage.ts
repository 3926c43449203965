import type { PageModule } from '@/lib/PageView';
import { Thread } from '@/models/thread';
import { ConsultationView } from './ConsultationView';

interface Shown {
  view?: ConsultationView;
}

export default {
  onCreate: ({ id, demo, helpLayer }) =>
    new ConsultationView({
      model: new Thread({ id, demo: !!demo }),
      helpLayer: helpLayer === 'true',
    }).renderPage(),

  onEnter(this: Shown) {
    this.view?.enter();
  },

  onExit(this: Shown) {
    this.view?.leave();
  },
} satisfies PageModule;
