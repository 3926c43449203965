import { SimilarQuestions } from '@/collections/similarQuestions';
import type { PageModule } from '@/lib/PageView';
import { AskAVetNavigationHelper } from '@/shared/utils/AskAVetNavigationHelper';
import { SimilarQuestionsView } from './SimilarQuestionsView';

export default {
  onCreate() {
    const pending = AskAVetNavigationHelper.getPendingQuestion();
    if (pending) {
      return new SimilarQuestionsView({ collection: new SimilarQuestions(pending) }).renderPage();
    }
    app.navigate('/pet/choose/', { replace: true });
    return undefined;
  },
} satisfies PageModule;
