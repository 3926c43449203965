import Backbone from 'backbone';
import { declarePartial } from '@/lib/partials';
import { t } from '@/lib/phrases';
import { countrySelect } from '@/templates/countrySelectPartial';
import page from '@/templates/user/register.html?template';
import { ErrorManager, type ErrorMeta } from '@/util/ErrorManager';
import { LoginManager } from '@/util/LoginManager';
import { RegisterService } from '@/util/RegisterService';
import { signUpOrigin } from '@/util/signUpOrigin';
import { UrlManager } from '@/util/UrlManager';
import { AccountFormView } from '@/views/AccountFormView';
import { ProviderButtons } from '@/views/ProviderButtons';
import { missingFields, type Registration } from './registration';

/** Joining as a pet owner, by e-mail or through a provider. */
export class RegisterView extends AccountFormView {
  override preinitialize(): void {
    this.events = {
      'click .btn-fb': () => LoginManager.loginFb(),
      'submit .user-register-form': this.register,
    };
  }

  override renderPage(): this {
    declarePartial('countrySelect', countrySelect);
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
    return this.submit(event, async () => {
      const data = this.registration();
      const missing = missingFields(data);
      if (missing.length) return this.showMissing(missing);
      const made = await this.send(RegisterService.register(data, 'users'), (meta, failure) => {
        if (failure.status === 429) return ErrorManager.renderModalError(failure.responseText);
        ErrorManager.renderErrors(withPasswordField(meta));
      });
      if (!made) return;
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

  private registration(): Registration {
    const field = (name: string) => this.value(`tessaron_form_${name}`);
    return {
      firstName: field('firstName'),
      lastName: field('lastName'),
      email: field('email'),
      'plainPassword[first]': field('first'),
      'plainPassword[second]': field('first'),
      country: field('country'),
      zipCode: field('zipCode'),
      ...signUpOrigin(isJoining() ? 'membership' : undefined),
    };
  }
}

/** The own API names the password by its record, the form by the part that people type. */
function withPasswordField(meta?: ErrorMeta): ErrorMeta | undefined {
  const password = ErrorManager.getError('first', meta?.errors?.plainPassword)[0];
  return password ? { ...meta, errors: { ...meta!.errors, first: password.msg } } : meta;
}

const isJoining = () => UrlManager.isInFlow(Backbone.history.getFragment(), 'membership');

/** Why the person is here, when a question or a practice waits for the account. */
function opening(appname: string): string {
  if (sessionStorage.getItem('pendingQuestion')) return t('register.opening.fromwidget', { appname });
  return localStorage.getItem('practice') ? t('register.opening.frompractice', { appname }) : '';
}
