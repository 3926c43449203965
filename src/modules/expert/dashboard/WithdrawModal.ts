import { api, send } from '@/lib/api';
import { t } from '@/lib/phrases';
import { ModalComponent } from '@/shared/views/modalComponent/ModalComponent';
import { ErrorManager } from '@/util/ErrorManager';
import { sendForm } from '@/views/forms';
import dialog from './withdraw.html?template';

interface Withdrawal {
  /** The email address of the saved wallet account. Empty if the expert has saved none. */
  account: string;
  /**
   * Loads the balance again. Also called after a failure, because the withdrawal may have succeeded although its
   * response got lost.
   */
  refresh(): void;
}

/** The dialog in which experts withdraw their balance to their wallet account. */
export class WithdrawModal extends ModalComponent<Withdrawal> {
  override preinitialize(): void {
    this.modalId = '#dashboard-dialog';
    this.template = dialog;
    this.events = { 'submit .styler-withdraw-form': this.makeWithdraw };
  }

  private makeWithdraw(event: JQuery.TriggeredEvent): Promise<void> {
    const stale = [api`/api/stylers/me/stats.json`, api`/api/stylers/me/profile.json`];
    return sendForm(event, {
      send: (data) =>
        send(api`/api/stylers/me/balance/withdraw.json`, data, { slow: true, stale }).always(() =>
          this.data.refresh(),
        ),
      done: () => {
        this.hide();
        ErrorManager.renderModalSuccess(t('dashboard.withdrawDone'));
      },
    });
  }
}
