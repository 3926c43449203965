import { ModalComponent } from '@/shared/views/modalComponent/ModalComponent';
import dialog from './cancelAppointment.html?template';

/** Cancelling is done with the practice: this tells how. */
export class CancelAppointmentModal extends ModalComponent<{ name: string; phone_number: string }> {
  override preinitialize(): void {
    this.modalId = '#cancelAppointment';
    this.template = dialog;
  }
}
