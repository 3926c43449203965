import { View } from '@/lib/framework';
import type { Question } from '@/models/question';
import item from '@/templates/openforum/relatedQuestion.html?template';

/** One question of a list beside another question. */
export class RelatedQuestionItemView extends View<Question> {
  override preinitialize(): void {
    this.tagName = 'li';
    this.template = item;
  }
}
