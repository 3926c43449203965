import type { PageParams } from '@/lib/PageView';
import { readPendingAppointment } from '@/modules/appointments/shared/pendingAppointment';
import { UserManager } from '@/util/UserManager';
import { startOver } from '../shared/bookingSteps';
import { AppointmentDateView } from './AppointmentDateView';

export default ({ id: pet }: PageParams) => {
  // A booking has a `partner` and a `service`. Without a `partner`, the owner requests an appointment from their own
  // practice.
  const { partner, service } = readPendingAppointment();
  if (partner ? !service : !UserManager.hasPractice()) return startOver(pet);
  return new AppointmentDateView(pet);
};
