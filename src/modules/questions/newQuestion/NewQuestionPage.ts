import { QuestionPhotos } from '@/collections/questionPhotos';
import type { PageModule } from '@/lib/PageView';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { NewQuestionView } from './NewQuestionView';

export default {
  onCreate(params) {
    AnalyticsManager.event('ask-an-expert', 'render', '');
    return new NewQuestionView({ collection: new QuestionPhotos() }).renderPage(params);
  },
} satisfies PageModule;
