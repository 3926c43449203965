import type { PageModule } from '@/lib/PageView';
import { UpdatePaymentMethodView } from './UpdatePaymentMethodView';

export default {
  onCreate: () => new UpdatePaymentMethodView().renderPage(),

  onEnter(this: { view?: UpdatePaymentMethodView }) {
    this.view?.load();
  },
} satisfies PageModule;
