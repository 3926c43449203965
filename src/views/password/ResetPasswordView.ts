/*
 * Sends the new password together with the code from the page's address, then signs the person in.
 * The code is read once, when the view is initialized, and every submit reuses it. The email
 * address for the sign-in comes from the server's response, while the password is the one just
 * typed.
 */
import { api, send } from '@/lib/api';
import { PageView } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import page from '@/templates/resetPassword.html?template';
import { signInAfter } from '@/views/accountForms';
import { FormError, sendForm } from '@/views/forms';
import { linkCode } from './linkCode';

/** The page to set a new password, which people open by a link in an email. It then signs them in. */
export class ResetPasswordView extends PageView {
  hash!: string;

  override preinitialize(): void {
    this.template = page;
    this.events = { 'submit .e-submit-form': this.resetPassword };
  }

  override initialize(): void {
    this.hash = linkCode();
  }

  private resetPassword(event: JQuery.TriggeredEvent): Promise<void> {
    return sendForm(event, {
      send: async ({ password, repeatPassword }) => {
        // Both checks run before the request: "abc1" with "abc2" passes this one and stops at the
        // next, so nothing is sent.
        if (!password || !repeatPassword) throw new FormError(t('reset-password.error.empty'));
        if (password !== repeatPassword) throw new FormError(t('reset-password.error.different'));
        const passwords = { hash: this.hash, password, repeatPassword };
        const { data } = await send(api`/api/users/resetpassword.json`, passwords);
        return { email: data.email, password };
      },
      done: ({ email, password }) => signInAfter(t('reset-password.saved'), email, password),
    });
  }
}
