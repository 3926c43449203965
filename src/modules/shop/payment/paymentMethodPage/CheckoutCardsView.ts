import $ from 'jquery';
import { CheckoutModel } from '@/modules/shop/shared/models/CheckoutModel';
import { PaymentMethodSectionView } from '@/views/PaymentMethodSectionView';

/** The list of saved cards in the checkout. Selecting a card doesn't change the customer's default card. */
export class CheckoutCardsView extends PaymentMethodSectionView {
  constructor(private newCardPage: string) {
    super();
  }

  override preinitialize(): void {
    this.events = {
      'click .e-remove-card': ({ currentTarget }) =>
        this.removeCard(this.cards.get($(currentTarget).data('card'))!),
    };
  }

  /**
   * Draws the list. The selected card stays selected when another card is removed. At first, the card that already
   * belongs to the order is selected.
   */
  override render(): this {
    const checkedCard = (this.$(':checked').val() as string | undefined) ?? this.cardOfOrder;
    return super.render({ checkedCard, newCardPage: this.newCardPage });
  }

  private get cardOfOrder(): string | number | undefined {
    const { CardName, LastFour } = CheckoutModel.getSingleton().get('payment_method') ?? {};
    return this.cards.findWhere({ card_name: CardName, lastfour: LastFour })?.id;
  }
}
