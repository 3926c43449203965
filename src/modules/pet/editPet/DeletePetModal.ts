import dialog from '@/modules/pet/shared/templates/deletePetTemplate.html?template';
import { ModalComponent } from '@/shared/views/modalComponent/ModalComponent';

export class DeletePetModal extends ModalComponent<{ onAccept(): void }> {
  override preinitialize(): void {
    this.modalId = '#editPetProfileDeletePet';
    this.template = dialog;
    this.events = { 'click .e-accept-button': this.accept };
  }

  accept(): void {
    this.hide();
    this.data.onAccept();
  }
}
