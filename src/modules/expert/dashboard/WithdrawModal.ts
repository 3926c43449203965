import { api, send } from '@/lib/api';
import { t } from '@/lib/phrases';
import { ModalComponent } from '@/shared/views/modalComponent/ModalComponent';
import { ErrorManager } from '@/util/ErrorManager';
import { sendForm } from '@/views/forms';
import dialog from './withdraw.html?template';

interface Withdrawal {
  /** The e-mail address of the wallet that got the last one. */
  account: string;
  /** Shows the balance anew: also after a failure, as only the answer may have got lost. */
  refresh(): void;
}

/** Has the balance paid out. */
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
