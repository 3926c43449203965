import { View, type ViewOptions } from '@/lib/framework';
import type { Question } from '@/models/question';
import item from '@/templates/openforum/relatedQuestion.html?template';

/** One question of a list beside another question. */
export class RelatedQuestionItemView extends View<Question> {
  /** `level` is that of its heading: 2 right below the page's own. */
  constructor({ level, ...options }: ViewOptions<Question> & { level?: number }) {
    super(options);
    this.template = (question) => item({ ...question, level });
  }

  override preinitialize(): void {
    this.tagName = 'li';
  }
}
