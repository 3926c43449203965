import { api, send } from '@/lib/api';
import type { PageParams } from '@/lib/PageView';
import { Question } from '@/models/question';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { QuestionView } from './QuestionView';

export default (params: PageParams) => {
  voteFromMail(params);
  const { id, reload } = params;
  if (!id) return askInstead();
  const view = new QuestionView({ model: new Question({ id }) });
  if (reload) view.clearCache();
  return view;
};

/** The links of older e-mails carry a vote. Nobody waits for it. */
function voteFromMail({ helpful = '', answerId = '' }: PageParams): void {
  if (!/^[01]$/.test(String(helpful)) || !/^\d+$/.test(String(answerId))) return;
  send(api`/api/forum/answers/${answerId}/helpful/${helpful}.json`, {}, { quiet: true });
}

function askInstead(): undefined {
  if (DeviceDetectionManager.isNativeApp()) app.navigate('/question/new/', { replace: true });
  else location.replace('/question/new');
}
