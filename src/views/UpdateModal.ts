import { ModalComponent } from '@/shared/views/modalComponent/ModalComponent';
import updateApp from '@/templates/modal/updateApp.html?template';

interface Update {
  update?: string;
  /** The text of the dialog, as HTML that has been made safe. */
  msg: string;
  onUpdate(): void;
}

/** Asks people to update the phone app. If the update is required, they can't close the dialog. */
export class UpdateModal extends ModalComponent<Update> {
  override preinitialize(): void {
    this.modalId = '#update-app';
    this.template = updateApp;
    this.events = { 'click .e-update-button': () => this.data.onUpdate() };
  }

  override initialize(data: Update): void {
    super.initialize(data);
    this.$el.attr('data-bs-keyboard', String(data.update !== 'required'));
  }
}
