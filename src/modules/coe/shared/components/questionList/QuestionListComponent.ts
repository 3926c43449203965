import { api, get } from '@/lib/api';
import type { Attributes } from '@/lib/framework';
import { CoeComponent } from '../CoeComponent';
import questionList from './questionList.html?template';

/** Questions that experts have answered lately; nothing when they can't be had. */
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
      // The way to all answers stays.
    }
  }
}
