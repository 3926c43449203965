import { Memberships } from '@/collections/memberships';
import { stringToDate } from '@/lib/dates';
import { View } from '@/lib/framework';
import { whileLoading } from '@/lib/loading';
import { t } from '@/lib/phrases';
import type { PageRecord } from '@/navigation/Navigator';
import { ModalComponent } from '@/shared/views/modalComponent/ModalComponent';
import { ErrorManager } from '@/util/ErrorManager';
import { standBeside } from '@/views/besidePage';
import { ConfirmModal } from '@/views/ConfirmModal';
import cancelled from './cancelled.html?template';
import cancelMembership from './cancelMembership.html?template';
import content from './membershipAside.html?template';
import './membershipAside.scss';

const modalId = '#membership__cancelSubscription';

/**
 * The price and the card of the membership, the date of the next payment, and a link to cancel. Wide windows show this
 * beside the dashboard, and narrow ones at its end.
 */
export class MembershipAsideComponent extends View {
  memberships!: Memberships;

  override preinitialize(): void {
    this.className = 'membershipAside';
    this.events = { 'click .e-cancel-membership': this.showModal, 'click .e-load-again': this.load };
  }

  override initialize(): void {
    this.memberships = new Memberships();
  }

  renderPage({ view }: PageRecord): void {
    standBeside(this, view, '.memberDashboard__aside');
    this.load();
  }

  async load(): Promise<void> {
    try {
      await this.when(whileLoading(this.memberships.fetch()));
      this.render();
    } catch {
      this.$el.html(content({ hasFailed: true }));
    }
  }

  override render(): this {
    const { wallet_card = {}, membership_type } = this.memberships.held?.for_template() ?? {};
    const date = membership_type && nextPayment(membership_type.next_payment_date);
    this.$el.html(content({ wallet_card: wallet_card ?? {}, membership_type, date }));
    return this;
  }

  showModal(event: JQuery.TriggeredEvent): void {
    event.preventDefault();
    ConfirmModal.confirm(() => this.cancelSubscription(), { template: cancelMembership, modalId });
  }

  /** Cancels the membership, and then shows a dialog that confirms it. If this fails, a banner shows the error. */
  private async cancelSubscription(): Promise<void> {
    try {
      await this.when(whileLoading(this.cancel()));
    } catch {
      return;
    }
    new ModalComponent({ template: cancelled, modalId, onHide: () => app.goBackOr('/profile/') }).show();
  }

  private async cancel(): Promise<void> {
    try {
      await this.memberships.held!.cancel();
    } catch (failure) {
      // The shop may have canceled the membership although the response got lost. So this checks whether the owner still
      // has a membership.
      await this.memberships.fetch({ cache: false });
      if (this.memberships.held) throw failure;
      ErrorManager.clearErrors();
    }
  }
}

function nextPayment(text: string): string {
  const date = stringToDate(text);
  if (typeof date === 'string') return date;
  return t('membershipDashboardAside.datetime', {
    month: t(`global.date.months.${date.getMonth()}`),
    day: String(date.getDate()),
    year: date.getFullYear(),
  });
}
