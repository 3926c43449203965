import type { PageModule } from '@/lib/PageView';
import { PrescriptionView } from './PrescriptionView';

export default {
  onCreate: () => new PrescriptionView().renderPage(),
} satisfies PageModule;
