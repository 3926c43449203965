import $ from 'jquery';
import { api } from '@/lib/api';
import { View } from '@/lib/framework';
import { whileLoading } from '@/lib/loading';
import banner from './PendingQuestion.html?template';

const pendingQuestion = (): { questionId?: number; rendered?: boolean } =>
  JSON.parse(sessionStorage.getItem('pendingQuestion') ?? '{}');

/** Reminds, above a page's content, of a question that was saved but not published. */
export class PendingQuestionView extends View {
  override preinitialize(): void {
    this.template = banner;
    this.events = {
      'click .e-send-question': 'sendQuestion',
      'click .e-close-notification': 'closeNotification',
    };
  }

  override render(): this {
    const region = activePage.find('[data-role="content"]').first();
    if (!region.find('.e-pending-question-notification').length) region.prepend(super.render().el);
    return this;
  }

  async sendQuestion(): Promise<void> {
    const { questionId, rendered, ...record } = pendingQuestion();
    await whileLoading($.ajax({ url: api`/api/forum/questions/${questionId}/publish.json`, type: 'PUT' }));
    sessionStorage.setItem('pendingQuestion', JSON.stringify({ ...record, questionId }));
    this.remove();
    app.navigate(`/question/sent/?id=${questionId}`, { trigger: true });
  }

  closeNotification(): void {
    sessionStorage.removeItem('pendingQuestion');
    $('.e-pending-question-notification').remove();
  }
}
