import { config } from '@/config';
import { t } from '@/lib/phrases';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { ShareManager } from '@/util/ShareManager';
import { RateAppModal } from '@/views/RateAppModal';
import helpful from './helpful.html?template';

const { APP_URL, TWITTER_NAME } = config.constants;

interface Data {
  /** The expert who has written the answer. */
  expert: { first_name: string; last_name: string };
}

/** Thanks the reader for a vote, and offers to share Brindlo. */
export class HelpfulModal extends RateAppModal<Data> {
  override preinitialize(): void {
    super.preinitialize();
    this.template = helpful;
    this.events = { ...this.events, 'click #buttonTwitter': this.shareModalTw };
  }

  shareModalTw(): void {
    AnalyticsManager.event('page-share', 'twitter', 'helpful');
    const text = t('question.social.twitter.share', { account: `@${TWITTER_NAME}` });
    ShareManager.twitter({ text, link: APP_URL });
  }
}
