import type { PageParams } from '@/lib/PageView';
import { readPendingAppointment } from '@/modules/appointments/shared/pendingAppointment';
import { UserManager } from '@/util/UserManager';
import { startOver } from '../shared/bookingSteps';
import { AppointmentDateView } from './AppointmentDateView';

export default ({ id: pet }: PageParams) => {
  // Whoever chose a vet of the own practice asks it for the appointment: it has no partner to book.
  const { partner, service } = readPendingAppointment();
  if (partner ? !service : !UserManager.hasPractice()) return startOver(pet);
  return new AppointmentDateView(pet);
};
