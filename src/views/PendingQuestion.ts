import $ from 'jquery';
import { View } from '@/lib/framework';
import { whileLoading } from '@/lib/loading';
import { dropPendingQuestion, isPaidFor, unpublishedQuestion } from '@/shared/utils/pendingQuestion';
import { onDemand } from '@/util/onDemand';
import banner from './PendingQuestion.html?template';
import './PendingQuestion.scss';

/** Reminds, above a page's content, of a question that was saved but not published. */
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
    if (!region.find('.e-pending-question-notification').length) region.prepend(super.render().el);
    // Nobody drops what they have paid for.
    this.$('.e-close-notification').prop('hidden', isPaidFor(unpublishedQuestion()!));
    return this;
  }

  /** After a refusal, which is on screen then, the banner stays here for another try. */
  async sendQuestion(): Promise<void> {
    const questionId = unpublishedQuestion();
    const page = activePage[0];
    try {
      const { QuestionService } = await whileLoading(onDemand(() => import('@/util/QuestionService')));
      await whileLoading(QuestionService.publishQuestion(questionId!));
      QuestionService.leadOn(page, `/question/sent/?id=${questionId}`);
    } catch {
      $('.e-pending-question-notification').not(this.$el.children()).remove();
    }
  }

  closeNotification(): void {
    dropPendingQuestion();
  }
}
