import { ModalComponent } from '@/shared/views/modalComponent/ModalComponent';
import tips from './tips.html?template';

export class TipsModal extends ModalComponent {
  override preinitialize(): void {
    this.modalId = '#askAVetTips';
    this.template = tips;
  }
}
