import { ModalComponent } from '@/shared/views/modalComponent/ModalComponent';
import cancel from './cancelSubscriptionModal.html?template';

interface Data {
  /** Cancels the subscription. The dialog stays open until the caller hides it. */
  onConfirmAction(reason: string): void;
}

/** The dialog in which customers confirm that they want to cancel a subscription, and give the reason. */
export class CancelSubscriptionsModal extends ModalComponent<Data> {
  override preinitialize(): void {
    this.template = cancel;
    this.events = {
      'change [name="reason"]': () => this.$('[name="other"]').val(''),
      'input [name="other"]': () => this.$('[name="reason"]').prop('checked', false),
      'click .e-confirm': () => this.data.onConfirmAction(this.reason),
    };
  }

  private get reason(): string {
    return String(this.$('[name="reason"]:checked').val() ?? this.$('[name="other"]').val() ?? '');
  }
}
