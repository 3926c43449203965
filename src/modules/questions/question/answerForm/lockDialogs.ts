import { ModalComponent } from '@/shared/views/modalComponent/ModalComponent';
import expired from './lockExpired.html?template';

/** Tells an expert that another one is answering the question now, and leads to the list of questions. */
export class LockExpiredModal extends ModalComponent {
  override preinitialize(): void {
    this.modalId = '#forum__questionBlockedAnotherExpert';
    this.template = expired;
    this.events = { 'click .e-modal-dismiss': this.leaveQuestion };
  }

  private leaveQuestion(): void {
    this.hide();
    app.navigate('/educational-center/questions');
  }
}
