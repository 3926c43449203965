import benefits from '@/modules/pet/shared/templates/insuranceBenefitsTemplate.html?template';
import { ModalComponent } from '@/shared/views/modalComponent/ModalComponent';

/** What customers of the partner insurer get. */
export class InsuranceBenefitsModal extends ModalComponent {
  override preinitialize(): void {
    this.modalId = '#covendaBenefits';
    this.template = benefits;
  }
}
