import { api } from '@/lib/api';
import { ApiCollection } from '@/lib/framework';

/** What the own API offers beside a question that was sent. */
export class QuestionPromotionsCollection extends ApiCollection {
  constructor(private options: { questionId: number | string }) {
    super();
  }

  override url = (): string => api`/api/forum/questions/${this.options.questionId}/promotions.json`;
}
