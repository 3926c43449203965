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

/** The page on which people join the stores' membership program by entering a card. */
export class MembershipNewCardView extends CardEntryPageView {
  /**
   * Shows the form for the card. Members see their dashboard instead, so that nobody joins twice. The phone app only
   * says that people can join on the web site or in a store.
   */
  override async initIframe(): Promise<void> {
    if (DeviceDetectionManager.isNativeApp()) {
      const button = { href: '/membership/', text: t('membership.join.phone.button') };
      this.fill(emptyContent({ title: t('membership.join.phone.title'), icon: 'payment', button }));
      return;
    }
    const isMember = this.isMember();
    if (!(await this.hasLoaded(isMember))) return;
    if (await isMember) app.navigate('/membership/dashboard/', { replace: true });
    else await super.initIframe();
  }

  override async useCard(id: number): Promise<void> {
    try {
      await this.when(whileLoading(this.savePaymentMethod(id)));
    } catch {
      ErrorManager.renderModalError(t('global.error.unknown'));
      this.offerToJoinAgain(id);
      return;
    }
    // Removes the card form, because it would load again when people come back to this page.
    this.$content.empty();
    app.navigate('/membership/thank-you/');
  }

  private async savePaymentMethod(wallet_id: number): Promise<void> {
    const [type] = await this.getMembershipTypes();
    const stale = [membershipsAddress()];
    try {
      if (!(await this.isMember()))
        await send(api`/api/users/membership.json`, { wallet_id, membership_id: type!.sku_id }, { stale });
    } catch (failure) {
      // The person may have joined although the response got lost, in this attempt or an earlier one.
      if (!(await this.isMember())) throw failure;
      ErrorManager.clearErrors();
    }
    UserManager.reloadUser();
  }

  private async isMember(): Promise<boolean> {
    return (await UserManager.requestUser()).has_membership === true;
  }

  private getMembershipTypes() {
    return get<{ sku_id: string }[]>(commerce`/membership/types/`);
  }

  /** Offers to try again with the card that was just saved. */
  private offerToJoinAgain(id: number): void {
    this.fill(joinFailed());
    this.$('.e-join-again').one('click', () => this.useCard(id));
  }
}
