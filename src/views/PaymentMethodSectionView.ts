import $ from 'jquery';
import { View } from '@/lib/framework';
import { whileLoading } from '@/lib/loading';
import { t } from '@/lib/phrases';
import type { Card } from '@/models/card';
import { CardsCollection } from '@/shared/collections/CardsCollection';
import { ErrorManager, metaOf } from '@/util/ErrorManager';
import { ConfirmModal } from '@/views/ConfirmModal';
import { MembershipCardInUseModal } from '@/views/MembershipCardInUseModal';
import { offerAgain } from '@/views/partFailure';
import section from './paymentMethodSection.html?template';
import './paymentMethodSection.scss';

export interface PaymentMethodOptions {
  /** The chosen card; the wallet's default one unless given. */
  checkedCard?: string | number;
  disableRemoveCard?: boolean;
  /** People choose the card that pays their membership. */
  isUpdateMembershipPaymentMethodFlow?: boolean;
  /** Where people enter another one. */
  newCardPage?: string;
}

/**
 * The saved cards, to choose the default one and to remove some. It fetches them itself, and `isReady` settles then:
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
    const isDone = await this.change(this.cards.setDefaultCard(chosen.id), t('wallet.defaultChanged'));
    if (isDone) for (const card of this.cards.models) card.set({ is_default: card === chosen });
    else this.render();
  }

  /** The card that pays the membership stays until another one does. */
  showConfirmModalRemoveCreditcard({ currentTarget }: JQuery.TriggeredEvent): void {
    const card = this.cards.get($(currentTarget).data('card'))!;
    if (card.get('is_membership_card')) MembershipCardInUseModal.show();
    else ConfirmModal.confirm(() => this.removeCard(card));
  }

  protected async removeCard(card: Card): Promise<void> {
    const isDone = await this.change(this.cards.removeCard(card.id), t('wallet.removed'));
    if (isDone) this.cards.remove(card);
  }

  private async change(request: PromiseLike<unknown>, success: string): Promise<boolean> {
    try {
      await this.when(whileLoading(request));
      ErrorManager.renderModalSuccess(success);
      return true;
    } catch (failure) {
      ErrorManager.renderErrors(metaOf(failure));
      return false;
    }
  }
}
