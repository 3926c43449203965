import { ModalComponent } from '@/shared/views/modalComponent/ModalComponent';
import disclaimer from './disclaimer.html?template';

/** The symptoms that no written answer can wait for. */
export class DisclaimerModal extends ModalComponent {
  override preinitialize(): void {
    this.modalId = '#newQuestionDisclaimer';
    this.template = disclaimer;
  }
}
