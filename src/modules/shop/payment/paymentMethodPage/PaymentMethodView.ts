import { PageView } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import { explainRefusal, leavePayment } from '@/modules/shop/payment/paymentStep';
import { CheckoutBreadcrumbView } from '@/modules/shop/shared/components/checkoutBreadcrumbComponent/CheckoutBreadcrumbComponent';
import { hasCart } from '@/modules/shop/shared/hasCart';
import { CheckoutModel } from '@/modules/shop/shared/models/CheckoutModel';
import { FormError, sendForm } from '@/views/forms';
import { CheckoutCardsView } from './CheckoutCardsView';
import page from './paymentMethod.html?template';

/** The checkout page on which customers select one of their saved cards. */
export class PaymentMethodView extends PageView {
  private section?: CheckoutCardsView;

  constructor(private isFromReview: boolean) {
    super();
  }

  override preinitialize(): void {
    this.events = { submit: this.selectPaymentMethod };
  }

  override async load(): Promise<void> {
    const newCardPage = `/shop/payment/new/${this.isFromReview ? '?returnTo=review' : ''}`;
    const section = this.own(new CheckoutCardsView(newCardPage));
    if (!(await this.hasLoaded(section.isReady))) return;
    this.section?.remove();
    this.section = section;
    this.fill(page());
    this.own(new CheckoutBreadcrumbView()).render({ step: 2, container: this.$content });
    this.$('#paymentMethod').append(section.el);
    const offerToContinue = () => this.$('.action-bar').prop('hidden', !section.cards.length);
    this.listenTo(section.cards, 'remove', offerToContinue);
    offerToContinue();
  }

  private selectPaymentMethod(event: JQuery.TriggeredEvent): Promise<void> {
    return sendForm(event, {
      send: ({ wallet_card_id: cardId }) => {
        if (!cardId) throw new FormError(t('shop.payment.none'));
        return CheckoutModel.getSingleton().addPaymentMethod({ cardId });
      },
      done: () => leavePayment(this.isFromReview),
      refused: (_meta, failure) => explainRefusal(failure),
    });
  }

  /**
   * Loads the page again when customers come back, because they may have added a card or selected another one since.
   */
  override onEnter(): void {
    if (hasCart()) this.loadAll();
  }
}
