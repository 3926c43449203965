/*
 * Runs two forms on one page: one posts an email address to request an invitation, the other
 * checks a code. After a successful request, the page switches to the tab for the code. The kind
 * of account is part of both API addresses, and it also picks the registration page that opens at
 * the end.
 */
import Tab from 'bootstrap/js/dist/tab';
import type { AccountKind } from '@/config';
import { api, get, send } from '@/lib/api';
import { PageView } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import page from '@/templates/requestInvite.html?template';
import { ErrorManager } from '@/util/ErrorManager';
import { FormError, sendForm } from '@/views/forms';
import '@/views/accountForm.scss';

/**
 * The page to request an invitation and to enter its code. A valid code opens the registration for this kind of
 * account.
 */
export class RequestInvitationView extends PageView {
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
    return sendForm(event, {
      send: ({ email }) => send(api`/api/${this.kind}/invitation.json`, { email }),
      done: () => {
        ErrorManager.renderModalSuccess(t('expert-requestinvite.notification.email.success'));
        // `renderPage` passes `cid` to the template as `id`, and this selector relies on the tab's
        // id being built from it.
        Tab.getOrCreateInstance(this.$(`#${this.cid}-code-tab`)[0]!).show();
      },
    });
  }

  private submitCode(event: JQuery.TriggeredEvent): Promise<void> {
    return sendForm(event, {
      send: async ({ code }) => {
        // Spaces don't count as a code: "  " stops here without a request, and " AB12 " is checked
        // as "AB12".
        if (!code.trim()) throw new FormError(t('expert-requestinvite.notification.code.empty'));
        await get(api`/api/${this.kind}/invitation/${code.trim()}/check.json`);
      },
      done: () => app.navigate(this.kind === 'users' ? '/user/register/' : '/expert/register/'),
    });
  }
}
