import type { PageModule } from '@/lib/PageView';
import { RelatedQuestionsCollection } from '../shared/collections/RelatedQuestionsCollection';
import { RelatedQuestionsView } from './RelatedQuestionsView';

export default {
  onCreate: ({ id = '' }) =>
    new RelatedQuestionsView({
      collection: new RelatedQuestionsCollection({ questionId: id }),
    }).renderPage(),
} satisfies PageModule;
