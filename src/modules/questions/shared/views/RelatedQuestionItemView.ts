import { View, type ViewOptions } from '@/lib/framework';
import type { Question } from '@/models/question';
import item from '@/templates/openforum/relatedQuestion.html?template';

/** One question in a list of related or similar questions. */
export class RelatedQuestionItemView extends View<Question> {
  /** `level` is the level of the question's heading. Lists without a heading of their own need 2. */
  constructor({ level, ...options }: ViewOptions<Question> & { level?: number }) {
    super(options);
    this.template = (question) => item({ ...question, level });
  }

  override preinitialize(): void {
    this.tagName = 'li';
  }
}
