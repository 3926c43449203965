import { ModalComponent } from '@/shared/views/modalComponent/ModalComponent';
import updateApp from '@/templates/modal/updateApp.html?template';

interface Update {
  update?: string;
  /** Clean markup. */
  msg: string;
  onUpdate(): void;
}

/** Leads to the store; a required update can't be put off. */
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
