import { api, send } from '@/lib/api';
import { PageView } from '@/lib/PageView';
import page from '@/templates/forgotPassword.html?template';
import { ErrorManager } from '@/util/ErrorManager';
import { sendForm } from '@/views/forms';
import '@/views/accountForm.scss';

/** The page for people who have forgotten their password. It sends them an email with a link to set a new one. */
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
