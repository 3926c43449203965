import { ModalComponent } from '@/shared/views/modalComponent/ModalComponent';
import content from './cancelMembership.html?template';

export class CancelMembershipModal extends ModalComponent<{ onConfirm(): void }> {
  override preinitialize(): void {
    this.modalId = '#membership__cancelSubscription';
    this.template = content;
    this.events = { 'click .e-cancel-subscription': this.confirm };
  }

  confirm(): void {
    this.hide();
    this.data.onConfirm();
  }
}
