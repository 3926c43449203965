import type { SimilarQuestions } from '@/collections/similarQuestions';
import { PageView } from '@/lib/PageView';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { RelatedQuestionItemView } from '../shared/views/RelatedQuestionItemView';
import page from './similarQuestions.html?template';

const report = (action: string): void => AnalyticsManager.event('similar-questions', action, '');

/** Shows similar questions, whose answers may already help the owner, before the pending question is published. */
export class SimilarQuestionsView extends PageView {
  declare collection: SimilarQuestions;

  override preinitialize(): void {
    this.events = {
      'click .e-similar-questions-list a': this.visitQuestion,
      'click .e-publish-question': this.publishQuestion,
    };
  }

  override async load(): Promise<void> {
    report('render');
    const request = this.collection.fetch();
    if (await this.hasLoaded(request)) this.render();
  }

  override render(): this {
    this.$content.html(page({ isEmpty: !this.collection.length }));
    this.$('.e-similar-questions-list').append(this.renderItems(this.collection, RelatedQuestionItemView));
    return this.announce();
  }

  /** Only reports the click. The link itself opens the question. */
  visitQuestion(): void {
    report('read-related');
  }

  publishQuestion(): void {
    report('submit-question');
    app.navigate('/ask-an-expert/options/');
  }
}
