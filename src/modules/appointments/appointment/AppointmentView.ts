import { Brindlo } from '@/brindlo';
import { PageView } from '@/lib/PageView';
import type { Appointment } from '@/models/appointment';
import { Reminder } from '@/models/reminder';
import petBlock from '@/modules/medical/shared/recordPet.html?template';
import { changeNotice } from '@/modules/pet/reminder/changeNotice';
import { ModalComponent } from '@/shared/views/modalComponent/ModalComponent';
import { UserManager } from '@/util/UserManager';
import page from './appointment.html?template';
import cancelAppointment from './cancelAppointment.html?template';

/**
 * The page of an appointment. Pet owners can switch its reminder on and off, and read how to cancel the appointment.
 */
export class AppointmentView extends PageView<Appointment> {
  override preinitialize(): void {
    this.events = {
      'change #enableReminder': this.changeReminderNotification,
      'click .e-cancel-appointment': this.showCancelAppointmentModal,
    };
  }

  override async load(): Promise<void> {
    if (!(await this.hasLoaded(this.model.fetch()))) return;
    const isOwner = UserManager.getKind() === 'users';
    const { addBreakLines } = Brindlo;
    this.fill(page({ ...this.model.for_template(), isOwner, petBlock, addBreakLines }));
  }

  changeReminderNotification(event: JQuery.TriggeredEvent): Promise<void> {
    return changeNotice(this, event, new Reminder({ id: this.model.get('reminder').id }));
  }

  showCancelAppointmentModal(): void {
    new ModalComponent({
      ...this.model.get('practice'),
      template: cancelAppointment,
      modalId: '#cancelAppointment',
    }).show();
  }
}
