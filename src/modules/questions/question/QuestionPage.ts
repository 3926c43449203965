import { api, send } from '@/lib/api';
import type { PageParams } from '@/lib/PageView';
import { Question } from '@/models/question';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { QuestionView } from './QuestionView';

export default (params: PageParams) => {
  voteFromEmail(params);
  const { id, reload } = params;
  if (!id) return openQuestionForm();
  const view = new QuestionView({ model: new Question({ id }) });
  if (reload) view.clearCache();
  return view;
};

/** Sends a vote on an answer. Older emails contain links with such a vote. */
function voteFromEmail({ helpful = '', answerId = '' }: PageParams): void {
  if (!/^[01]$/.test(String(helpful)) || !/^\d+$/.test(String(answerId))) return;
  send(api`/api/forum/answers/${answerId}/helpful/${helpful}.json`, {}, { quiet: true });
}

function openQuestionForm(): undefined {
  if (DeviceDetectionManager.isNativeApp()) app.navigate('/question/new/', { replace: true });
  else location.replace('/question/new');
}
