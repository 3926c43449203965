import { ModalComponent } from '@/shared/views/modalComponent/ModalComponent';
import confirm from '@/templates/modal/confirm.html?template';

class ConfirmDialog extends ModalComponent<{ onConfirm(): void }> {
  override preinitialize(): void {
    this.className = 'e-confirm-modal';
    this.template = confirm;
    this.events = { 'click .e-confirm-button': this.confirmButton };
  }

  confirmButton(): void {
    this.hide();
    this.data.onConfirm();
  }
}

export const ConfirmModal = {
  /** Asks "Are you sure?"; the action runs only after "Yes". */
  confirm(onConfirm: () => void): void {
    new ConfirmDialog({ onConfirm }).show();
  },
};
