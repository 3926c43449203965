import { Deals } from '@/collections/deals';
import type { PageModule } from '@/lib/PageView';
import { DealsView } from '@/views/deals/DealsView';

export default {
  onCreate: () => new DealsView({ collection: new Deals() }).renderPage(),
} satisfies PageModule;
