import type { PageParams } from '@/lib/PageView';
import { Appointment } from '@/models/appointment';
import { AppointmentView } from './AppointmentView';

export default ({ id }: PageParams) => new AppointmentView({ model: new Appointment({ id }) });
