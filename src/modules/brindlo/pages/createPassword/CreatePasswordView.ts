import $ from 'jquery';
import { api } from '@/lib/api';
import { t } from '@/lib/phrases';
import { ErrorManager } from '@/util/ErrorManager';
import { AccountFormView, queryValue } from '@/views/AccountFormView';
import page from './createPassword.html?template';
import './createPassword.scss';

const shortest = 8;

/** The first password of an account that was made without one. */
export class CreatePasswordView extends AccountFormView {
  hash!: string;

  override preinitialize(): void {
    this.template = page;
    this.events = { 'input input': this.checkPasswordMatch, 'submit .e-submit-form': this.resetPassword };
  }

  override initialize(): void {
    this.hash = queryValue('hash');
  }

  /** Lets the form go once both fields hold the same, long enough password; says what is missing until then. */
  checkPasswordMatch(): void {
    const { password, repeatPassword } = this.passwords();
    const tooShort =
      (!password && t('global.validations.create-password')) ||
      (password.length < shortest && t('global.validations.minimum-size-password'));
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

  private passwords(): { password: string; repeatPassword: string } {
    return {
      password: this.value('tessaron_form_password'),
      repeatPassword: this.value('tessaron_form_repeatPassword'),
    };
  }

  private resetPassword(event: JQuery.TriggeredEvent): Promise<void> {
    return this.submit(event, async () => {
      const data = { hash: this.hash, ...this.passwords() };
      const created = await this.send(
        $.ajax(api`/api/users/password/create.json`, { method: 'PUT', data }),
        () => ErrorManager.renderModalError(t('global.error.unknown')),
      );
      if (!created) return;
      ErrorManager.renderModalSuccess(t('createPassword.success'));
      app.navigate('/');
    });
  }
}
