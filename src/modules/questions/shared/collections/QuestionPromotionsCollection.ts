import { api } from '@/lib/api';
import { ApiCollection } from '@/lib/framework';

/** The promotions that suit a question. Its owner sees them after sending it. */
export class QuestionPromotionsCollection extends ApiCollection {
  constructor(private options: { questionId: number | string }) {
    super();
  }

  override url = (): string => api`/api/forum/questions/${this.options.questionId}/promotions.json`;
}
