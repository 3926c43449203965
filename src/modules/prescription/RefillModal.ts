import { t } from '@/lib/phrases';
import type { Prescription } from '@/models/prescription';
import { ModalComponent } from '@/shared/views/modalComponent/ModalComponent';
import { ErrorManager } from '@/util/ErrorManager';
import { sendForm } from '@/views/forms';
import dialog from './prescriptionRefillTemplate.html?template';

/**
 * The dialog in which owners ask their practice for a refill, with a note. It stays open if the request fails, so that
 * the typed note isn't lost.
 */
export class RefillModal extends ModalComponent<{ prescription: Prescription }> {
  override preinitialize(): void {
    this.modalId = '#prescriptionNewRefill';
    this.template = dialog;
    this.events = { 'submit form': this.sendRefillRequest };
  }

  override htmlData(): object {
    return { name: this.data.prescription.get('pet').name };
  }

  sendRefillRequest(event: JQuery.TriggeredEvent): Promise<void> {
    return sendForm(event, {
      send: ({ note }) => this.data.prescription.requestRefill(note),
      done: () => {
        this.hide();
        ErrorManager.renderModalSuccess(t('prescription.refills.modal.success'));
      },
    });
  }
}
