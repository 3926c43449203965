import { carryQuestion } from '@/shared/utils/pendingQuestion';
import { ModalComponent } from '@/shared/views/modalComponent/ModalComponent';
import dialog from '@/templates/modal/dailyLimit.html?template';

/** Says that the owner has no free questions left today, and offers other ways to ask a vet with the same text. */
export class DailyLimitModal extends ModalComponent<{ title: string; description: string }> {
  override preinitialize(): void {
    this.modalId = '#forum__questionsPerDay';
    this.template = dialog;
    this.events = { 'click .e-accept-button': this.startAgain };
  }

  startAgain(): void {
    carryQuestion();
    this.hide();
    app.navigate('/pet/choose/');
  }
}
