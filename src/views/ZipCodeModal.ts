import { ModalComponent } from '@/shared/views/modalComponent/ModalComponent';
import updateZipCode from '@/templates/modal/updateZipCode.html?template';

/** Asks for a zip code; `onSend` sends what stands in the field. */
export class ZipCodeModal extends ModalComponent<{ onSend(): void }> {
  override preinitialize(): void {
    this.modalId = '#userRegistration__zipCode';
    this.template = updateZipCode;
    this.events = { submit: this.send };
  }

  send(event: JQuery.Event): void {
    event.preventDefault();
    this.data.onSend();
  }
}
