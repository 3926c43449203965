import { View } from '@/lib/framework';
import { RelatedQuestionsCollection } from '../shared/collections/RelatedQuestionsCollection';
import { RelatedQuestionItemView } from '../shared/views/RelatedQuestionItemView';

interface Options {
  el: HTMLElement;
  questionId: number | string;
  /** The ad that moves into the middle of the list, or is removed if there are fewer than two questions. */
  banner: JQuery;
}

/** The related questions below a question. The block stays hidden if there are none. */
export class RelatedQuestionsBlock extends View {
  private related: RelatedQuestionsCollection;

  constructor(private options: Options) {
    super({ el: options.el });
    this.related = new RelatedQuestionsCollection(options);
    this.load();
  }

  private async load(): Promise<void> {
    try {
      await this.when(this.related.fetch());
    } catch {
      return;
    }
    if (this.related.length) this.render();
  }

  override render(): this {
    const items = this.renderItems(this.related, RelatedQuestionItemView);
    const { banner } = this.options;
    if (items.length < 2) banner.remove();
    else banner.appendTo(items[Math.floor(items.length / 2) - 1]!);
    this.$('.e-related-questions-list').append(items);
    this.$el.prop('hidden', false);
    return this;
  }
}
