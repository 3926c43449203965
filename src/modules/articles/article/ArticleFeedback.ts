import { config } from '@/config';
import { api, segment } from '@/lib/api';
import { View } from '@/lib/framework';
import { whileLoading } from '@/lib/loading';
import { t } from '@/lib/phrases';
import { withCommas } from '@/lib/utilities';
import type { ArticleModel } from '@/shared/models/ArticleModel';
import { NotHelpfulModal } from '@/views/NotHelpfulModal';
import { HelpfulArticleModal } from './modal/HelpfulArticleModal';

type Mark = 0 | 1;

/**
 * Asks readers whether an article was helpful. The element of this view is the whole page, because the buttons are
 * drawn later: if the article has slides, only after the last slide.
 */
export class ArticleFeedback extends View<ArticleModel> {
  override preinitialize(): void {
    this.events = {
      'click .e-mark-as-helpful': this.markAsHelpful,
      'click .e-mark-as-not-helpful': this.showNotHelpfulModal,
    };
  }

  markAsHelpful(): void {
    const { attributes: article } = this.model;
    const count = (article['helpful'] ?? 0) + 1;
    this.sendHelpfulAndNotHelpful(1);
    this.$('.articleFeedback__count')
      .removeClass('visually-hidden')
      .text(`${withCommas(count)} ${t('article.foundithelpful', { smart_count: count })}`);
    new HelpfulArticleModal({
      article,
      picture: this.model.image(),
      link: `${config.constants.APP_URL}/article/${segment(article['slug'])}/`,
      onHide: () => this.returnToThanks(),
    }).show();
  }

  showNotHelpfulModal(): void {
    const dialog = new NotHelpfulModal({
      title: t('article.nothelpfularticle-modal.title'),
      onSend: (message) => {
        this.sendHelpfulAndNotHelpful(0, message);
        dialog.hide();
      },
      onHide: () => this.returnToThanks(),
    }).show();
  }

  /** Replaces the buttons with a thank-you at once, and then sends the vote. */
  async sendHelpfulAndNotHelpful(mark: Mark, message = ''): Promise<void> {
    const block = this.$('.articleFeedback');
    if (!mark) block.find('.articleFeedback__count').remove();
    block.find('.btns').remove();
    block.find('h2').text(t('article.feedback.finished.thankyou'));
    block.find('.articleFeedback__text').text(t('article.feedback.finished'));
    const address = api`/api/articles/${this.model.id}/helpful/${mark}.json`;
    try {
      // Readers have already been thanked, so a failed vote without a message shows no error.
      await whileLoading(this.model.sendTo(address, { message }, { quiet: !message }));
    } catch {
      // The thank-you stays, so readers can't vote again.
    }
  }

  /** Moves the focus to the thank-you when a dialog closes, if the button that opened the dialog no longer exists. */
  private returnToThanks(): void {
    if (document.activeElement === document.body) this.$('.articleFeedback').trigger('focus');
  }
}
