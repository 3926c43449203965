import { Medication } from '@/models/medication';
import { contentPage } from '@/modules/content/contentPage';
import { MedicationView } from './MedicationView';

export default contentPage(({ slug }) => new MedicationView({ model: new Medication({ slug }) }));
