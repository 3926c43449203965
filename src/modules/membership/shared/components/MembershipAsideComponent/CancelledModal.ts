import { ModalComponent } from '@/shared/views/modalComponent/ModalComponent';
import content from './cancelled.html?template';

export class CancelledModal extends ModalComponent {
  override preinitialize(): void {
    this.modalId = '#membership__cancelSubscription';
    this.template = content;
  }
}
