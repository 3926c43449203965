import $ from 'jquery';
import { CheckoutModel } from '@/modules/shop/shared/models/CheckoutModel';
import { PaymentMethodSectionView } from '@/views/PaymentMethodSectionView';

/** The saved cards, to choose one for this order alone. */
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

  /** The chosen one stays chosen: when another card is removed, and when people come back from the review. */
  override render(): this {
    const checkedCard = (this.$(':checked').val() as string | undefined) ?? this.cardOfOrder;
    return super.render({ checkedCard, newCardPage: this.newCardPage });
  }

  private get cardOfOrder(): string | number | undefined {
    const { CardName, LastFour } = CheckoutModel.getSingleton().get('payment_method') ?? {};
    return this.cards.findWhere({ card_name: CardName, lastfour: LastFour })?.id;
  }
}
