import type { PageParams } from '@/lib/PageView';
import { isPendingFor, readPendingAppointment } from '@/modules/appointments/shared/pendingAppointment';
import { UserManager } from '@/util/UserManager';
import { startOver } from '../shared/bookingSteps';
import { AppointmentDateView } from './AppointmentDateView';

export default ({ id: pet }: PageParams) => {
  // A booking, which has a `partner`, also needs a `service`. Without a `partner`, owners request an appointment from
  // their own practice, so they need a practice.
  const { partner, service } = readPendingAppointment();
  if (!isPendingFor(pet) || (partner ? !service : !UserManager.hasPractice())) return startOver(pet);
  return new AppointmentDateView(pet);
};
