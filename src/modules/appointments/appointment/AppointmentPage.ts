import type { PageModule } from '@/lib/PageView';
import { Appointment } from '@/models/appointment';
import { AppointmentView } from './AppointmentView';

export default {
  onCreate: ({ id }) => new AppointmentView({ model: new Appointment({ id }) }).renderPage(),
} satisfies PageModule;
