import type { PageModule } from '@/lib/PageView';
import { Prescription } from '@/models/prescription';
import { PrescriptionView } from './PrescriptionView';

export default {
  onCreate: ({ id }) => new PrescriptionView({ model: new Prescription({ id }) }).renderPage(),
} satisfies PageModule;
