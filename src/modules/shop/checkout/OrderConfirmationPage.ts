import type { PageModule } from '@/lib/PageView';
import { OrderConfirmationView } from './OrderConfirmationView';

export default {
  onCreate: ({ id }) => new OrderConfirmationView(String(id ?? '')).renderPage(),
} satisfies PageModule;
