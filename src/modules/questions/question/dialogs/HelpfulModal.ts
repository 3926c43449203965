import { config } from '@/config';
import { t } from '@/lib/phrases';
import { ModalComponent } from '@/shared/views/modalComponent/ModalComponent';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { MiscManager } from '@/util/MiscManager';
import { ShareManager } from '@/util/ShareManager';
import helpful from './helpful.html?template';

const { ANDROID_REVIEW_URL, APPLE_REVIEW_URL, APP_URL, TWITTER_NAME } = config.constants;

interface Data {
  /** Who wrote the answer. */
  expert: { first_name: string; last_name: string };
}

/** Thanks for a vote, and asks to tell others about Brindlo. */
export class HelpfulModal extends ModalComponent<Data> {
  override preinitialize(): void {
    this.modalId = '#helpful';
    this.template = helpful;
    this.events = { 'click #buttonTwitter': this.shareModalTw, 'click #rateApp': this.rate };
  }

  override htmlData(): object {
    return { ...this.data, device: this.device };
  }

  /** The phone whose store has a review page for the app; none on other devices. */
  private get device(): 'android' | 'ios' | undefined {
    if (DeviceDetectionManager.isAndroid()) return 'android';
    return DeviceDetectionManager.isIOS() ? 'ios' : undefined;
  }

  override render(): this {
    this.$el.toggleClass('w-download', !this.device);
    return super.render();
  }

  shareModalTw(): void {
    AnalyticsManager.event('page-share', 'twitter', 'helpful');
    const text = t('question.social.twitter.share', { account: `@${TWITTER_NAME}` });
    ShareManager.twitter({ text, link: APP_URL });
  }

  rate(): void {
    AnalyticsManager.event('app-review', this.device!, '');
    MiscManager.openExternalLink(this.device === 'android' ? ANDROID_REVIEW_URL : APPLE_REVIEW_URL);
  }
}
