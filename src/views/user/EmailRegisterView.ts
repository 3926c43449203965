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

/** The registration page for pet owners. They register with an email address, or with a provider such as Google. */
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

  /** Selects the country that is part of the browser's language: "en-GB" selects the United Kingdom. */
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

/**
 * Returns a text that says why an account is needed: for the pending question, or to join a practice. It can be empty.
 */
function opening(appname: string): string {
  if (sessionStorage.getItem('pendingQuestion')) return t('register.opening.fromwidget', { appname });
  return localStorage.getItem('practice') ? t('register.opening.frompractice', { appname }) : '';
}
