import Backbone from 'backbone';
import { PageView } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import { signUpOrigin } from '@/shared/utils/signUpOrigin';
import page from '@/templates/user/register.html?template';
import { LoginManager } from '@/util/LoginManager';
import { UrlManager } from '@/util/UrlManager';
import { signInAfter } from '@/views/accountForms';
import { sendForm } from '@/views/forms';
import { ProviderButtons } from '@/views/ProviderButtons';
import { createAccount, declareRegistrationFields, missingFields, registrationOf } from './registration';

/** Joining as a pet owner, by e-mail or through a provider. */
export class EmailRegisterView extends PageView {
  override preinitialize(): void {
    this.events = {
      'click .btn-fb': () => LoginManager.loginFb(),
      'submit .user-register-form': this.register,
    };
  }

  override initialize(): void {
    declareRegistrationFields();
  }

  override renderPage(): this {
    const appname = t('global.app.name');
    this.open().fill(
      page({
        appname,
        opening: opening(appname),
        loginAddress: `/login/${isJoining() ? '?flow=membership' : ''}`,
      }),
    );
    const providers = { el: this.$('.signInProviders'), appleText: t('register.apple.button') };
    this.own(new ProviderButtons(providers)).render();
    this.selectCountry(navigator.language);
    return this;
  }

  /** Chooses the country that the browser's language names: "en-GB". */
  private selectCountry(language: string): void {
    const country = language.split('-')[1]?.toUpperCase();
    const select = this.$('#tessaron_form_country');
    if (select.find('option').is((_index, option) => (option as HTMLOptionElement).value === country)) {
      select.val(country!);
    }
  }

  private register(event: JQuery.TriggeredEvent): Promise<void> {
    return sendForm(event, {
      check: (data) => missingFields(registrationOf(data)),
      send: (data) =>
        createAccount({ ...registrationOf(data), ...signUpOrigin(isJoining() ? 'membership' : undefined) }),
      done: (data) => {
        const origin = { status: 'register', source: 'form' } as const;
        return signInAfter(t('register.done'), data.email, data['plainPassword[first]'], origin);
      },
    });
  }
}

const isJoining = () => UrlManager.isInFlow(Backbone.history.getFragment(), 'membership');

/** Why the person is here, when a question or a practice waits for the account. */
function opening(appname: string): string {
  if (sessionStorage.getItem('pendingQuestion')) return t('register.opening.fromwidget', { appname });
  return localStorage.getItem('practice') ? t('register.opening.frompractice', { appname }) : '';
}
