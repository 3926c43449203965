import { SimilarQuestions } from '@/collections/similarQuestions';
import { AskAVetNavigationHelper } from '@/shared/utils/AskAVetNavigationHelper';
import { SimilarQuestionsView } from './SimilarQuestionsView';

export default () => {
  const pending = AskAVetNavigationHelper.getPendingQuestion();
  if (pending) {
    return new SimilarQuestionsView({ collection: new SimilarQuestions(pending) });
  }
  app.navigate('/pet/choose/', { replace: true });
  return undefined;
};
