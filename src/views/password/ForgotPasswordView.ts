import { api, send } from '@/lib/api';
import { PageView } from '@/lib/PageView';
import page from '@/templates/forgotPassword.html?template';
import { ErrorManager } from '@/util/ErrorManager';
import { sendForm } from '@/views/forms';
import '@/views/accountForm.scss';

/** Asks for the e-mail whose link sets a new password. */
export class ForgotPasswordView extends PageView {
  override preinitialize(): void {
    this.template = page;
    this.events = { 'submit form': this.sendEmail };
  }

  private sendEmail(event: JQuery.TriggeredEvent): Promise<void> {
    return sendForm(event, {
      send: ({ username }) => send(api`/api/users/forgotpassword.json`, { username }),
      done: ({ meta }) => ErrorManager.renderModalSuccess(meta.message),
    });
  }
}
