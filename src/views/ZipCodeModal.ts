import { t } from '@/lib/phrases';
import { ModalComponent } from '@/shared/views/modalComponent/ModalComponent';
import updateZipCode from '@/templates/modal/updateZipCode.html?template';
import { ErrorManager } from '@/util/ErrorManager';
import { sendForm } from '@/views/forms';

/** Asks for a zip code, and passes it to `onSend`. */
export class ZipCodeModal extends ModalComponent<{ onSend(zipCode: string): Promise<void> }> {
  override preinitialize(): void {
    this.modalId = '#userRegistration__zipCode';
    this.template = updateZipCode;
    this.events = { submit: this.send };
  }

  send(event: JQuery.TriggeredEvent): Promise<void> {
    return sendForm(event, {
      send: ({ zipCode }) => this.data.onSend(zipCode),
      done: () => {
        this.hide();
        ErrorManager.renderModalSuccess(t('update-zip-code-modal.success'));
      },
    });
  }
}
