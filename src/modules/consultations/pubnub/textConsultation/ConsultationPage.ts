import type { PageParams } from '@/lib/PageView';
import { Thread } from '@/models/thread';
import { ConsultationView } from './ConsultationView';

export default ({ id, demo, helpLayer }: PageParams) =>
  new ConsultationView({
    model: new Thread({ id, demo: !!demo }),
    helpLayer: helpLayer === 'true',
  });
