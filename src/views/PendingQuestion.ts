import $ from 'jquery';
import { View } from '@/lib/framework';
import { whileLoading } from '@/lib/loading';
import { dropPendingQuestion, isPaidFor, unpublishedQuestion } from '@/shared/utils/pendingQuestion';
import { onDemand } from '@/util/onDemand';
import banner from './PendingQuestion.html?template';
import './PendingQuestion.scss';

/** The reminder that a saved question isn't published yet. It is shown above the content of a page. */
export class PendingQuestionView extends View {
  override preinitialize(): void {
    this.template = banner;
    this.events = {
      'click .e-send-question': this.sendQuestion,
      'click .e-close-notification': this.closeNotification,
    };
  }

  override render(): this {
    const region = activePage.find('[data-role="content"]').first();
    if (region.find('.e-pending-question-notification').length) return this;
    region.prepend(super.render({ isPaid: isPaidFor(unpublishedQuestion()) }).el);
    return this;
  }

  /** Publishes the question. If that fails, only this page keeps the reminder, so that people can try again. */
  async sendQuestion(): Promise<void> {
    const questionId = unpublishedQuestion();
    const page = activePage[0];
    try {
      const { QuestionService } = await whileLoading(onDemand(() => import('@/util/QuestionService')));
      await whileLoading(QuestionService.publishQuestion(questionId!));
      QuestionService.openNextPage(page, `/question/sent/?id=${questionId}`);
    } catch {
      $('.e-pending-question-notification').not(this.$el.children()).remove();
    }
  }

  closeNotification(): void {
    dropPendingQuestion();
  }
}
