import $ from 'jquery';
import { config } from '@/config';
import { View } from '@/lib/framework';
import { t } from '@/lib/phrases';
import type { Question } from '@/models/question';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { ShareManager } from '@/util/ShareManager';
import { UrlManager } from '@/util/UrlManager';
import { UserManager } from '@/util/UserManager';

const addressOf = ({ id }: Question): string => `${config.constants.APP_URL}/question/?id=${id}`;

/** Returns the address that opens a new email with a link to the question. */
export function mailAddress(question: Question): string {
  const { first_name, last_name } = UserManager.getUser();
  const user = first_name ? `${first_name} ${last_name}` : 'Somebody';
  const body = t('question.sharemail.body', { user, link: addressOf(question) });
  return UrlManager.addParamsToUrl('mailto:', { subject: t('question.sharemail.subject'), body });
}

/** The buttons for sharing a question. `el` is the whole page of the question. */
export class QuestionSharing extends View<Question> {
  override preinitialize(): void {
    this.events = {
      'click .share': this.toggleShare,
      'click .e-share-twitter': this.shareTw,
      'click .e-share-pinterest': this.sharePinterest,
    };
  }

  toggleShare({ currentTarget }: JQuery.TriggeredEvent): void {
    const button = $(currentTarget).toggleClass('active');
    button.attr('aria-expanded', String(button.hasClass('active')));
  }

  shareTw(): void {
    this.report('twitter');
    ShareManager.twitter({ text: this.model.get('question'), link: addressOf(this.model) });
  }

  sharePinterest(): void {
    this.report('pinterest');
    // Pinterest shows the picture on its own site, so a relative address wouldn't work.
    const picture = new URL(`${assets_url}images/landing/main-picture.jpg`, config.constants.APP_URL).href;
    ShareManager.pinterest({ name: this.model.get('question'), link: addressOf(this.model), picture });
  }

  private report(network: string): void {
    AnalyticsManager.event('question-share', network, String(this.model.id));
  }
}
