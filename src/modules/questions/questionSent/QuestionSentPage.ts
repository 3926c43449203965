import type { PageModule } from '@/lib/PageView';
import { WellnessAskAVetOptionsModel } from '@/modules/ask-a-vet/askAVetOptions/models/WellnessAskAVetOptionsModel';
import { dropPendingQuestion, readPendingQuestion } from '@/shared/utils/pendingQuestion';
import { MenuManager } from '@/util/MenuManager';
import { QuestionSentView } from './QuestionSentView';

export default {
  onCreate({ id }) {
    const record = readPendingQuestion();
    dropPendingQuestion();
    WellnessAskAVetOptionsModel.record(record);
    MenuManager.renderMenu();
    return new QuestionSentView({ questionId: id!, record }).renderPage();
  },
} satisfies PageModule;
