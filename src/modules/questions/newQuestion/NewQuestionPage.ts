import { QuestionPhotos } from '@/collections/questionPhotos';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { NewQuestionView } from './NewQuestionView';

export default () => {
  AnalyticsManager.event('ask-an-expert', 'render', '');
  return new NewQuestionView({ collection: new QuestionPhotos() });
};
