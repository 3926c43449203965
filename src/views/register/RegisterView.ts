import { PageView } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import page from '@/templates/register.html?template';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { Tour } from '@/util/TourManager';
import { ProviderButtons } from '@/views/ProviderButtons';
import './register.scss';

/** The choice of how to join. On the phone app's first run, the tour lies over it. */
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
