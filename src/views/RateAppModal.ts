import { config } from '@/config';
import { ModalComponent } from '@/shared/views/modalComponent/ModalComponent';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { MiscManager } from '@/util/MiscManager';

const { ANDROID_REVIEW_URL, APPLE_REVIEW_URL } = config.constants;

/**
 * The base of dialogs that thank people for a vote. Their templates contain the partial `rateApp`, which offers to rate
 * the app on phones, and to download it on other devices.
 */
export class RateAppModal<Data extends object = object> extends ModalComponent<Data> {
  override preinitialize(): void {
    this.modalId = '#helpful';
    this.events = { 'click #rateApp': this.rateApp };
  }

  /** The system of the phone, which decides where people rate the app. Undefined on other devices. */
  private get device(): 'android' | 'ios' | undefined {
    if (DeviceDetectionManager.isAndroid()) return 'android';
    return DeviceDetectionManager.isIOS() ? 'ios' : undefined;
  }

  override htmlData(): object {
    return { ...this.data, device: this.device };
  }

  override render(): this {
    this.$el.toggleClass('w-download', !this.device);
    return super.render();
  }

  rateApp(): void {
    AnalyticsManager.event('app-review', this.device!, '');
    MiscManager.openExternalLink(this.device === 'android' ? ANDROID_REVIEW_URL : APPLE_REVIEW_URL);
  }
}
