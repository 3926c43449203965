import $ from 'jquery';
import { PaymentMethodSectionView } from '@/views/PaymentMethodSectionView';

/** The saved cards, to choose one for this order alone. */
export class CheckoutCardsView extends PaymentMethodSectionView {
  override preinitialize(): void {
    this.events = {
      'click .e-remove-card': ({ currentTarget }) =>
        this.removeCard(this.cards.get($(currentTarget).data('card'))!),
    };
  }

  /** When another card is removed, the chosen one stays chosen. */
  override render(): this {
    const checkedCard = this.$(':checked').val() as string | undefined;
    return super.render({ checkedCard, newCardPage: '/shop/payment/new/' });
  }
}
