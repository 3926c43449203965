import { Memberships } from '@/collections/memberships';
import { PaymentMethodSectionView } from '@/views/PaymentMethodSectionView';

/**
 * The list of saved cards, in which the card that pays for the membership is selected. Selecting another card saves
 * nothing yet.
 */
export class MembershipPaymentMethodSectionView extends PaymentMethodSectionView {
  memberships!: Memberships;

  override preinitialize(): void {
    this.events = {};
  }

  override initialize(): void {
    this.memberships = new Memberships();
    super.initialize();
    this.isReady = Promise.all([this.isReady, this.memberships.fetch()]);
  }

  override render(): this {
    return super.render({
      checkedCard: this.memberships.held?.get('wallet_card_id'),
      disableRemoveCard: true,
      isUpdateMembershipPaymentMethodFlow: true,
    });
  }
}
