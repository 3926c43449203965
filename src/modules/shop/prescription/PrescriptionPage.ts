import type { PageModule } from '@/lib/PageView';
import { PrescriptionView } from './PrescriptionView';

export default {
  onCreate: () => new PrescriptionView().renderPage(),
  onEnter(this: { view?: PrescriptionView }) {
    this.view?.refresh();
  },
} satisfies PageModule;
