import { PageView } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import { ErrorManager } from '@/util/ErrorManager';
import { sendForm } from '@/views/forms';
import { MembershipPaymentMethodSectionView } from './MembershipPaymentMethodSectionView';
import page from './updatePayment.html?template';

/** The page on which members select the saved card that pays for their membership. */
export class UpdatePaymentMethodView extends PageView {
  section?: MembershipPaymentMethodSectionView;

  override preinitialize(): void {
    this.events = { submit: this.updatePaymentMethod };
  }

  override async load(): Promise<void> {
    const section = this.own(new MembershipPaymentMethodSectionView());
    if (!(await this.hasLoaded(section.isReady))) return;
    this.section?.remove();
    this.section = section;
    this.fill(page({ isMember: !!section.memberships.held, hasCards: !!section.cards.length }));
    this.$('#paymentMethod').append(section.render().el);
  }

  updatePaymentMethod(event: JQuery.TriggeredEvent): Promise<void> {
    return sendForm(event, {
      send: ({ wallet_card_id }) => this.section!.memberships.payWith(wallet_card_id),
      done: () => {
        ErrorManager.renderModalSuccess(t('membership.payment.updated'));
        app.goBackOr('/membership/dashboard/');
      },
    });
  }
}
