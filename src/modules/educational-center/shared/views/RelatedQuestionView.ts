import { View } from '@/lib/framework';
import type { Question } from '@/models/question';
import petIcon from '@/views/petIcon.html?template';
import question from './questionItem.html?template';

/** A question in a list. Experts and the owner of the question see more details than others. */
export class RelatedQuestionView extends View<Question> {
  override preinitialize(): void {
    this.tagName = 'li';
    this.events = { 'click .e-filter': this.enableFilter };
    this.template = (data) => question({ ...data, petIcon });
  }

  /** Adds or removes a filter for the clicked pet type or specialty. Only experts have these buttons. */
  enableFilter({ currentTarget }: JQuery.TriggeredEvent): void {
    const { field, name } = currentTarget.dataset;
    globalThis.educationalCenterView?.toggleFilter(field, name);
  }
}
