import { Memberships } from '@/collections/memberships';
import { whileLoading } from '@/lib/loading';
import type { PageParams } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import { enterCardOnPhone } from '@/shared/utils/phoneCardEntry';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { ErrorManager } from '@/util/ErrorManager';
import { CardEntryPageView } from '@/views/CardEntryPageView';

const addressBook = '/profile/shipping-billing/';

/**
 * The page on which customers save a new card. If they wanted to change the card of their membership, the new card also
 * pays for that.
 */
export class NewPaymentMethodView extends CardEntryPageView {
  constructor(private isUpdateMembershipPaymentMethodFlow: boolean) {
    super();
  }

  override async initIframe(): Promise<void> {
    if (!DeviceDetectionManager.isNativeApp()) return super.initIframe();
    const isSaved = await this.when(enterCardOnPhone({ route: 'account' }));
    if (isSaved) app.navigate(addressBook, { replace: true, params: { reverse: true } });
    else this.leave(addressBook);
  }

  override async useCard(id: number): Promise<void> {
    if (this.isUpdateMembershipPaymentMethodFlow) await this.updateMembershipPaymentMethod(id);
    if (this.isCurrent) this.leave(addressBook);
  }

  /**
   * Pays for the membership with the new card. If this fails, a banner says so, and the membership keeps its previous
   * card.
   */
  private async updateMembershipPaymentMethod(id: number): Promise<void> {
    const memberships = new Memberships();
    try {
      await whileLoading(memberships.fetch());
      await whileLoading(memberships.payWith(id));
      ErrorManager.renderModalSuccess(t('membership.payment.updated'));
    } catch {
      ErrorManager.renderModalError(t('membership.payment.notUpdated'));
    }
  }
}

export default ({ isUpdateMembershipPaymentMethodFlow }: PageParams) =>
  new NewPaymentMethodView(!!isUpdateMembershipPaymentMethodFlow);
