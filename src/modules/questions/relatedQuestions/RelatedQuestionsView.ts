import { PageView } from '@/lib/PageView';
import type { RelatedQuestionsCollection } from '../shared/collections/RelatedQuestionsCollection';
import { RelatedQuestionItemView } from '../shared/views/RelatedQuestionItemView';
import page from './relatedQuestions.html?template';

/** The page with the questions of other people about the same subject. */
export class RelatedQuestionsView extends PageView {
  declare collection: RelatedQuestionsCollection;

  override async load(): Promise<void> {
    const request = this.collection.fetch();
    if (await this.hasLoaded(request)) this.render();
  }

  override render(): this {
    this.$content.html(page({ isEmpty: !this.collection.length }));
    this.$('.e-related-questions-list').append(
      this.renderItems(this.collection, RelatedQuestionItemView, { level: 2 }),
    );
    return this.announce();
  }
}
