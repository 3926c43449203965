import $ from 'jquery';
import { api } from '@/lib/api';
import { t } from '@/lib/phrases';
import page from '@/templates/resetPassword.html?template';
import { ErrorManager } from '@/util/ErrorManager';
import { AccountFormView, queryValue } from '@/views/AccountFormView';

/** Sets a new password for the account that the e-mail's link names, and signs it in. */
export class ResetPasswordView extends AccountFormView {
  hash!: string;

  override preinitialize(): void {
    this.template = page;
    this.events = { 'submit .e-submit-form': this.resetPassword };
  }

  override initialize(): void {
    this.hash = queryValue('hash');
  }

  private resetPassword(event: JQuery.TriggeredEvent): Promise<void> {
    return this.submit(event, async () => {
      const password = this.value('tessaron_form_password');
      const repeatPassword = this.value('tessaron_form_repeatPassword');
      if (!password || !repeatPassword) {
        return ErrorManager.renderModalError(t('reset-password.error.empty'));
      }
      if (password !== repeatPassword)
        return ErrorManager.renderModalError(t('reset-password.error.different'));
      const request = $.post(api`/api/users/resetpassword.json`, {
        hash: this.hash,
        password,
        repeatPassword,
      });
      const reset = await this.send(request, (meta) => ErrorManager.renderErrors(meta));
      if (reset) await this.signIn(reset.answer.data.email, password, t('login.error.refused'));
    });
  }
}
