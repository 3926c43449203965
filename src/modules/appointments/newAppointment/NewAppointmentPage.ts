import type { PageParams } from '@/lib/PageView';
import { NewAppointmentView } from './NewAppointmentView';

export default ({ id }: PageParams) => new NewAppointmentView(id);
