import { ModalComponent } from '@/shared/views/modalComponent/ModalComponent';
import moderation from './moderation.html?template';

interface Data {
  /** The element's id. */
  id: string;
  title: string;
  message: string;
  no: string;
  yes: string;
  onConfirm(): void;
}

/** Asks an expert once more before a question or photo goes. */
export class ModerationModal extends ModalComponent<Data> {
  override preinitialize({ id }: Data): void {
    this.modalId = `#${id}`;
    this.template = moderation;
    this.events = { 'click .e-confirm': this.confirm };
  }

  confirm(): void {
    this.hide();
    this.data.onConfirm();
  }
}
