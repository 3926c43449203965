import $ from 'jquery';
import { api, withToken } from '@/lib/api';
import { Model } from '@/lib/framework';

/** Sends an expert's answer. */
export class AnswerModel extends Model {
  send(questionId: number | string, answer: string, options: JQuery.AjaxSettings = {}): JQueryXHR {
    const url = withToken(api`/api/forum/questions/${questionId}/answer.json`);
    return $.ajax({ url, type: 'POST', dataType: 'json', data: { answer }, ...options });
  }
}
