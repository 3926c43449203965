import { api, commerce, get, send } from '@/lib/api';
import { whileLoading } from '@/lib/loading';
import { t } from '@/lib/phrases';
import { membershipsAddress } from '@/models/membership';
import emptyContent from '@/templates/emptyContent.html?template';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { ErrorManager } from '@/util/ErrorManager';
import { UserManager } from '@/util/UserManager';
import { CardEntryPageView } from '@/views/CardEntryPageView';
import joinFailed from './joinFailed.html?template';

/** Joins the stores' programme with a new card. */
export class MembershipNewCardView extends CardEntryPageView {
  private hasJoined = false;

  /** The phone app has no card page here: people join on the web site, or in a store. */
  override async initIframe(): Promise<void> {
    if (!DeviceDetectionManager.isNativeApp()) return super.initIframe();
    const button = { href: '/membership/', text: t('membership.join.phone.button') };
    this.fill(emptyContent({ title: t('membership.join.phone.title'), icon: 'payment', button }));
  }

  /** Someone who comes back after joining doesn't join twice. */
  override onEnter(): void {
    if (this.hasJoined) app.navigate('/membership/dashboard/', { replace: true });
    else super.onEnter();
  }

  override async useCard(id: number): Promise<void> {
    try {
      await this.when(whileLoading(this.savePaymentMethod(id)));
    } catch {
      ErrorManager.renderModalError(t('global.error.unknown'));
      this.offerToJoinAgain(id);
      return;
    }
    // Coming back would open the frame anew.
    this.$content.empty();
    app.navigate('/membership/thank-you/');
  }

  private async savePaymentMethod(wallet_id: number): Promise<void> {
    const [type] = await this.getMembershipTypes();
    const stale = [membershipsAddress()];
    await send(api`/api/users/membership.json`, { wallet_id, membership_id: type!.sku_id }, { stale });
    this.hasJoined = true;
    UserManager.reloadUser();
  }

  private getMembershipTypes() {
    return get<{ sku_id: string }[]>(commerce`/membership/types/`);
  }

  /** The card is saved by now: nobody has to type it again. */
  private offerToJoinAgain(id: number): void {
    this.fill(joinFailed());
    this.$('.e-join-again').one('click', () => this.useCard(id));
  }
}
