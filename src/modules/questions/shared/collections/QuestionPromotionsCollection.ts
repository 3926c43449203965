import { api } from '@/lib/api';
import { ApiCollection } from '@/lib/framework';

/** The promotions on the page after a question was sent. They suit the question. */
export class QuestionPromotionsCollection extends ApiCollection {
  constructor(private options: { questionId: number | string }) {
    super();
  }

  override url = (): string => api`/api/forum/questions/${this.options.questionId}/promotions.json`;
}
