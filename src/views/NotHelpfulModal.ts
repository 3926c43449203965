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

/** Asks why something wasn't helpful. The dialog stays open after `onSend`, so the caller has to close it. */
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
