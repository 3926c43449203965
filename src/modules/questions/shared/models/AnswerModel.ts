import { api, type SendOptions, send } from '@/lib/api';
import { Model } from '@/lib/framework';

/** Sends an expert's answer. */
export class AnswerModel extends Model {
  send(questionId: number | string, answer: string, options?: SendOptions): JQueryXHR {
    const stale = [api`/api/forum/questions/${questionId}`];
    return send(api`/api/forum/questions/${questionId}/answer.json`, { answer }, { stale, ...options });
  }
}
