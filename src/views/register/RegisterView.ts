import { PageView } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import page from '@/templates/register.html?template';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { Tour } from '@/util/TourManager';
import { ProviderButtons } from '@/views/ProviderButtons';
import './register.scss';

/** The page on which people choose how to register. When the phone app starts for the first time, a tour covers it. */
export class RegisterView extends PageView {
  override renderPage(): this {
    this.open().fill(page());
    this.own(
      new ProviderButtons({ el: this.$('.signInProviders'), appleText: t('register.apple.button') }),
    ).render();
    if (DeviceDetectionManager.isNativeApp() && !localStorage.getItem('tour')) Tour.show();
    else {
      localStorage.setItem('tour', 'true');
      Tour.remove();
    }
    return this;
  }
}
