import type { PageParams } from '@/lib/PageView';
import { Prescription } from '@/models/prescription';
import { PrescriptionView } from './PrescriptionView';

export default ({ id }: PageParams) => new PrescriptionView({ model: new Prescription({ id }) });
