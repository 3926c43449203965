import { api, send } from '@/lib/api';
import { PageView } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import { ErrorManager } from '@/util/ErrorManager';
import { sendForm } from '@/views/forms';
import { linkCode } from '@/views/password/linkCode';
import page from './createPassword.html?template';
import '@/views/accountForm.scss';
import './createPassword.scss';

const minLength = 8;

/** The page on which people choose the first password of an account that was created without one. */
export class CreatePasswordView extends PageView {
  hash!: string;

  override preinitialize(): void {
    this.template = page;
    this.events = { 'input input': this.checkPasswordMatch, 'submit .e-submit-form': this.resetPassword };
  }

  override initialize(): void {
    this.hash = linkCode();
  }

  /**
   * Enables the submit button when the password is long enough and both fields are equal. Until then, shows what is
   * wrong.
   */
  checkPasswordMatch(): void {
    const [password, repeatPassword] = this.$('input')
      .get()
      .map((field) => (field as HTMLInputElement).value) as [string, string];
    const tooShort =
      (!password && t('global.validations.create-password')) ||
      (password.length < minLength && t('global.validations.minimum-size-password'));
    const differs = password !== repeatPassword;
    this.$('.e-submit').prop('disabled', tooShort || differs);
    this.$('#tessaron_form_repeatPassword').prop('disabled', !!tooShort);
    if (tooShort) this.showMessage('.e-password-error', tooShort);
    else if (differs && repeatPassword) {
      this.showMessage('.e-confirm-password-error', t('global.validations.password-dont-match'));
    } else this.$('.e-password-error, .e-confirm-password-error').prop('hidden', true);
  }

  private showMessage(place: string, message: string): void {
    this.$(place).html(message).prop('hidden', false);
  }

  private resetPassword(event: JQuery.TriggeredEvent): Promise<void> {
    return sendForm(event, {
      send: ({ password, repeatPassword }) => {
        const passwords = { hash: this.hash, password, repeatPassword };
        return send(api`/api/users/password/create.json`, passwords, { method: 'PUT' });
      },
      done: () => {
        ErrorManager.renderModalSuccess(t('createPassword.success'));
        return '/';
      },
      refused: () => ErrorManager.renderModalError(t('global.error.unknown')),
    });
  }
}
