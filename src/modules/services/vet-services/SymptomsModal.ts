import { ModalComponent } from '@/shared/views/modalComponent/ModalComponent';
import dialog from './symptoms.html?template';

/** The signs with which a pet has to see a vet at once. */
export class SymptomsModal extends ModalComponent {
  override preinitialize(): void {
    this.modalId = '#vetServicesLandingPage__symptoms';
    this.template = dialog;
  }
}
