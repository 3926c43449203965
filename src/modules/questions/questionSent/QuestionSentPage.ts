import type { PageModule } from '@/lib/PageView';
import { dropPendingQuestion, readPendingQuestion } from '@/shared/utils/pendingQuestion';
import { MenuManager } from '@/util/MenuManager';
import { QuestionSentView } from './QuestionSentView';

export default {
  onCreate({ id }) {
    const record = readPendingQuestion();
    dropPendingQuestion();
    MenuManager.renderMenu();
    return new QuestionSentView({ questionId: id!, record }).renderPage();
  },
} satisfies PageModule;
