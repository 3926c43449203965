import { QuestionPhotos } from '@/collections/questionPhotos';
import type { PageModule } from '@/lib/PageView';
import { AskAVetHomeView } from './AskAVetHomeView';

export default {
  onCreate: (params) => new AskAVetHomeView({ collection: new QuestionPhotos() }).renderPage(params),
} satisfies PageModule;
