import { PageView } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import type { CheckoutRegisterComponent } from '@/modules/shop/checkout/checkoutRegisterComponent/CheckoutRegisterComponent';
import { currentAddress } from '@/navigation/returnAddress';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { ConnectionManager } from '@/util/connectionManager';
import { LoginManager } from '@/util/LoginManager';
import { loadCode } from '@/util/onDemand';
import { signIn } from '@/views/accountForms';
import { sendForm } from '@/views/forms';
import { ProviderButtons } from '@/views/ProviderButtons';
import checkoutLogin from './checkoutLogin.html?template';
import regularLogin from './regularLogin.html?template';
import './login.scss';

const checkoutPage = '/shop/shipping-address/';

/**
 * The sign-in page. On the way to the checkout, it also lets customers continue without an account.
 */
export class LoginView extends PageView {
  isEcommerceLogin!: boolean;
  private newcomers?: CheckoutRegisterComponent;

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
    this.open();
    if (this.isEcommerceLogin) this.fillCheckout();
    else this.fillRegular();
    return this;
  }

  /** Draws the form for customers without an account. It depends on the cart, so every visit draws it again. */
  override onEnter(): void {
    if (this.newcomers) this.$el.toggleClass('wRegistration', this.newcomers.render().forceLogin);
  }

  private fillRegular(): void {
    const hasProviders = LoginManager.isShowAppleButton() || LoginManager.isShowGoogleButton();
    this.fill(regularLogin({ hasProviders }));
    if (!hasProviders) return;
    const providers = { el: this.$('.signInProviders'), appleText: t('login.button.apple') };
    this.own(new ProviderButtons(providers)).render();
  }

  private async fillCheckout(): Promise<void> {
    const shop = loadCode(
      () => import('@/modules/shop/checkout/checkoutRegisterComponent/CheckoutRegisterComponent'),
    );
    if (!(await this.hasLoaded(shop))) return;
    const { CheckoutRegisterComponent } = await shop;
    this.$content.html(checkoutLogin());
    this.newcomers = this.own(new CheckoutRegisterComponent({ el: this.$('.userLogIn__options') }));
    this.onEnter();
    this.announce();
  }

  private login(event: JQuery.TriggeredEvent): Promise<void> {
    ConnectionManager.check();
    AnalyticsManager.event('login', 'click', '');
    const redirectUrl = this.isEcommerceLogin ? checkoutPage : undefined;
    const refusal = { username: t('login.error.email'), password: t('login.error.password') };
    return sendForm(event, {
      send: ({ username, password }) => signIn(username, password, { redirectUrl }, refusal),
    });
  }
}
