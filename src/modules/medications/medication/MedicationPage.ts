import type { PageParams } from '@/lib/PageView';
import { Medication } from '@/models/medication';
import { MedicationView } from './MedicationView';

export default ({ slug }: PageParams) => new MedicationView({ model: new Medication({ slug }) });
