import { Memberships } from '@/collections/memberships';
import { whileLoading } from '@/lib/loading';
import type { PageParams } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import { enterCardOnPhone } from '@/shared/utils/phoneCardEntry';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { ErrorManager } from '@/util/ErrorManager';
import { CardEntryPageView } from '@/views/CardEntryPageView';

const addressBook = '/profile/shipping-billing/';

/** A new card for the wallet; someone who came to change the membership's card pays that with it, too. */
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
    this.leave(addressBook);
  }

  /** The card stays in the wallet even when the membership keeps its old one, as a banner then tells. */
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
