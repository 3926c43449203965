import type { PageParams } from '@/lib/PageView';
import { WellnessAskAVetOptionsModel } from '@/modules/ask-a-vet/askAVetOptions/models/WellnessAskAVetOptionsModel';
import { takeClosedQuestion } from '@/shared/utils/pendingQuestion';
import { MenuManager } from '@/util/MenuManager';
import { QuestionSentView } from './QuestionSentView';

export default ({ id }: PageParams) => {
  const record = takeClosedQuestion();
  WellnessAskAVetOptionsModel.record(record);
  MenuManager.renderMenu();
  return new QuestionSentView({ questionId: id!, record });
};
