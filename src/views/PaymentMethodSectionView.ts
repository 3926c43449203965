import $ from 'jquery';
import { View } from '@/lib/framework';
import { t } from '@/lib/phrases';
import type { Card } from '@/models/card';
import { CardsCollection } from '@/shared/collections/CardsCollection';
import { ErrorManager } from '@/util/ErrorManager';
import { ConfirmModal } from '@/views/ConfirmModal';
import { succeeds } from '@/views/forms';
import { MembershipCardInUseModal } from '@/views/MembershipCardInUseModal';
import { offerAgain } from '@/views/partFailure';
import section from './paymentMethodSection.html?template';
import './paymentMethodSection.scss';

export interface PaymentMethodOptions {
  /** The id of the selected card. By default, this is the customer's default card. */
  checkedCard?: string | number;
  disableRemoveCard?: boolean;
  /** True if customers select the card that pays for their membership. */
  isUpdateMembershipPaymentMethodFlow?: boolean;
  /** The address of the page for entering a new card. */
  newCardPage?: string;
}

/**
 * The list of the customer's saved cards, in which they select the default card and remove cards. The view loads the
 * cards itself, and `isReady` resolves when they are loaded:
 *
 *     const cards = this.own(new PaymentMethodSectionView());
 *     if (await this.hasLoaded(cards.isReady)) this.$('#paymentMethod').append(cards.el);
 */
export class PaymentMethodSectionView extends View<Card> {
  cards!: CardsCollection;
  isReady!: PromiseLike<unknown>;

  override preinitialize(): void {
    this.events = {
      'click [type="radio"]': this.setDefaultCard,
      'click .e-remove-card': this.showConfirmModalRemoveCreditcard,
    };
  }

  override initialize(): void {
    this.cards = new CardsCollection();
    this.$el.html('<ul class="list" aria-hidden="true"><li class="skeleton"></li></ul>');
    offerAgain(this, this.cards, t('partFailure.cards'));
    this.listenTo(this.cards, 'sync remove', () => this.render());
    this.isReady = this.cards.fetch();
  }

  override render(options: PaymentMethodOptions = {}): this {
    const { isUpdateMembershipPaymentMethodFlow: isForMembership = false } = options;
    const { newCardPage = '/profile/payment-method/new/' } = options;
    this.$el.html(
      section({
        cards: this.cards.toJSON(),
        checkedCard: options.checkedCard || this.cards.findWhere({ is_default: true })?.id,
        disableRemoveCard: !!options.disableRemoveCard,
        isUpdateMembershipPaymentMethodFlow: isForMembership,
        newCardPage,
        newCard: newCardPage + (isForMembership ? '?isUpdateMembershipPaymentMethodFlow=true' : ''),
      }),
    );
    return this;
  }

  async setDefaultCard({ currentTarget }: JQuery.TriggeredEvent): Promise<void> {
    const chosen = this.cards.get($(currentTarget).val() as string)!;
    if (!(await succeeds(this, this.cards.setDefaultCard(chosen.id)))) return void this.render();
    for (const card of this.cards.models) card.set({ is_default: card === chosen });
    ErrorManager.renderModalSuccess(t('wallet.defaultChanged'));
  }

  /**
   * Removes a card after the customer has confirmed it. The card that pays for the membership can't be removed, so a
   * dialog offers to use another card for the membership first.
   */
  showConfirmModalRemoveCreditcard({ currentTarget }: JQuery.TriggeredEvent): void {
    const card = this.cards.get($(currentTarget).data('card'))!;
    if (card.get('is_membership_card')) MembershipCardInUseModal.show();
    else ConfirmModal.confirm(() => this.removeCard(card));
  }

  protected async removeCard(card: Card): Promise<void> {
    if (!(await succeeds(this, this.cards.removeCard(card.id)))) return;
    this.cards.remove(card);
    ErrorManager.renderModalSuccess(t('wallet.removed'));
  }
}
