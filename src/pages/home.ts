import { QuestionPhotos } from '@/collections/questionPhotos';
import { config } from '@/config';
import type { PageModule } from '@/lib/PageView';
import { HomeView } from '@/modules/marketingHome/HomeView';

export default {
  onCreate(params) {
    if (!config.toggleConfig.SHOP) {
      app.navigate('/', { trigger: true, replace: true });
      return;
    }
    return new HomeView({ collection: new QuestionPhotos() }).renderPage(params);
  },
} satisfies PageModule;
