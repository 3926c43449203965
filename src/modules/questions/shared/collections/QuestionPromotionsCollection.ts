import { api } from '@/lib/api';
import { ApiCollection } from '@/lib/framework';
import { QuestionPromotionModel } from '../models/QuestionPromotionModel';

/** What the own API offers beside a question that was sent. */
export class QuestionPromotionsCollection extends ApiCollection<QuestionPromotionModel> {
  constructor(private options: { questionId: number | string }) {
    super();
  }

  override url = (): string => api`/api/forum/questions/${this.options.questionId}/promotions.json`;

  override preinitialize(): void {
    this.model = QuestionPromotionModel;
  }
}
