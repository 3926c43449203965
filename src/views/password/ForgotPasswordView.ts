import $ from 'jquery';
import { api } from '@/lib/api';
import page from '@/templates/forgotPassword.html?template';
import { ErrorManager } from '@/util/ErrorManager';
import { AccountFormView } from '@/views/AccountFormView';

/** Asks for the e-mail whose link sets a new password. */
export class ForgotPasswordView extends AccountFormView {
  override preinitialize(): void {
    this.template = page;
    this.events = { 'submit form': this.sendEmail };
  }

  private sendEmail(event: JQuery.TriggeredEvent): Promise<void> {
    return this.submit(event, async () => {
      const username = this.value('tessaron_forgot_password_email');
      const sent = await this.send($.post(api`/api/users/forgotpassword.json`, { username }), (meta) =>
        ErrorManager.renderErrorsInModal(meta),
      );
      if (sent) ErrorManager.renderModalSuccess(sent.answer.meta.message);
    });
  }
}
