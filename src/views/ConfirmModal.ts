import type { Attributes } from '@/lib/framework';
import { ModalComponent, type ModalOptions } from '@/shared/views/modalComponent/ModalComponent';
import areYouSure from '@/templates/modal/confirm.html?template';

class ConfirmDialog extends ModalComponent<{ onConfirm(): void }> {
  override preinitialize(): void {
    this.className = 'e-confirm-modal';
    this.events = { 'click .modal-footer button:not([data-bs-dismiss])': this.confirmButton };
  }

  confirmButton(): void {
    this.hide();
    this.data.onConfirm();
  }
}

export const ConfirmModal = {
  /**
   * Asks "Are you sure?", or shows the given template. Calls `onConfirm` only when people click "Yes". In a template,
   * that is the button in the footer without the attribute `data-bs-dismiss`.
   */
  confirm(onConfirm: () => void, question: ModalOptions & Attributes = { template: areYouSure }): void {
    new ConfirmDialog({ ...question, onConfirm }).show();
  },
};
