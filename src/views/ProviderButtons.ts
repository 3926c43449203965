import $ from 'jquery';
import { View, type ViewOptions } from '@/lib/framework';
import { t } from '@/lib/phrases';
import { openApple, signInWithApplePhone } from '@/platform/signIn';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { ErrorManager } from '@/util/ErrorManager';
import { LoggerManager } from '@/util/LoggerManager';
import { LoginManager } from '@/util/LoginManager';
import buttons from './providerButtons.html?template';

interface ProviderButtonsOptions extends ViewOptions {
  appleText: string;
}

/** The buttons to sign in with Apple and with Google. Each is shown only where the provider's sign-in works. */
export class ProviderButtons extends View {
  private appleText: string;

  constructor({ appleText, ...options }: ProviderButtonsOptions) {
    super(options);
    this.appleText = appleText;
    LoginManager.loginAppleInit();
    LoginManager.initGoogleLogin();
    // Earlier pages stay in memory, with their buttons. `off` makes sure that only the newest buttons handle the event.
    $(document)
      .off('AppleIDSignInOnSuccess')
      .on('AppleIDSignInOnSuccess', ({ originalEvent }) => {
        if (DeviceDetectionManager.isIosApp()) return;
        LoginManager.loginApple((originalEvent as unknown as CustomEvent).detail);
      });
  }

  override preinitialize(): void {
    this.events = {
      'click .btn-apple': this.loginApple,
      'click .btn-google': () => LoginManager.callGoogleLogin(),
    };
  }

  override render(): this {
    this.$el.html(
      buttons({
        appleText: this.appleText,
        showAppleButton: LoginManager.isShowAppleButton(),
        showGoogleButton: LoginManager.isShowGoogleButton(),
      }),
    );
    return this;
  }

  private async loginApple(): Promise<void> {
    if (!DeviceDetectionManager.isIosApp()) {
      return openApple().catch(() => ErrorManager.renderModalError(t('login.provider.unavailable')));
    }
    try {
      await LoginManager.loginApple(await signInWithApplePhone());
    } catch (error) {
      LoggerManager.sendLog('Apple Authentication', error as Error);
    }
  }
}
