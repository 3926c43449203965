import { View } from '@/lib/framework';
import { whileLoading } from '@/lib/loading';
import type { SubscriptionModel } from '../../models/subscriptionModel';
import { CancelSubscriptionsModal } from './cancelSubscriptionModal';
import subscription from './subscriptionItem.html?template';

export class SubscriptionItem extends View<SubscriptionModel> {
  override preinitialize(): void {
    this.tagName = 'li';
    this.template = subscription;
    this.events = {
      'click .e-cancel': this.cancelItem,
      'click .e-reactivate': this.reactivateItem,
    };
  }

  override render(): this {
    super.render();
    const { isStatusCancelled, shouldBeLocked } = this.model.for_template();
    this.$el.attr('class', 'subscription card');
    this.$el.toggleClass('disabled', isStatusCancelled).toggleClass('locked', shouldBeLocked);
    return this;
  }

  private cancelItem(): void {
    const dialog = new CancelSubscriptionsModal({
      onConfirmAction: async (reason) => {
        await this.confirmCancelation(reason);
        dialog.hide();
      },
    }).show();
  }

  confirmCancelation(reason: string): Promise<void> {
    return whileLoading(this.model.changeStatus('C', { reason }));
  }

  private reactivateItem(): Promise<void> {
    return whileLoading(this.model.changeStatus('A'));
  }
}
