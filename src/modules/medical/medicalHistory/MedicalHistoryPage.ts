import type { PageParams } from '@/lib/PageView';
import { MedicalHistory } from '../models/MedicalHistoryModel';
import { MedicalHistoryView } from './MedicalHistoryView';

export default ({ id }: PageParams) => new MedicalHistoryView({ model: new MedicalHistory({ id }) });
