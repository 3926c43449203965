import type { PageParams } from '@/lib/PageView';
import { RelatedQuestionsCollection } from '../shared/collections/RelatedQuestionsCollection';
import { RelatedQuestionsView } from './RelatedQuestionsView';

export default ({ id = '' }: PageParams) =>
  new RelatedQuestionsView({
    collection: new RelatedQuestionsCollection({ questionId: id }),
  });
