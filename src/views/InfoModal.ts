import { ModalComponent } from '@/shared/views/modalComponent/ModalComponent';
import info from '@/templates/modal/info.html?template';

/** A dialog with a title and a text: `new InfoModal({ title, description }).show()`. */
export class InfoModal extends ModalComponent<{ title: string; description: string }> {
  override preinitialize(): void {
    this.modalId = '#autoDeliveryInfo';
    this.template = info;
  }
}
