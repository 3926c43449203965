import type { PageModule } from '@/lib/PageView';
import { Thread } from '@/models/thread';
import { ConsultationView } from './ConsultationView';

export default {
  onCreate: ({ id, demo, helpLayer }) =>
    new ConsultationView({
      model: new Thread({ id, demo: !!demo }),
      helpLayer: helpLayer === 'true',
    }).renderPage(),
} satisfies PageModule;
