import { ModalComponent } from '@/shared/views/modalComponent/ModalComponent';
import disclaimer from './disclaimer.html?template';

/** The list of symptoms that are emergencies: pets with these need a vet at once, not a written answer. */
export class DisclaimerModal extends ModalComponent {
  override preinitialize(): void {
    this.modalId = '#newQuestionDisclaimer';
    this.template = disclaimer;
  }
}
