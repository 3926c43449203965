import { ModalComponent } from '@/shared/views/modalComponent/ModalComponent';
import dialog from './deleteReminderTemplate.html?template';

export class DeleteReminderModal extends ModalComponent<{ onAccept(): void }> {
  override preinitialize(): void {
    this.modalId = '#deleteReminder';
    this.template = dialog;
    this.events = { 'click .e-accept-button': this.accept };
  }

  accept(): void {
    this.hide();
    this.data.onAccept();
  }
}
