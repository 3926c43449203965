import { ModalComponent } from '@/shared/views/modalComponent/ModalComponent';
import expired from './lockExpired.html?template';

/** Says that another expert has taken the question meanwhile, and leads to those that wait. */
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
