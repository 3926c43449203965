import dialog from '@/shared/templates/skipChoosePetTemplate.html?template';
import { ModalComponent } from '@/shared/views/modalComponent/ModalComponent';

/** Asks whether the question is to go on without a pet. */
export class SkipPetModal extends ModalComponent<{ onAccept(): void }> {
  override preinitialize(): void {
    this.modalId = '#askAnExpert__skipChoosePet';
    this.template = dialog;
    this.events = { 'click .e-accept-button': this.accept };
  }

  accept(event: JQuery.Event): void {
    event.preventDefault();
    this.hide();
    this.data.onAccept();
  }
}
