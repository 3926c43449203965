import { ModalComponent } from '@/shared/views/modalComponent/ModalComponent';
import info from '@/templates/modal/info.html?template';

/** A title and a text to read: `new InfoModal({ title, description }).show()`. */
export class InfoModal extends ModalComponent<{ title: string; description: string }> {
  override preinitialize(): void {
    this.modalId = '#autoDeliveryInfo';
    this.template = info;
  }
}
