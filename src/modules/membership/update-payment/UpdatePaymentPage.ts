import type { PageModule } from '@/lib/PageView';
import { UpdatePaymentMethodView } from './UpdatePaymentMethodView';

export default {
  onCreate: () => new UpdatePaymentMethodView().renderPage(),
} satisfies PageModule;
