import type { Attributes } from '@/lib/framework';
import { t } from '@/lib/phrases';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { ShareManager } from '@/util/ShareManager';
import { UrlManager } from '@/util/UrlManager';
import { UserManager } from '@/util/UserManager';
import { RateAppModal } from '@/views/RateAppModal';
import helpfulArticle from './helpfulArticleTemplate.html?template';

interface Data {
  article: Attributes;
  picture: string;
  /** The article's public address. */
  link: string;
}

/** Thanks readers for their vote, and offers to share the article. */
export class HelpfulArticleModal extends RateAppModal<Data> {
  override preinitialize(): void {
    super.preinitialize();
    this.template = helpfulArticle;
    this.events = {
      ...this.events,
      'click .e-share-twitter': this.shareTw,
      'click .e-share-pinterest': this.sharePinterest,
    };
  }

  override htmlData(): object {
    return { ...super.htmlData(), mail: this.mailAddress() };
  }

  private mailAddress(): string {
    const { first_name, last_name } = UserManager.getUser();
    const user = first_name ? `${first_name} ${last_name}` : 'Somebody';
    const body = t('article.sharemail.body', { user, link: `${this.data.link}0` });
    return UrlManager.addParamsToUrl('mailto:', { subject: t('article.sharemail.subject'), body });
  }

  shareTw(): void {
    const { article, link } = this.data;
    AnalyticsManager.event('article-share', 'twitter', article['slug']);
    ShareManager.twitter({ text: article['title'], link });
  }

  sharePinterest(): void {
    const { article, link, picture } = this.data;
    AnalyticsManager.event('article-share', 'pinterest', article['slug']);
    ShareManager.pinterest({ name: article['title'], link, picture });
  }
}
