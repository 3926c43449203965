import type { PageModule } from '@/lib/PageView';
import { NewShippingAddressView } from './NewShippingAddressView';

export default {
  onCreate: ({ id }) => new NewShippingAddressView(id).renderPage(),
} satisfies PageModule;
