import { api, get } from '@/lib/api';
import type { Attributes } from '@/lib/framework';
import { CoeComponent } from '../CoeComponent';
import questionList from './questionList.html?template';

/** A list of questions that experts have answered. If it can't be loaded, it stays empty. */
export class QuestionListComponent extends CoeComponent {
  override render(): this {
    this.load();
    return this;
  }

  private async load(): Promise<void> {
    try {
      const address = api`/api/educationalcenter/questions.json`;
      const { data } = await this.when(
        get<{ data: { must_read: Attributes[] } }>(address, {}, { quiet: true }),
      );
      const questions = data.must_read.filter(({ answer }) => answer?.expert);
      this.$el.html(questionList({ questions }));
    } catch {
      // The heading above the list still links to all answers.
    }
  }
}
