import Tab from 'bootstrap/js/dist/tab';
import $ from 'jquery';
import type { AccountKind } from '@/config';
import { api } from '@/lib/api';
import { t } from '@/lib/phrases';
import page from '@/templates/requestInvite.html?template';
import { ErrorManager } from '@/util/ErrorManager';
import { AccountFormView } from '@/views/AccountFormView';

/** Asking for an invitation, and entering its code, which opens the registration of that kind of account. */
export class RequestInvitationView extends AccountFormView {
  private kind: AccountKind;

  constructor({ kind }: { kind: AccountKind }) {
    super();
    this.kind = kind;
  }

  override preinitialize(): void {
    this.events = { 'submit .invite': this.submitRequest, 'submit .code': this.submitCode };
  }

  override renderPage(): this {
    return this.open().fill(page({ id: this.cid }));
  }

  private submitRequest(event: JQuery.TriggeredEvent): Promise<void> {
    return this.submit(event, async () => {
      const email = String(this.$('.e-email-field').val());
      const request = $.post(api`/api/${this.kind}/invitation.json`, { email });
      if (!(await this.send(request, (meta) => ErrorManager.renderErrorsInModal(meta)))) return;
      ErrorManager.renderModalSuccess(t('expert-requestinvite.notification.email.success'));
      Tab.getOrCreateInstance(this.$(`#${this.cid}-code-tab`)[0]!).show();
    });
  }

  private submitCode(event: JQuery.TriggeredEvent): Promise<void> {
    return this.submit(event, async () => {
      const code = String(this.$('.e-code-field').val()).trim();
      if (!code) return ErrorManager.renderModalError(t('expert-requestinvite.notification.code.empty'));
      const check = $.get(api`/api/${this.kind}/invitation/${code}/check.json`);
      if (!(await this.send(check, (meta) => ErrorManager.renderErrorsInModal(meta)))) return;
      app.navigate(this.kind === 'users' ? '/user/register/' : '/expert/register/');
    });
  }
}
