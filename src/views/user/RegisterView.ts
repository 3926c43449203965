/*
 * Draws the registration page for pet owners, and turns its form into an account followed by a
 * sign-in. The parent class reads the fields and creates the account, while this class adds the
 * context: the membership flow, a pending question or a practice. The flow comes from the address
 * and the other two from browser storage. They are looked up when needed, not kept in the view.
 */
import Backbone from 'backbone';
import { t } from '@/lib/phrases';
import { signUpOrigin } from '@/shared/utils/signUpOrigin';
import page from '@/templates/user/register.html?template';
import { ErrorManager } from '@/util/ErrorManager';
import { LoginManager } from '@/util/LoginManager';
import { UrlManager } from '@/util/UrlManager';
import { ProviderButtons } from '@/views/ProviderButtons';
import { RegistrationFormView } from './RegistrationFormView';
import { missingFields } from './registration';

/** Joining as a pet owner, by e-mail or through a provider. */
export class RegisterView extends RegistrationFormView {
  override preinitialize(): void {
    this.events = {
      'click .btn-fb': () => LoginManager.loginFb(),
      'submit .user-register-form': this.register,
    };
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
    // This has to follow `fill`, because the country list is part of the page that it draws.
    this.selectCountry(navigator.language);
    return this;
  }

  /** Chooses the country that the browser's language names: "en-GB". */
  private selectCountry(language: string): void {
    // "en-gb" gives "GB". A plain "en" gives undefined, which equals no option's value, so the
    // selection stays as it was drawn.
    const country = language.split('-')[1]?.toUpperCase();
    const select = this.$('#tessaron_form_country');
    // The option has to exist first: given a value that no option has, jQuery's `val` would clear
    // the selection.
    if (select.find('option').is((_index, option) => (option as HTMLOptionElement).value === country)) {
      select.val(country!);
    }
  }

  private register(event: JQuery.TriggeredEvent): Promise<void> {
    return this.submit(event, async () => {
      const data = { ...this.registration(), ...signUpOrigin(isJoining() ? 'membership' : undefined) };
      const missing = missingFields(data);
      if (missing.length) return this.showMissing(missing);
      // On false, `createAccount` has already shown the refusal at the form, so all that is left
      // is to skip the sign-in.
      if (!(await this.createAccount(data))) return;
      const origin = { status: 'register', source: 'form' } as const;
      await this.signIn(data.email, data['plainPassword[first]'], t('login.error.refused'), origin);
    });
  }

  private showMissing(missing: { field: string; title: string }[]): void {
    ErrorManager.renderTooltipErrors(
      missing.map(({ field, title }) => ({ element: this.$(`#tessaron_form_${field}`), title })),
    );
    this.$(`#tessaron_form_${missing[0]!.field}`).trigger('focus');
  }
}

/**
 * This is a function so that each call looks at the current address, not at the one from when the
 * module loaded.
 */
const isJoining = () => UrlManager.isInFlow(Backbone.history.getFragment(), 'membership');

/** Why the person is here, when a question or a practice waits for the account. */
function opening(appname: string): string {
  // A pending question takes precedence if a practice is stored too.
  if (sessionStorage.getItem('pendingQuestion')) return t('register.opening.fromwidget', { appname });
  return localStorage.getItem('practice') ? t('register.opening.frompractice', { appname }) : '';
}
