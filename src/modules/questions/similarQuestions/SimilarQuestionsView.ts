import type { SimilarQuestions } from '@/collections/similarQuestions';
import { PageView } from '@/lib/PageView';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { RelatedQuestionItemView } from '../shared/views/RelatedQuestionItemView';
import page from './similarQuestions.html?template';

const report = (action: string): void => AnalyticsManager.event('similar-questions', action, '');

/** Perhaps the owner's question has been answered before: shown while it waits to be published. */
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

  /** The link itself leads there. */
  visitQuestion(): void {
    report('read-related');
  }

  publishQuestion(): void {
    report('submit-question');
    app.navigate('/ask-an-expert/options/');
  }
}
