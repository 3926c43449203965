import type { PageModule } from '@/lib/PageView';
import { Medication } from '@/models/medication';
import { MedicationView } from './MedicationView';

export default {
  onCreate: ({ slug }) => new MedicationView({ model: new Medication({ slug }) }).renderPage(),
} satisfies PageModule;
