import { api } from '@/lib/api';
import { DAY } from '@/lib/durations';
import { ApiCollection } from '@/lib/framework';
import { Question } from '@/models/question';

/** Questions of other people about the same subject. */
export class RelatedQuestionsCollection extends ApiCollection<Question> {
  override lifetime = 2 * DAY;

  constructor(private options: { questionId: number | string }) {
    super();
  }

  override url = (): string => api`/api/forum/questions/${this.options.questionId}/related.json`;

  override preinitialize(): void {
    this.model = Question;
  }
}
