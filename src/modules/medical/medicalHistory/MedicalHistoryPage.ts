import type { PageModule } from '@/lib/PageView';
import { MedicalHistory } from '../models/MedicalHistoryModel';
import { MedicalHistoryView } from './MedicalHistoryView';

export default {
  onCreate: ({ id }) => new MedicalHistoryView({ model: new MedicalHistory({ id }) }).renderPage(),
} satisfies PageModule;
