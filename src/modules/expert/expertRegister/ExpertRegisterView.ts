import { PageView } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import { TokenManager } from '@/tokenmanager';
import { AddressManager } from '@/util/AddressManager';
import { ErrorManager } from '@/util/ErrorManager';
import { signInAfter } from '@/views/accountForms';
import { Combobox } from '@/views/components/Combo';
import { sendForm } from '@/views/forms';
import { createAccount } from '@/views/user/registration';
import page from './expertRegister.html?template';

/** The page on which experts create an account. After that, it opens the list of questions. */
export class ExpertRegisterView extends PageView {
  override preinitialize(): void {
    this.events = { 'submit .styler-register-form': this.register };
  }

  override renderPage(): this {
    this.open().fill(page());
    this.own(
      new Combobox({
        el: this.$('.e-country')[0],
        values: AddressManager.getCountries(),
        comboId: 'country_code',
      }),
    );
    return this;
  }

  private register(event: JQuery.TriggeredEvent): Promise<void> {
    return sendForm(event, {
      send: (data) => createAccount(data, 'stylers'),
      done: async (data) => {
        const redirectUrl = '/educational-center/questions/';
        const password = data['user[plainPassword][first]'];
        await signInAfter(t('register.done'), data['user[email]'], password, { redirectUrl });
        if (TokenManager.tokenExists()) ErrorManager.renderModalSuccess(t('expert-register.done'));
      },
    });
  }
}
