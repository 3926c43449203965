import { View } from '@/lib/framework';
import type { Question } from '@/models/question';
import petIcon from '@/views/petIcon.html?template';
import question from './questionItem.html?template';

/** A question among the results, as its owner, other owners or experts see it. */
export class RelatedQuestionView extends View<Question> {
  override preinitialize(): void {
    this.tagName = 'li';
    this.events = { 'click .e-filter': this.enableFilter };
    this.template = (data) => question({ ...data, petIcon });
  }

  /** An expert looks for more about this kind of pet, or of this field. */
  enableFilter({ currentTarget }: JQuery.TriggeredEvent): void {
    const { field, name } = currentTarget.dataset;
    globalThis.educationalCenterView?.toggleFilter(field, name);
  }
}
