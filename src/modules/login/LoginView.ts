import { t } from '@/lib/phrases';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { ConnectionManager } from '@/util/connectionManager';
import { ErrorManager } from '@/util/ErrorManager';
import { LoginManager } from '@/util/LoginManager';
import { currentAddress } from '@/util/returnAddress';
import { AccountFormView } from '@/views/AccountFormView';
import { ProviderButtons } from '@/views/ProviderButtons';
import checkoutLogin from './checkoutLogin.html?template';
import regularLogin from './regularLogin.html?template';
import './login.scss';

const checkoutPage = '/shop/shipping-address/';

function showRefusal(): void {
  ErrorManager.renderErrors({
    errors: { username: t('login.error.email'), password: t('login.error.password') },
  });
  ErrorManager.renderModalError(t('login.error.refused'));
}

/** Signs an existing account in; on the way to the checkout it goes on there. */
export class LoginView extends AccountFormView {
  isEcommerceLogin!: boolean;

  override preinitialize(): void {
    this.events = {
      'submit .login__form': this.login,
      'click .e-btn-fb': () => LoginManager.loginFb(checkoutPage),
    };
  }

  override initialize(): void {
    this.isEcommerceLogin = currentAddress().includes('shop');
  }

  override renderPage(): this {
    this.$el.toggleClass('shop wo-aside userLogIn', this.isEcommerceLogin);
    const hasProviders = LoginManager.isShowAppleButton() || LoginManager.isShowGoogleButton();
    this.open().fill(this.isEcommerceLogin ? checkoutLogin() : regularLogin({ hasProviders }));
    if (!this.isEcommerceLogin && hasProviders) {
      const providers = new ProviderButtons({
        el: this.$('.signInProviders'),
        appleText: t('login.button.apple'),
      });
      this.own(providers).render();
    }
    return this;
  }

  private login(event: JQuery.TriggeredEvent): Promise<void> {
    return this.submit(event, async () => {
      ConnectionManager.check();
      AnalyticsManager.event('login', 'click', '');
      await this.signIn(
        this.value('tessaron_form_username'),
        this.value('tessaron_form_password'),
        showRefusal,
        {},
        this.isEcommerceLogin ? checkoutPage : undefined,
      );
    });
  }
}
