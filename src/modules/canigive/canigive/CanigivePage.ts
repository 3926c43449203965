import type { PageModule } from '@/lib/PageView';
import { CanIGiveModel } from '@/models/canigive';
import { CanIGiveView } from './CanIGiveView';

export default {
  onCreate: ({ slug, petType }) =>
    new CanIGiveView({ model: new CanIGiveModel({ slug, petType }) }).renderPage(),
} satisfies PageModule;
