import { ModalComponent } from '@/shared/views/modalComponent/ModalComponent';
import notHelpful from './notHelpful.html?template';

/** Asks what an answer lacks. It stays open until whoever opened it hides it. */
export class NotHelpfulModal extends ModalComponent<{ onSend(reason: string): void }> {
  override preinitialize(): void {
    this.modalId = '#notHelpful';
    this.template = notHelpful;
    this.events = { 'click .e-submit-button': this.send };
  }

  send(): void {
    this.data.onSend(String(this.$('textarea').val()));
  }
}
