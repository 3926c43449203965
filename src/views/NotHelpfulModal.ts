import { ModalComponent } from '@/shared/views/modalComponent/ModalComponent';
import notHelpful from '@/templates/modal/notHelpful.html?template';

export interface NotHelpfulTexts {
  title: string;
  label?: string;
  placeholder?: string;
}

interface Data extends NotHelpfulTexts {
  onSend(reason: string): void;
}

/** Asks what a text lacks. It stays open until whoever opened it hides it. */
export class NotHelpfulModal extends ModalComponent<Data> {
  override preinitialize(): void {
    this.modalId = '#notHelpful';
    this.template = notHelpful;
    this.events = { 'click .e-submit-button': this.send };
  }

  send(): void {
    this.data.onSend(String(this.$('textarea').val()));
  }
}
